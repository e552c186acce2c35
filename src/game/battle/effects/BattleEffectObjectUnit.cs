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
    /// Makes the object of a kind and gives it to the battle manager: 1 an effect that vanishes, 2 a box, 3 an item, 4 a floater, 5 food, 6 the
    /// salvage rope, 7 an event at sea, 8 one of a facility, 9 the weather. The caller places it and adds the view to the scene.
    /// </summary>
    public void InitByEffectObj(SceneObject effectObj, float angle, float scale, int type, bool isPool, bool isBreed)
    {
        var data = type switch
        {
            Plain => ReuseData() ?? new BattleEffectObjectData(),
            2 => new BattleEffectBoxData(),
            3 => new BattleEffectItemData(),
            4 => new BattleEffectGoldData(),
            5 => new BattleEffectFoodData(),
            6 => new BattleEffectLineData(),
            7 => new BattleEffectEventData(),
            8 => new BattleBuildingEventData(),
            9 => new BattleEffectWeatherData(),
            _ => throw NoKind(type),
        };
        if (isPool) mObjectPoolData = BattleManager.Instance.mScene.GetObjectByKeyInPool(effectObj.Name, effectObj, true);
        Begin(data, mObjectPoolData?.Object ?? effectObj.Instantiate(), angle, scale, type);
    }

    /// <summary>The same by the name of the template, with numbers of its own: 6 is a treasure, 8 experience. There is no rope, event or weather.</summary>
    public void InitByEffectName(string name, float angle, float scale, int type, bool isBreed)
    {
        BattleEffectObjectData data = type switch
        {
            Plain => new(),
            2 => new BattleEffectBoxData(),
            3 => new BattleEffectItemData(),
            5 => new BattleEffectFoodData(),
            6 => new BattleEffectMysticalTreasureData(),
            8 => new BattleEffectExpData { mFlySpeed = 5 },
            _ => throw NoKind(type),
        };
        data.mEffectId = name;
        mObjectPoolData = BattleManager.Instance.mScene.GetObjectByKeyInPool($"Common/Battle/Prefab/{name}.prefab", null, true);
        if (mObjectPoolData.Object is { } picture) Begin(data, picture, angle, scale, type);
    }

    static ArgumentOutOfRangeException NoKind(int type) => new(nameof(type), type, "no such kind of effect object");

    // The old data may still wait to be taken from the sea.
    BattleEffectObjectData? ReuseData() =>
        mBaseObjectData is BattleEffectObjectData used && !BattleManager.Instance.mBattleObjectList.Contains(used) ? used : null;

    void Begin(BattleEffectObjectData data, SceneObject picture, float angle, float scale, int type)
    {
        data.Init();
        data.mEffectType = type;
        var manager = BattleManager.Instance;
        picture.SetParent(manager.mScene.BattleRootObject, keepWorldPlace: false);
        picture.SetActive(false); // shown with the first frame, in its place
        picture.LocalScale = new(scale);
        manager.AddBattleObjectData(data);
        Init(data, picture, 0);
        NeedDestroy = false;
        SetRotation(angle);
    }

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
