using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Explosions, flashes and the like, shown once at a place.</summary>
public static class BattleEffects
{
    /// <summary>Shows an effect for some seconds (0 = as long as effects usually last). Without a template nothing happens.</summary>
    public static BattleEffectObjectData? Show(SceneObject? template, Vector3 place, float angle = 0, float scale = 1,
        BattleObjectHierarchyType layer = BattleObjectHierarchyType.DEFAULT, float time = 0)
    {
        if (template == null) return null;
        var scene = BattleManager.Instance.mScene;
        var view = scene.CreateEffectUnit(template, angle, scale);
        var data = (BattleEffectObjectData)view.mBaseObjectData;
        data.SetPos(place);
        data.BattleObjectHierarchyType = layer;
        if (time > 0) data.mNeedDisappearTime = time;
        scene.AddBattleUnit(view);
        return data;
    }
}
