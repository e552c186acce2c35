using System.Numerics;

namespace Dragonship.Sea;

// Who comes: every object at sea enters the list here.
public partial class BattleManager
{
    /// <summary>Gives an object its number and lets it take part.</summary>
    public BattleBaseObjectData AddBattleObjectData(BattleBaseObjectData data)
    {
        data.UniqueKey = uniqueObjectKey++;
        mBattleObjectList.Add(data);
        return data;
    }

    public BattleShipObjectData CreateShipData()
    {
        var ship = Prepare(new BattleShipObjectData(), "ship", BattleObjectCampType.PLAYER);
        AddBattleObjectData(ship);
        return ship;
    }

    public BattleTurretObjectData CreateTurretData() => Join(new BattleTurretObjectData());
    public BattleCrewObjectData CreateCrewData() => Join(new BattleCrewObjectData());
    public BattleBuildingObjectData CreateBuildingData() => Join(new BattleBuildingObjectData());
    public BattleBuildingSalvageGunObjectData CreateBuildingSalvageGunObjectData() => Join(new BattleBuildingSalvageGunObjectData());
    public BattleBuildingRudderObjectData CreateBuildingRudderObjectData() => Join(new BattleBuildingRudderObjectData());
    public BattleBuildingFoodObjectData CreateBuildingFoodObjectData() => Join(new BattleBuildingFoodObjectData());
    public BattleBuildingFishingObjectData CreateBuildingFishingObjectData() => Join(new BattleBuildingFishingObjectData());
    public BattleBuildingDecomposingObjectData CreateBuildingDecomposingObjectData() => Join(new BattleBuildingDecomposingObjectData());
    public BattleBuildingFishingBoxObjectData CreateBattleBuildingFishingBoxObjectData() => Join(new BattleBuildingFishingBoxObjectData());
    public BattleBuildingSalvageBoxObjectData CreateBattleBuildingSalvageBoxObjectData() => Join(new BattleBuildingSalvageBoxObjectData());
    public BattleUnitObjectData CreatePlayerData() => Join(new BattleUnitObjectData());
    public BattleUnitObjectData CreateEnemyData() => Join(new BattleUnitObjectData(), BattleObjectCampType.ENEMY);

    public void CreateEnemyUnit() => mScene.AddEnemyUnit();

    /// <summary>A hero on his own feet, in the middle of the field.</summary>
    public BattleHeroObjectData InitBattleHeroData() => (BattleHeroObjectData)AddBattleObjectData(Prepare(new BattleHeroObjectData(), "", BattleObjectCampType.PLAYER));

    // A unit with a name and a place to begin with; whoever builds the ship gives it the right ones.
    T Join<T>(T unit, BattleObjectCampType camp = BattleObjectCampType.PLAYER) where T : BattleUnitObjectData
    {
        Prepare(unit, "gou" + RandomHelper.RandomRange(1, 3), camp);
        unit.DealAllBattlefielsEffect();
        var x = RandomHelper.RandomRange(-4f, 4f);
        var y = camp == BattleObjectCampType.ENEMY ? RandomHelper.RandomRange(5f, 6f) : RandomHelper.RandomRange(-6f, -5f);
        unit.SetPos(new(x, y, 0));
        AddBattleObjectData(unit);
        return unit;
    }

    static T Prepare<T>(T unit, string id, BattleObjectCampType camp) where T : BattleUnitObjectData
    {
        unit.UnitId = id;
        unit.Init();
        unit.BaseType = BattleBaseObjectType.UNIT;
        unit.CampType = camp;
        return unit;
    }

    /// <summary>
    /// An enemy as its row and the fight's difficulty make it. "EnemyId" and "Position" must be given; "Creater" lends it his side,
    /// "IsSummon" marks it as called.
    /// </summary>
    public BattleUnitObjectData CreateEnemyDataByConfig(Dictionary<string, object> config)
    {
        var id = (string)config["EnemyId"];
        var unit = new BattleUnitObjectData
        {
            ChapterAttackValueScale = GetCurDifficultyAttackCoefficient(),
            ChapterHpValueScale = GetCurDifficultyHpCoefficient(),
            ChapterSpeedValueScale = GetCurDifficultySpeedCoefficient(),
        };
        Prepare(unit, id, (config.GetValueOrDefault("Creater") as BattleBaseObjectData)?.CampType ?? BattleObjectCampType.ENEMY);
        unit.InitByEnemyId(id);
        unit.mIsSummon = config.ContainsKey("IsSummon");
        unit.SetPos((Vector3)config["Position"]);
        AddBattleObjectData(unit);
        return unit;
    }

    public void CreateEnemyUnitByConfig(Dictionary<string, object> config) =>
        mScene.AddEnemyUnitByData(CreateEnemyDataByConfig(config), config.GetValueOrDefault("NeedAppear") is float wait ? wait : 0);

    /// <summary>Remembers what the fight's enemies brought along, so that it goes when the fight is over.</summary>
    public void AddEnemyUseSkill(string id) => Remember(mEnemyUseSkillList, $"Common/Data/Skill/Skill_{id}.asset");
    public void AddEnemyUsePrefab(string id) => Remember(mEnemyUsePrefabList, $"Common/Battle/Prefab/{id}.prefab");

    static void Remember(List<string> paths, string path)
    {
        if (!paths.Contains(path)) paths.Add(path);
    }
}
