/*
 * Opens screens with long lists, sends each list to its end and checks that the last row stops
 * near the lower edge of the window it is seen through.
 */
namespace Dragonship.Tests;

public sealed class ListEndTests
{
    /// <summary>Farther down there would be only an empty hollow, with the first rows pushed out of it.</summary>
    [Theory]
    [InlineData(Constant.MyHerosDialog)]
    [InlineData(Constant.ResearchMaterialDialog)]
    [InlineData(Constant.DungeonsWaveDialog)]
    [InlineData(Constant.SalvageDialog)]
    public void A_list_ends_with_its_last_row(string path)
    {
        using var screen = new OpenScreen(path, new() { ["Type"] = EntryType.Normal });
        screen.Wait(1);
        var list = Scenes.Find(Path.GetFileNameWithoutExtension(path))!.GetComponentInChildren<ReuseScrollRectCtrl>()!.GetComponent<ScrollView>()!;
        list.Position = new(0, 0);
        screen.Wait(0.5f);
        var hollow = list.Object.Parent!;
        // The lower edge of the lowest active row, in the hollow's own coordinates; spare rows
        // that are switched off do not count.
        var end = list.Content!.Children.Where(static row => row.ActiveSelf).Min(row => hollow.ToLocal(row.ToWorld(new(row.Rect!.LocalMin, 0))).Y);
        // Below 0 the last row would be cut off, and above 40 there would be a gap under it.
        Assert.InRange(end - hollow.Rect!.LocalMin.Y, 0, 40);
    }
}
