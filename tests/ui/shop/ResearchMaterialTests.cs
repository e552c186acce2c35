/*
 * Opens the shelf of research materials, which must have 16 cells, and taps the count set
 * beforehand to reach the name of that material.
 */
using Dragonship.UI.Shop;

namespace Dragonship.Tests;

public sealed class ResearchMaterialTests
{
    [Fact]
    public void The_shelf_tells_of_every_material_and_keeps_room_for_more()
    {
        using var shelf = new OpenScreen(Constant.ResearchMaterialDialog, prepare: () => TestPlayer.Data.mProps["material_bolt"] = 12);
        Assert.Equal(16, Scenes.Find("Cells")!.GetComponentsInChildren<ResearchMaterialItem>(false).Count);
        shelf.Expect("12").Tap("12").Until("螺栓");
    }
}
