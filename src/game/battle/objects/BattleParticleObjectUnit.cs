namespace Dragonship.Battle;

/// <summary>Shows a small thing of one of the templates.</summary>
public sealed class BattleParticleObjectUnit : BattleBaseObjectUnit
{
    /// <summary>
    /// Takes a picture from the pool and gives its data to the battle manager; the caller sends it off. Below a <paramref name="root"/> of
    /// the caller's it is his to move, too.
    /// </summary>
    public void InitByEffectName(string name, float angle, float scale, SceneObject? root = null)
    {
        var manager = BattleManager.Instance;
        var pooled = manager.mScene.GetObjectByKeyInPool($"Common/Battle/Prefab/{name}.prefab", null, true);
        if (pooled.Object is not { } picture) return;
        SetObjectPoolData(pooled);
        picture.SetParent(root ?? manager.mScene.BattleRootObject, keepWorldPlace: false);
        var data = new BattleParticleObjectData { mCurBubbleScale = scale, mEffectId = name };
        data.Init();
        if (root == null) manager.AddBattleObjectData(data);
        Init(data, picture, 0);
        picture.LocalScale = new(scale);
        SetRotation(angle);
    }

    public override void BattleUpdate(float time)
    {
        if (((BattleParticleObjectData)mBaseObjectData).AppearDelayTimer > 0) mObj.SetActive(false);
        else base.BattleUpdate(time);
    }
}
