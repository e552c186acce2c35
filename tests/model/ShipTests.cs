/*
 * Checks how cabins, treasures, ship parts, guns and heroes come together in the values that
 * RunningManager and GameFunction give out. The tests write straight into the player and the
 * static tables, so those that read recomputed ship values call Refresh first, which sends the
 * message for it. xUnit builds a new instance of the class for each test; each one therefore gets
 * a new player and freshly loaded tables, and may bend table rows without harm to the next.
 */
namespace Dragonship.Tests;

/// <summary>What the ship can do and takes into a fight.</summary>
public sealed class ShipTests : IDisposable
{
    readonly TestPlayer game = new();

    static UserModel Player => TestPlayer.Data;
    static float Ship(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);

    public void Dispose() => game.Dispose();

    static void Refresh() => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);

    [Fact]
    public void An_attribute_is_made_of_the_parts_of_all_sources()
    {
        foreach (var row in StaticDataInterface.ShipAttribute.Rows) row.IsFinishAttribute = 1;
        // With the rows of all cabins emptied, only the deck and the treasure below feed the ship,
        // so the result can be worked out by hand.
        foreach (var row in StaticDataInterface.ShipBuild.Rows) (row.AttributeTypes, row.AttributeValues) = ("", "");
        var build = Player.mShipBuildInfos[ShipBuildType.Deck].GetRow()!;
        (build.AttributeTypes, build.AttributeValues) = ("20101;20102;20103", "100;20;0.5");
        // At level 3 the added value counts twice: 6 + 2 * 2 = 10 and 0.05 + 2 * 0.025 = 0.1.
        StaticDataInterface.Treasure.mDatas["t"] = new() { ID = "t", AttributeTypes = "20104;20105", AttributeBaseValues = "6;0.05", AttributeAddValue = "2;0.025" };
        Player.mTreasureInfos["t"] = new() { ID = "t", level = 3 };
        var job = StaticDataInterface.Job.GetJobData(build.Job)!;
        (job.NeedAttrType, job.CrucialATT, job.Gain) = ("2", "30101", "10");
        var hero = Player.mMyHeroInfos.Values.Single();

        Refresh();

        // The parts combine as ((100 + 20) * (1 + 0.5) + 10) * (1 + 0.1) = 190 * 1.1 = 209.
        Assert.Equal(209, Ship(AttributeType.MaxHp), 3);
        Assert.Equal(10 * GameFunction.GetHeroCraft(hero.heroID, 1), GameFunction.GetAttributeMaxValue((AttributeType)301, new Dictionary<AttributeType, float> { [(AttributeType)30101] = RunningManager.Instance.GetShipAttributeValue((AttributeType)30101) }), 3);
        Assert.Equal(0, Ship(AttributeType.ShipCapacity));
    }

    [Fact]
    public void Three_parts_of_one_suit_give_the_bonus_of_the_worst()
    {
        var suit = StaticDataInterface.ShipPart.Rows.Where(row => row.SuitId == "1" && row.QualityLevel == 1).ToList();
        var levels = 2;
        foreach (var row in suit)
        {
            // The three parts end at levels 2, 3 and 4. Together that is the 9 expected below, and
            // the lowest of them, 2, is the quality level of the bonus.
            for (var i = 0; i < levels; i++) Player.UpLevelShipPart(row.PartID);
            levels++;
            // Asked before each part is put on, so it covers none, one and two worn parts.
            Assert.Null(GameFunction.GetShipPartSuitData());
            Player.WearShipPart(row.PartID);
        }
        var bonus = GameFunction.GetShipPartSuitData()!;
        Assert.Equal(("1", 2, 9), (bonus.suitID, bonus.qualityLevel, GameFunction.GetShipPartAllLevel()));
        Player.UnWearShipPart(ShipPartType.ShipTail);
        Assert.Null(GameFunction.GetShipPartSuitData());
    }

    [Fact]
    public void A_better_gun_gives_more_power_and_the_preview_says_so_before()
    {
        Player.mGunSlotInfos[1].gunLevel = 1;
        Refresh();
        var before = RunningManager.Instance.CurFightPower;
        Player.AddMyGunInfo("gun_twin", 60);
        // The preview has to be taken while the old gun is still in the slot; it is compared with
        // the power after the real change.
        var preview = GameFunction.GetShipFightPower(1, "gun_twin");
        Player.ChangeGun(1, "gun_twin");
        Refresh();
        // Without this check a preview that merely repeats the current power could pass if the
        // change had no effect.
        Assert.NotEqual(before, preview);
        Assert.Equal(preview, RunningManager.Instance.CurFightPower);
    }

    [Fact]
    public void A_fight_starts_with_a_whole_ship_its_built_guns_and_the_deck_crew()
    {
        // The cook joins the crew but gets no place on the ship, so only the captain and his one
        // skill may appear in the fight.
        Player.AddMyHero(StaticDataInterface.Hero.GetDataByTypeID("cook")!.ID);
        // With Hp down to 1, a fight that took over the current value would fail the comparison
        // with MaxHp.
        Player.UpdateShipAttribute(AttributeType.Hp, 1);
        var captain = Player.mMyHeroInfos.Values.First();
        var fight = GameFunction.GetBattleData(100101, BattleType.LevelId);

        Assert.Equal(Ship(AttributeType.MaxHp), fight.shipAttributes[AttributeType.Hp]);
        Assert.Equal([captain.uid], fight.heroDataInfos.Keys);
        Assert.Equal(StaticDataInterface.Hero.GetData(captain.heroID)!.Skill1, fight.skillDataInfos.Keys.Single());
        var gun = fight.gunDataInfos[1].attributes;
        Assert.Equal(GameFunction.GetGunAttack("gun_iron", 0, Player.mMyGunInfos["gun_iron"].gunAptitude, false), gun[AttributeType.GunDamage], 3);
        Assert.Equal(gun[AttributeType.GunCritProbability], gun[AttributeType.CritProbability]);
    }

    [Fact]
    public void Skills_help_the_guns_they_are_made_for_where_the_hero_works_in_the_trade()
    {
        var hero = StaticDataInterface.Hero.GetData(Player.mMyHeroInfos.Values.First().heroID)!;
        var job = Player.mShipBuildInfos[ShipBuildType.Deck].GetRow()!.Job;
        var iron = StaticDataInterface.GunType.GetGunTypeData("gun_iron")!.GunType;
        // The skill fits in both respects: its Career is the job of the deck, where the hero
        // works, and its GunType is that of the iron gun. The checks after the first spoil one of
        // the two, first the gun type, then the career, and expect nothing at all.
        StaticDataInterface.Skill.mDatas["s"] = new() { SkillID = "s", Career = job, GunType = iron, AttributeType = "6026", AttributeValue = "0.2" };
        // This changes the table row and not the hero, which works because the game finds a hero's
        // skills through the row of its heroID.
        hero.Skill2 = "s";

        Assert.Equal(0.2f, GameFunction.GetGunAttributeByHeroSkill("gun_iron")[AttributeType.GunCritProbability]);
        StaticDataInterface.Skill.mDatas["s"].GunType = iron + 1;
        Assert.Empty(GameFunction.GetGunAttributeByHeroSkill("gun_iron"));
        (StaticDataInterface.Skill.mDatas["s"].GunType, StaticDataInterface.Skill.mDatas["s"].Career) = (-1, job + 1);
        Assert.Empty(GameFunction.GetGunAttributeByHeroSkill("gun_iron"));
    }
}
