/*
 * Checks gun slots, guns, facilities and the ship's stage as a table of deeds, each a name, an
 * act, the expected text and, where needed, a reader of the player and a set-up of the data rows.
 * The theory runs once per name and hands it to the table, whose act calls one of the local
 * helpers or ApiHelper directly. The helpers first bring the player and the data into the wanted
 * state, then call the game with deed.Answer as callback. The static data and the player are
 * shared with the game code, so changes to them must come before the call under test.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>Guns, facilities and the ship itself.</summary>
public sealed class ShipDeeds
{
    const ShipBuildType Rudder = ShipBuildType.Rudder;
    /// <summary>
    /// The events of a finished facility, in the order they are raised. A timed facility answers 0
    /// before them, when the work starts, and 0 once more when it is finished.
    /// </summary>
    const string Built = "REFRESH_SHIP_INFO; BUILD_SHIP; REFRESH_BUILDSHIP_STATEEND; ShipBuildUpLv";

    /// <summary>
    /// The expected text is compared in order: events, messages and the answered code (0 done, 10
    /// refused), then the change in goods, then after the equals sign what the reader returns.
    /// Goods are counted against what the player started with, so Gold-941 in a refused deed is no
    /// payment: the act itself lowered 1000 to 59, one short of the price of 60. The place of a
    /// message counts too: an unready ship answers 10 before its message, other refusals after it.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a gun slot is built", deed => UpSlot(deed), "REFRESH_SHIP_INFO; 0; GunUpLvToLvCount; cannon_upgrade; Gold-60 = 1", Slot, Rows },
        { "there is no such slot", deed => ApiHelper.UpLevelGunSlot(99, deed.Answer), "不存在的炮位99; 10" },
        { "a gun slot is at its best", deed => UpSlot(deed, StaticDataInterface.GunUpLevel.GetGunMaxLevel()), "已达最大等级; 10" },
        { "a gun slot's level without a row", deed => UpSlot(deed, -1), "不存在的火炮等级-1; 10" },
        { "a gun slot has to wait", deed => UpSlot(deed, 0, () => StaticDataInterface.GunUpLevel.GetGunData(0)!.UnlcokChapterID = 4), "通过第3章可升级; 10" },
        { "a gun slot is too dear, silently", deed => UpSlot(deed, 0, () => deed.Player.mProps["Gold"] = 59), "10; Gold-941 = 0", Slot, Rows },

        { "a gun is seen", deed => ApiHelper.SetGunIsNew(1, "gun_iron", true), "REFRESH_GUN_RED = True", player => player.mGunSlotInfos[1].gunRedDic["gun_iron"] },
        { "an unknown gun is not seen", deed => ApiHelper.SetGunIsNew(1, "gun_twin", true), "" },
        { "a gun is mounted", deed => Mount(deed, "gun_twin", 2), "REFRESH_SHIP_INFO; CHANGE_SHIP_TURRET; 0 = gun_twin", player => player.mGunSlotInfos[1].gunID },
        { "a gun stands on enough slots", deed => Mount(deed, "gun_twin", 1, other: "gun_twin"), "该火炮已达最大上阵数量; 10" },
        { "there is no slot for a gun", deed => ApiHelper.ChangeGun(99, "gun_iron", deed.Answer), "不存在的炮位99; 10" },
        { "there is no such gun", deed => ApiHelper.ChangeGun(1, "none", deed.Answer), "不存在的火炮ID; 10" },
        { "a gun is not owned", deed => ApiHelper.ChangeGun(1, "gun_twin", deed.Answer), "请先获得该火炮; 10" },
        { "racks change places where both are built", Exchange, "REFRESH_SHIP_INFO; CHANGE_SHIP_TURRET; [3,4] = gun_iron gun_iron gun_twin gun_iron", player => string.Join(" ", player.mGunSlotInfos.Values.Select(slot => slot.gunID)) },

        { "the first rudder shows the sea", deed => Build(deed), $"{Built}; guide ShowSeaMap; SHOW_SAILMAP; 0; Wood-24 = 1 None", Facility, Rows },
        { "a facility takes its time", deed => Build(deed, time: 1, complete: true), $"0; {Built}; guide ShowSeaMap; SHOW_SAILMAP; 0; Wood-24 = 1 None", Facility, Rows },
        { "a facility is paid once", deed => Twice(() => Build(deed, time: 1)), "0; 船只建造中; 10; Wood-24 = 0 Pending", Facility, Rows },
        { "the sea is shown once", deed => Build(deed, level: 1), $"{Built}; 0; Wood-24 = 2 None", Facility, Rows },
        { "a facility is not known yet", deed => ApiHelper.StartUpLevelShipBuild(ShipBuildType.AnimalHouse, deed.Answer), "未达到建筑条件; 10" },
        { "a facility is at its best", deed => Build(deed, level: StaticDataInterface.ShipBuild.GetShipBuildMaxLevel((int)Rudder)), "已达最大等级; 10" },
        { "a facility has to wait", deed => Build(deed, chapter: 3), "通过第2章可升级; 10", null, Rows },
        { "a facility outgrows the ship", deed => Build(deed, level: 3), "升级船规模可解锁更大等级; 10", null, Rows },
        { "too many building sites", deed => Build(deed, time: 1, sites: 0), "建造队列已满; 10", null, Rows },
        { "what is built at once needs no site", deed => Build(deed, level: 1, sites: 0), $"{Built}; 0; Wood-24", null, Rows },
        { "a facility is too dear", deed => Build(deed, wood: 23), "木材不足; 10; Wood-977 = 0 None", Facility, Rows },
        { "nothing is being built", deed => ApiHelper.UpLevelShipBuild(Rudder, deed.Answer), "设施能量不足; 10" },

        { "the ship is promoted", deed => Promote(deed, 1), "REFRESH_SHIP_INFO; CHANGE_SHIP_CREW; REFRESH_SHIP_INFO; EVOLUTION_SHIP; ShipStage; 0; ship_promotion; Gold-8 Wood-9 = (2, 3, True)", Ship, Rows },
        { "the ship is not ready", deed => Promote(deed, 1, isReady: false), "10; 未达到升阶条件 = (1, 2, False)", Ship, Rows },
        { "the ship is too dear", deed => Promote(deed, 1, gold: 7), "金币不足; 10; Gold-993 = (1, 2, False)", Ship, Rows },
        { "the ship is beyond all stages", deed => Promote(deed, 99), "已达最大船阶; 10" },
    };

    public static TheoryData<string> Names => deeds.Names;

    /// <summary>
    /// Only the name travels through the theory, since the acts are delegates; a name must
    /// therefore be unique in the table to find its deed.
    /// </summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    static void Rows()
    {
        // The row of level 0 holds the price of going to level 1. A chapter limit of 1 lets the
        // new player through; a limit of 4 is refused with a message naming chapter 3, the one to
        // be passed.
        var slot = StaticDataInterface.GunUpLevel.GetGunData(0)!;
        (slot.UseGoodsIDs, slot.UseGoodsCounts, slot.UnlcokChapterID) = ("Gold", "60", 1);
        // Facility rows cost the same at each level, so a case may start at any level and still
        // expect Wood-24. Build changes the time and the chapter of one row later, which works
        // only because this runs first.
        foreach (var row in StaticDataInterface.ShipBuild.Rows) (row.UseGoodsIDs, row.UseGoodsCounts, row.UnlcokChapterID) = ("Wood", "24", 1);
        // The IDs and the highest levels are parallel lists. On the small ship a facility stops at
        // 3, which is why Build with level 3 is refused; the large ship allows 6 and lists a third
        // facility. The counts of guns and sailors grow by one each, so a promotion shows in the
        // number of slots.
        var (small, large) = (StaticDataInterface.ShipData.GetShipData(1)!, StaticDataInterface.ShipData.GetShipData(2)!);
        (small.UseGoodsIDs, small.UseGoodsCounts, small.UnlcokChapterID, small.GunCount, small.SailorCount) = ("Gold;Wood", "8;9", 1, 2, 1);
        (small.UnlockBuildIDs, small.BuildMaxLevels) = ("1;6", "3;3");
        (large.UnlockBuildIDs, large.BuildMaxLevels, large.GunCount, large.SailorCount) = ("1;6;2001", "6;6;3", 3, 2);
    }

    static object Slot(UserModel player) => player.mGunSlotInfos[1].gunLevel;
    /// <summary>
    /// Level and status together tell paid but unfinished work, "0 Pending", from finished work, "1
    /// None".
    /// </summary>
    static object Facility(UserModel player) => $"{player.mShipBuildInfos[Rudder].buildLevel} {player.mShipBuildInfos[Rudder].buildStatus}";
    static object Ship(UserModel player) => (player.mShipStage, player.mGunSlotInfos.Count, player.mShipBuildInfos.ContainsKey(ShipBuildType.AnimalHouse));

    /// <summary>
    /// The level chooses the data row: 0 has the price set in Rows, -1 has no row, and the highest
    /// level can't go further.
    /// </summary>
    static void UpSlot(Deed deed, int level = 0, Action? prepare = null)
    {
        deed.Player.mGunSlotInfos[1].gunLevel = level;
        // Runs after the level is set and right before the call, so that its change is the last
        // word on gold or on the row.
        prepare?.Invoke();
        ApiHelper.UpLevelGunSlot(1, deed.Answer);
    }

    /// <summary>
    /// Puts a gun into slot 1 when at most mostSlots slots may carry that gun. With a limit of 1
    /// and the same gun already in slot 2 the game refuses; with 2 it mounts it.
    /// </summary>
    static void Mount(Deed deed, string gun, int mostSlots, string? other = null)
    {
        // Emptied first, so that the limit comes from the single row added next and not from the
        // game's own data.
        StaticDataInterface.GunTechnology.mDatas.Clear();
        StaticDataInterface.GunTechnology.mDatas.Add(new() { GunId = gun, AttributeTypes = "22101", AttributeValues = $"{mostSlots}" });
        // Without this entry the game stops earlier and asks the player to get the gun first.
        deed.Player.mMyGunInfos[gun] = new() { gunId = gun, gunAptitude = 30 };
        if (other != null) deed.Player.mGunSlotInfos[2].gunID = other;
        ApiHelper.ChangeGun(1, gun, deed.Answer);
    }

    /// <summary>
    /// Slots change places in pairs, 1 with 2 and 3 with 4. Slot 2 is at level 0, so the first pair
    /// stays as it is; 3 and 4 are both built, and gun_twin moves from 4 to 3.
    /// </summary>
    static void Exchange(Deed deed)
    {
        var slots = deed.Player.mGunSlotInfos;
        slots[3] = new() { gunSlot = 3, gunID = "gun_iron", gunLevel = 1 };
        slots[4] = new() { gunSlot = 4, gunID = "gun_twin", gunLevel = 1 };
        (slots[1].gunLevel, slots[2].gunLevel) = (1, 0);
        ApiHelper.ExchangeGunRack(changed => deed.Answer($"[{string.Join(",", changed)}]"));
    }

    /// <summary>
    /// With time 0 one call pays and builds. With a longer time the first call only pays and leaves
    /// the facility pending, and complete makes the second call that raises the level.
    /// </summary>
    static void Build(Deed deed, int level = 0, int time = 0, int chapter = 1, int sites = 2, long? wood = null, bool complete = false)
    {
        // The limit holds for timed work only: with 0 sites a build of time 1 is refused, while
        // one of time 0 goes through.
        TestPlayer.Tune("MaxShipBuildPeddenCount", sites);
        // Sets the level only while it is 0, so a deed done twice doesn't undo what the first call
        // built.
        if (deed.Player.mShipBuildInfos[Rudder].buildLevel == 0) deed.Player.mShipBuildInfos[Rudder].buildLevel = level;
        if (wood is { } count) deed.Player.mProps["Wood"] = count;
        // The row of the present level describes the step to the next one. The highest level needs
        // a row as well, or the next line would fail before the game could refuse.
        var row = StaticDataInterface.ShipBuild.GetShipBuildData((int)Rudder, level)!;
        (row.BuildTime, row.UnlcokChapterID) = (time, chapter);
        ApiHelper.StartUpLevelShipBuild(Rudder, deed.Answer);
        if (complete) ApiHelper.UpLevelShipBuild(Rudder, deed.Answer);
    }

    /// <summary>
    /// Tries to raise the ship from the given stage. Stage 99 has no successor and is refused as
    /// the highest.
    /// </summary>
    static void Promote(Deed deed, int stage, bool isReady = true, long? gold = null)
    {
        // Two heroes, of whom only one has a place on the small ship.
        deed.Player.AddMyHero("cook_1");
        if (gold is { } count) deed.Player.mProps["Gold"] = count;
        // Level 3 is the most that the small ship allows, and the promotion asks for it; 2 falls
        // one short and is refused before anything is paid.
        foreach (var facility in deed.Player.mShipBuildInfos.Values) facility.buildLevel = isReady ? 3 : 2;
        deed.Player.mShipStage = stage;
        ApiHelper.ShipUpStage(deed.Answer);
    }
}
