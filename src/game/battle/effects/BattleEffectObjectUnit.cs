namespace Dragonship.Battle;

/// <summary>Shows an effect object.</summary>
public class BattleEffectObjectUnit : BattleBaseObjectUnit
{
    const int Plain = 1;

    static readonly Stack<BattleEffectObjectUnit> spare = [];

    static BattleEffectObjectUnit() => World.OnReset(spare.Clear);

    /// <summary>A new view for an effect that vanishes, or one that has.</summary>
    public static BattleEffectObjectUnit Take() => spare.TryPop(out var used) ? used : new();

    /// <summary>
    /// Makes the object of a kind and gives it to the battle manager: 1 an effect that vanishes, 4 a floater, 6 the salvage rope, 7 an event
    /// at sea, 8 one of a facility, 9 the weather. The caller places it and adds the view to the scene.
    /// </summary>
    public void InitByEffectObj(SceneObject effectObj, float angle, float scale, int type, bool isPool, bool isBreed)
    {
        var manager = BattleManager.Instance;
        var data = mBaseObjectData is BattleEffectObjectData used && !manager.mBattleObjectList.Contains(used) ? used : CreateData(type);
        data.Init();
        data.mEffectType = type;
        if (isPool) mObjectPoolData = manager.mScene.GetObjectByKeyInPool(effectObj.Name, effectObj, true);
        var picture = mObjectPoolData?.Object ?? effectObj.Instantiate(manager.mScene.BattleRootObject);
        picture.SetParent(manager.mScene.BattleRootObject, keepWorldPlace: false);
        picture.SetActive(false); // shown with the first frame, in its place
        picture.LocalScale = new(scale);
        manager.AddBattleObjectData(data);
        Init(data, picture, 0);
        NeedDestroy = false;
        SetRotation(angle);
    }

    static BattleEffectObjectData CreateData(int type) => type switch
    {
        Plain => new BattleEffectObjectData(),
        4 => new BattleEffectGoldData(),
        6 => new BattleEffectLineData(),
        7 => new BattleEffectEventData(),
        8 => new BattleBuildingEventData(),
        9 => new BattleEffectWeatherData(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "no such kind of effect object"),
    };

    public override void BattleUpdate(float time)
    {
        if (((BattleEffectObjectData)mBaseObjectData).AppearDelayTimer > 0) mObj.SetActive(false);
        else base.BattleUpdate(time);
    }

    public override void SelfDestroy()
    {
        base.SelfDestroy();
        if (((BattleEffectObjectData)mBaseObjectData).mEffectType == Plain) spare.Push(this);
    }
}
