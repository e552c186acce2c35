/*
 * Asks GameFunction what is open, what to build next and when the ship may grow, after writing
 * straight into static rows and player data. xUnit makes a new instance for each case, so the game
 * field gives it a new TestPlayer before the body runs, and Dispose ends it afterwards. A test
 * mostly meets a refusal first, then changes the missing piece and asks again, which shows that
 * this piece decides.
 */
namespace Dragonship.Tests;

public sealed class UnlockTests : IDisposable
{
    readonly TestPlayer game = new();

    static UserModel Player => TestPlayer.Data;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Limits are inclusive: with the 4 task points set below, a type 2 row asking for "4" is open
    /// and one asking for "5" is closed. An empty reason matches any text, so those rows do not
    /// check the wording.
    /// </summary>
    [Theory]
    [InlineData(1, "100101", false, "通过")]
    [InlineData(1, "100100", true, "")]
    [InlineData(2, "5", false, "需要5任务点解锁")]
    [InlineData(2, "4", true, "")]
    [InlineData(3, "2", false, "船只类型达到")]
    [InlineData(3, "1", true, "")]
    [InlineData(4, "0", false, "即将开放")]
    [InlineData(0, "0", false, "")]
    public void A_function_opens_by_its_rule_and_says_what_is_missing(int type, string parameter, bool isOpen, string reason)
    {
        Player.mProps[Constant.TaskPoint] = 4;
        var row = StaticDataInterface.Unlock.GetUnlockValue("FunctionShop")!;
        (row.Type, row.Parameter) = (type, parameter);

        Assert.Equal(isOpen, GameFunction.IsUnlockShop(true));
        Assert.StartsWith(reason, GameFunction.UnlockCondition("FunctionShop"));
        // A closed function with a reason is heard once, except type 4, which has a reason but
        // stays silent.
        Assert.Equal(reason.Length > 0 && type != 4 ? 1 : 0, game.Heard.Count);
    }

    [Fact]
    public void A_privilege_opens_a_function_early_once_it_is_fetched()
    {
        const string Key = "FunctionAutoFight";
        var gift = StaticDataInterface.AdsAssistance.Rows[2];
        // Assignment runs right to left, so "Pass" becomes both the prop that unlocks the function
        // and the reward of the gift row; the shared ID ties them together.
        var (privilege, videos) = (gift.RewardIDs = StaticDataInterface.Unlock.GetUnlockValue(Key)!.UnlockPropID = "Pass", gift.AdsID);
        Assert.StartsWith($"再观看{videos}个广告或通过", GameFunction.UnlockCondition(Key));

        // Enough videos change only the advice; the function stays closed until the prop is held.
        Player.mAdsAsstanceTimes = videos;
        Assert.Equal("请前往远航助力领取特权", GameFunction.UnlockCondition(Key));
        Assert.False(GameFunction.IsUnlockFunctionAutoFight(false));
        Player.mProps[privilege] = 1;
        Assert.True(GameFunction.IsUnlockFunctionAutoFight(false));
        // Takes the privilege away, so that the last check rests on the level alone.
        Player.mProps[privilege] = 0;
        Player.mUnlcokLevelID = 999999;
        Assert.True(GameFunction.IsUnlockFunctionAutoFight(true));
    }

    [Fact]
    public void The_next_thing_to_build_is_the_lowest_and_then_the_most_urgent()
    {
        foreach (var id in (string[])["Wood", "Gold"]) Player.mProps[id] = 1_000_000;
        Player.mShipBuildInfos[ShipBuildType.Deck].buildLevel = 1;
        Player.mShipBuildInfos[ShipBuildType.Hull].buildLevel = 1;
        TestPlayer.Tune("GunPriority2", 0);
        Assert.Equal(ShipBuildType.Turret2, Suggest());
        TestPlayer.Tune("GunPriority1", 99);
        TestPlayer.Tune("GunPriority2", 99);
        Assert.Equal(ShipBuildType.Rudder, Suggest());
        Player.StartUpLevelShipBuild(ShipBuildType.Rudder);
        Player.StartUpLevelShipBuild(ShipBuildType.SalvageGun);
        Assert.Equal(ShipBuildType.None, Suggest());

        static ShipBuildType Suggest()
        {
            // Clears the suggestion held from the last question, so that it cannot pass for the
            // new answer.
            RunningManager.Instance.mCanBuildMinLvShipBuildType = ShipBuildType.None;
            return GameFunction.GetMinLvShipBuildType();
        }
    }

    [Fact]
    public void The_ship_grows_when_all_on_deck_is_built()
    {
        TestPlayer.Unlock("FunctionShipExpansion");
        var ship = StaticDataInterface.ShipData.GetShipData(1)!;
        Player.mUnlockChapterID = ship.UnlcokChapterID;
        Assert.False(GameFunction.ShipCanUpStage());
        foreach (var facility in Player.mShipBuildInfos.Values) facility.buildLevel = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)facility.buildTypeID, 1);
        Assert.True(GameFunction.ShipCanUpStage());
        // Full facilities are enough for ShipCanUpStage, but IsBuildUpStage also wants the goods
        // in hand.
        Assert.False(GameFunction.IsBuildUpStage());
        foreach (var id in ship.UseGoodsIDs.Split(';')) Player.mProps[id] = 1_000_000;
        Assert.True(GameFunction.IsBuildUpStage());
        Player.mShipStage = StaticDataInterface.ShipData.GetMaxStage();
        Assert.False(GameFunction.ShipCanUpStage());
    }
}
