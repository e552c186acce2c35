/*
 * Checks the settlement dialog at the end of a voyage: unpacking the hold, the speed-up of the
 * unpacking, and the income and hull figures. Land fills the hold before a stop of event 11, while
 * the tests about the ship's condition prepare hit points and ratios themselves. The goods are
 * paid when they are opened and not when the dialog is left, so the player's stock is compared
 * before, between and after these steps.
 */
namespace Dragonship.Tests;

public sealed class SettlementTests
{
    static ScreenAtStop Land(params string[] caught) => new(Constant.VoyageSettlementDialog, 11, prepare: () => TestPlayer.Data.mSalvageGoodsIDs.AddRange(caught));

    [Fact]
    public void The_hold_is_unpacked_once()
    {
        using var stop = Land("fish_red", "fish_red", "fish_red");
        // The player may own no food yet, so the first reading falls back to zero. The later ones
        // use the indexer, which would throw if the unpacking had brought none.
        var food = TestPlayer.Data.mProps.GetValueOrDefault(Constant.Food_ID);
        stop.ExpectNot("收工").Tap("全部撬开").Expect("快些撬").Wait(1).ExpectNot("快些撬");
        Assert.Empty(TestPlayer.Data.mSalvageGoodsIDs);
        var got = TestPlayer.Data.mProps[Constant.Food_ID] - food;
        Assert.True(got > 0);

        stop.Tap("收工").UntilGone("VoyageSettlementDialog");
        // Leaving must add nothing to what the unpacking has paid. The dialog is then opened again
        // with an empty hold and may not offer to unpack.
        Assert.Equal(food + got, TestPlayer.Data.mProps[Constant.Food_ID]);
        Assert.True(ScreenAtStop.Route.isArrived);
        DialogManager.Instance.CreateDialog(Constant.VoyageSettlementDialog);
        stop.Wait(0.5f).Expect("打捞舱空空如也").Expect("收工").ExpectNot("全部撬开");
    }

    [Fact]
    public void Who_is_in_a_hurry_sees_the_end_at_once()
    {
        using var stop = Land([.. Enumerable.Repeat("fish_red", 30)]);
        // Both taps follow without a pause, while the button to hurry is still there. After 0.6
        // seconds the thirty goods must be done and the list must stand at position 0.
        stop.Tap("全部撬开").Tap("快些撬").Wait(0.6f).ExpectNot("快些撬");
        var view = DialogManager.Instance.Object.FindDeep("List")!.GetComponent<ScrollView>()!;
        Assert.Equal(0, view.Position.Y, 0.01f);
    }

    [Fact]
    public void A_broken_ship_would_earn_nothing()
    {
        using var stop = new ScreenAtStop(Constant.VoyageSettlementDialog, 11, prepare: () =>
        {
            // The two ratios make the repair outweigh the income, and half of the hit points gives
            // the "50.0%". The net value then has to begin with a minus and take on the colour of
            // a loss.
            TestPlayer.Tune("SailIncomeRatio", 1);
            TestPlayer.Tune("RepairShipReductionRatio", 100);
            TestPlayer.Data.mShipAttributes[AttributeType.Hp] = RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp) / 2;
        });
        stop.Wait(2.2f).Expect("50.0%");
        var net = DialogManager.Instance.Object.FindDeep("Net")!.FindDeep("Value")!.GetComponent<Text>()!;
        Assert.StartsWith("-", net.Value);
        Assert.Equal(Color.FromBytes(244, 69, 87), net.Color);
    }

    /// <summary>
    /// The hit points are set as a part of the maximum under the first hull and must keep that part
    /// under the second: half at level 0 still shows "50.0%" at level 3, though the maximum has
    /// changed.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 1, "100.0%")]
    [InlineData(0, 3, 0.5f, "50.0%")]
    [InlineData(3, 0, 1, "100.0%")]
    public void Another_ship_is_as_whole_as_the_last_one(int hullBefore, int hullNow, float part, string shown)
    {
        using var stop = new ScreenAtStop(Constant.VoyageSettlementDialog, 11, prepare: () =>
        {
            SetHull(hullBefore);
            TestPlayer.Data.mShipAttributes[AttributeType.Hp] = RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp) * part;
            SetHull(hullNow);
        });
        stop.Wait(2.2f).Expect(shown);

        static void SetHull(int level)
        {
            // The level has to be written before the attributes are set up again, because the
            // caller reads MaxHp right after the first call and needs the value for that hull.
            TestPlayer.Data.mShipBuildInfos[ShipBuildType.Hull].buildLevel = level;
            RunningManager.Instance.InitShipAttribute();
        }
    }
}
