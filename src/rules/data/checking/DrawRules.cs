/*
 * Guards what the game looks up by fixed keys and what the first sea must offer. Check first hands
 * MustHave a table, its key column and the keys that must be there, then counts what is open at
 * the starting chapter, and last makes sure that gifts cover the whole voyage. These faults
 * concern rows that are not there, so they are reported at a table rather than at a cell.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>Rows that the game asks for by name, and enough to draw from in the first sea.</summary>
sealed class DrawRules : TableRules
{
    /// <summary>
    /// The last loop runs one chapter past the end: with 10 chapters, each gift type needs rows
    /// that cover 1 to 11, so a type whose last EndChapter is 10 is reported for chapter 11.
    /// </summary>
    protected override void Check()
    {
        // The keys are parted by spaces, so a piece of text that goes on in the next line must end
        // with one; without it GoFishingTaskPoint and MinTimeProp would become a single key that
        // no table has.
        MustHave(All.Props, "Id", "Food Wood Gold Diamond SeaMap ChallengeRewardPoint TaskPoint TechnologyPoint OnlineTimePoint FishingRod GoFishingTaskPoint "
            + "MinTimeProp HeroBadge ShipCompassTicket");
        MustHave(All.Unlock, "Key", "FunctionActive FunctionAdsAssistance FunctionAutoFight FunctionAutomaticSalvage FunctionBattleExit FunctionBattleSkill "
            + "FunctionBuild FunctionCabinBuild FunctionChapterReward FunctionCompass FunctionCrew FunctionDownWidget FunctionDungeon "
            + "FunctionDungeon_show FunctionEvent FunctionGun FunctionGunChange FunctionGunTechnology FunctionMainTaskGuideHand FunctionMultSpeed "
            + "FunctionPreGame_show FunctionSeaMap FunctionSevenTask FunctionShipExpansion FunctionShipSuit FunctionShipSuit_Show FunctionShop "
            + "FunctionSignIn FunctionTreasure FunctionTreasure_Show FunctionWarehouse FunctionWeather");
        MustHave(All.ShipAttribute, "AttributeType",
            "20101 600301 600901 700601 601201 601401 601501 601601 601701 602001 603101 603201 603401 603501 603901 604001 604201 604301 "
            + "604401 604601 604701 606301 606401 606501");
        MustHave(All.SailEvent, "EventID", "12 20 21 22");
        MustHave(All.GetFunction, "Id", "1 2 3 4 5 6 7 8 9 10");
        MustHave(All.Guide, "GuideID", "101_1 103_1 111_1");
        MustHave(All.LimitActive, "ID", "OnLine GoFishing");
        MustHave(All.HuangJinKuangGongeSundries, "ID", "1 2");
        MustHave(All.DungeonType, "Type", "1 2");
        MustHave(All.Task, "ID", "MainTask1");
        MustHave(All.Drift, "ID", "10001");
        // This is the repair, the one event that FightRules requires to have type 0.
        MustHave(All.Event, "Id", "8");
        MustHave(All.Tips, "Id", "8");
        MustHave(All.MiniGameSanXian, "Count", "1");
        MustHave(All.HuangJinKuangGong, "ID", "1");
        MustHave(All.Logistics, "ID", "1");
        MustHave(All.StaticMiniGameAnimalCatch_t, "GameID", "1");

        // A row counts as open when its chapter is not above this one: with a start of 1,
        // UnlockChapter 1 counts and 2 does not.
        var start = All.Configs.GetIntDataById("StartChapterID");
        // CrewRules demands one card row for each hero, so counting cards counts heroes.
        Must(All.HeroCard.Rows.Count(row => row.UnlockChapter <= start) >= 3, All.HeroCard, "a pub needs three heroes in the first sea");
        Must(All.Trade.GetUnlockTrade(start).Count >= 3, All.Trade, "a trading stop needs three goods in the first sea");
        Must(All.Market.GetUnlcokMarketGoods(start).Count >= 3, All.Market, "a market needs three offers in the first sea");
        Must(All.SeaMap.Rows.Any(row => row.UnlockChapter <= start), All.SeaMap, "no treasure map can be found in the first sea");
        Must(All.MantisEvent.Rows.Any(row => row.Unlock <= start), All.MantisEvent, "nobody is met in the first sea");
        // The loop steps through the values of the enum, both ends included, so a family placed
        // between these two is tested as well. Each family needs something open in box 1 and in
        // box 2, or that box would have nothing to give at the start.
        for (var family = CollectType.RareAnimals; family <= CollectType.Qizhen; family++)
            for (var box = 1; box <= 2; box++)
                Must(All.Collectibles.GetCollectibles(family).Exists(row => row.BoxType == box && row.UnlockChapter <= start),
                    All.Collectibles, $"box {box} of family {(int)family} is empty in the first sea");

        // Winning the last sea leaves the player one past it.
        for (var type = GiftType.Tribe; type <= GiftType.WoodField; type++)
            for (var chapter = 1; chapter <= All.Chapter.GetCount() + 1; chapter++)
                Must(All.Gift.Rows.Any(row => row.Type == (int)type && row.StartChapter <= chapter && chapter <= row.EndChapter),
                    All.Gift, $"{type} gives nothing in chapter {chapter}");
    }
}
