using System.Numerics;

namespace Zu.Combat;

/// <summary>A visual effect in a battle; it ends by itself, with the unit it is attached to, or by <see cref="Remove"/>.</summary>
public sealed class EffectEntity : Entity
{
    SceneObject? shown;

    public EffectBase? mEffectObj { get; private set; }

    /// <summary>Shows an effect on its target or where it lies.</summary>
    public static EffectEntity Play(EffectConfig settings, UnitEntity creator, UnitEntity target, Vector3 position)
    {
        var effect = CreateWithParent<EffectEntity>(settings.IsAttachUnit ? target : Master, settings);
        effect.InitEffect(settings, creator, target, position);
        return effect;
    }

    public void InitEffect(EffectConfig settings, UnitEntity? creator, UnitEntity? target, Vector3 position)
    {
        try
        {
            var parent = settings.IsAttachUnit ? target!.mUnitViewComponent.GetPointGameObject(settings.ViewPointType) : BattleContext.Instance.mBattleRoot;
            shown = Templates.Create(settings.EffectRes!, parent, creator?.mUnitDataObject.Id)!;
            if (settings.IsAttachUnit) shown.LocalPosition = new(0, 0, -1);
            else shown.Position = position;
            mEffectObj = shown.GetComponent<EffectBase>()!;
            mEffectObj.InitEffect(settings, creator, target, position);
        }
        catch (Exception e)
        {
            Log.Error("特效配置错误，检查特效配置", e);
        }
        if (settings.IsAutoDestory) StartSchedulerOnce(Remove, settings.AutoDestoryTime);
    }

    public void Remove() => Destroy(this);

    public override void OnDestroy()
    {
        if (shown.IsAlive()) shown.Destroy();
    }
}
