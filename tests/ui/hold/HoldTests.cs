/*
 * Drives the salvage dialog and checks how the hold's goods and cargo are laid out, thrown back
 * and refreshed after another dialog has changed them. Open puts goods into the player's data
 * through the prepare callback, Caught reads that same list for the later assertions, and Count
 * reads from the cells what the player would see. The tests therefore compare two sides, the data
 * and the screen, and mostly wait between a tap and a check so that the screen can catch up.
 */
using Dragonship.UI.Hold;

namespace Dragonship.Tests;

public sealed class HoldTests
{
    static List<string> Caught => TestPlayer.Data.mSalvageGoodsIDs;

    static ScreenAtStop Open(int caught, params string[] more) => new(Constant.SalvageDialog, prepare: () =>
    {
        // Even places get "chest" and odd ones "s5", so 3 gives chest, s5, chest. The goods in
        // more follow behind, which makes the last of them the last in the hold.
        for (var i = 0; i < caught; i++) Caught.Add(i % 2 == 0 ? "chest" : "s5");
        Caught.AddRange(more);
        TestPlayer.Data.UpdateDealGoods("trade_tea", 3);
    });

    /// <summary>
    /// A cell has both an "Empty" and an "Open" child, and the active one tells its state. A cell
    /// that lacks the child makes the count throw instead of being passed over.
    /// </summary>
    static int Count(string place) => DialogManager.Instance.Object.GetComponentsInChildren<SalvageItems>(false).Count(cell => cell.Object.FindDeep(place)!.ActiveSelf);

    /// <summary>
    /// The cells are filled up to whole rows of four and to sixteen at least: 0 goods leave 16
    /// free, 17 goods need a fifth row and leave 20 - 17 = 3.
    /// </summary>
    [Theory]
    [InlineData(0, 16)]
    [InlineData(17, 3)]
    public void Free_places_fill_the_last_row(int caught, int free)
    {
        using var stop = Open(caught);
        Assert.Equal((free, caught), (Count("Empty"), Count("Open")));
    }

    /// <summary>
    /// Sixteen goods fill four rows, 4 x 224 = 896 high. The seventeenth opens a fifth row of which
    /// half is shown, 4.5 x 224 = 1008.
    /// </summary>
    [Theory]
    [InlineData(16, 4f)]
    [InlineData(17, 4.5f)]
    public void A_page_is_higher_than_four_rows_only_where_a_fifth_peeps_out(int caught, float rows)
    {
        const float rowHeight = 224;
        using var stop = Open(caught);
        var (pages, tab) = (Scenes.Find("Pages")!.Rect!, Scenes.Find("CargoTab")!.Rect!);
        var place = tab.WorldCenter;
        Assert.Equal(rows, pages.Height / rowHeight, 0.05f);
        // The cargo is a single kind and needs no fifth row, so the page shrinks to four. The
        // tab's place was taken before the tap, because the shrinking must not move it.
        stop.Tap("CargoTab").Wait(0.5f);
        Assert.Equal(4, pages.Height / rowHeight, 0.05f);
        Assert.Equal(place.Y, tab.WorldCenter.Y, 0.5f);
    }

    [Fact]
    public void What_is_thrown_back_is_what_was_shown()
    {
        // The octopus is the 38th good. It lies behind nine full rows as the second of the tenth,
        // hence the two drags before it can be tapped.
        using var stop = Open(37, "fish_octopus");
        stop.Drag("Catch", new System.Numerics.Vector2(0, 900)).Wait(1).Drag("Catch", new System.Numerics.Vector2(0, 900)).Wait(1.5f);
        // The lowest row comes first and in it the cell farthest to the right, which is the last
        // filled one. It is tapped by position since "Open" is found in many cells.
        var last = DialogManager.Instance.Object.GetComponentsInChildren<SalvageItems>(false).Where(cell => cell.Object.FindDeep("Open")!.ActiveSelf)
            .OrderBy(cell => cell.Object.Position.Y).ThenByDescending(cell => cell.Object.Position.X).First();
        stop.Tap(new System.Numerics.Vector2(last.Object.Position.X, last.Object.Position.Y)).Until("八只手").Wait(0.5f).Tap("扔回海里").UntilGone("SalvageDetail");
        Assert.Equal(37, Caught.Count);
        Assert.DoesNotContain("fish_octopus", Caught);
        Assert.False(last.Object.FindDeep("Open")!.ActiveSelf);
    }

    [Fact]
    public void A_hold_that_a_harbour_has_emptied_meanwhile_looks_empty()
    {
        using var stop = Open(3);
        // The settlement empties the hold while the salvage dialog stays open beneath it, and the
        // count then has to show sixteen free places.
        DialogManager.Instance.CreateDialog(Constant.VoyageSettlementDialog);
        stop.Wait(1).Tap("全部撬开").Wait(2).Tap("收工").UntilGone("VoyageSettlementDialog");
        Assert.Equal((16, 0), (Count("Empty"), Count("Open")));

        stop.Tap("CargoTab").Wait(0.5f);
        Assert.Equal(1, Count("Open"));
        DialogManager.Instance.CreateDialog(Constant.TradeDialog);
        stop.Wait(1);
        // The tea is sold while the trade dialog lies on top. The cargo page must have caught up
        // once that dialog is gone.
        TestPlayer.Data.UpdateDealGoods("trade_tea", -3);
        DialogManager.Instance.DestroyDialog(Constant.TradeDialog);
        stop.Wait(0.5f);
        Assert.Equal(0, Count("Open"));
    }

    /// <param name="left">What the hold keeps when the player throws the octopus back, which he has looked at all the while.</param>
    [Theory]
    [InlineData(new[] { "s5", "fish_octopus" }, new[] { "s5" })]
    [InlineData(new[] { "s5" }, new[] { "s5" })]
    public void Only_what_is_shown_is_thrown_back_though_a_harbour_has_emptied_the_hold(string[] later, string[] left)
    {
        using var stop = Open(0, "fish_octopus");
        stop.Tap("Open").Until("八只手").Wait(0.5f);
        // This empties the hold under the open detail. With two later goods an octopus is back,
        // but at the second place instead of the first, so throwing back by the old place would
        // lose "s5".
        ApiHelper.ReceiveSalvageGoods(null);
        foreach (var id in later) ApiHelper.AddSalvageGoods(id, null);
        stop.Wait(0.1f);
        // With "s5" alone the shown octopus no longer exists. Nothing is tapped then, and the
        // detail has to close by itself.
        if (later.Length > 1) stop.Tap("扔回海里");
        stop.UntilGone("SalvageDetail");
        Assert.Equal(left, Caught);
    }

    [Fact]
    public void Cargo_is_not_thrown_away()
    {
        using var stop = Open(1);
        stop.Tap("CargoTab").Wait(0.2f).Tap("Open").Until("茶叶").Wait(0.5f).ExpectNot("扔回海里");
    }
}
