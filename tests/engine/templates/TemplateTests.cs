/*
 * Checks how Templates.Create turns markup into objects: references between parts, overrides,
 * bound calls, rectangles and error messages. A test writes its markup into a ContentFolder,
 * creates an object from it and compares the result, often together with the errors the folder has
 * gathered. The Cell and Panel texts are shared by the first two tests, so a change to either
 * affects both.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class TemplateTests
{
    const string Cell = """
        <object name="Cell" rect="top-left 0 0 100 100">
          <object name="Count" rect="stretch 5"><TestLabel text="0"/></object>
        </object>
        """;

    /// <summary>
    /// A value with # is a path inside the same copy, and * stands for each child, so mCells gets
    /// one label per cell. The use line makes three cells and changes the Count inside them. In
    /// this raw string \n is a backslash and a letter; the loader has to turn it into a line break.
    /// </summary>
    const string Panel = """
        <!-- a panel of cells -->
        <object name="Panel" rect="stretch">
          <TestPanel mTitle="#Title" mCells="#Cells/*/Count" mCellTemplate="Cell.prefab" mSpeed="2.5" mNames="a, b"/>
          <object name="Title" rect="top 0 -40 300 60"><TestLabel text="船\n长" color="#ff0000"/></object>
          <object name="Cells" rect="stretch 40 200 40 160">
            <object use="Cell.prefab" repeat="3" Count.text="7" Count.active="false"/>
          </object>
          <object name="Close"><TestSwitch click="TestPanel.ButtonClick(close); TestPanel.Plain; TestPanel.Buy(3)" changed="TestPanel.SetVolume"/></object>
        </object>
        """;

    [Fact]
    public void Fields_point_into_each_copy_of_the_template()
    {
        using var content = new ContentFolder(("Cell.prefab", Cell), ("Panel.prefab", Panel));
        var first = Templates.Create("Panel.prefab")!;
        var second = Templates.Create("Panel.prefab")!;

        var panel = second.GetComponent<TestPanel>()!;
        Assert.Same(second.Find("Title"), panel.mTitle!.Object);
        Assert.Equal("船\n长", panel.mTitle.Text);
        Assert.Equal(new Color(1, 0, 0), panel.mTitle.Color);
        // Repeat adds a running number from 0 to the name Cell, and the array keeps that order.
        Assert.Equal(["Cell0", "Cell1", "Cell2"], panel.mCells.Select(c => c.Object.Parent!.Name));
        Assert.All(panel.mCells, c => Assert.Equal(("7", false), (c.Text, c.Object.ActiveSelf)));
        Assert.Same(second.Find("Cells/Cell1/Count"), panel.mCells[1].Object);
        Assert.Equal((2.5f, "b"), (panel.Speed, panel.mNames[1]));
        // The overrides belong to the three cells in the panel, so a fresh copy of the cell itself
        // still says 0 and not 7.
        Assert.Equal("0", panel.mCellTemplate!.Instantiate().GetComponentInChildren<TestLabel>()!.Text);
        Assert.NotSame(first.GetComponent<TestPanel>()!.mTitle, panel.mTitle);
        Assert.Empty(content.Errors);
    }

    [Fact]
    public void A_button_reaches_the_component_above_it_with_its_constant()
    {
        using var content = new ContentFolder(("Cell.prefab", Cell), ("Panel.prefab", Panel));
        var other = Templates.Create("Panel.prefab")!;
        var panel = Templates.Create("Panel.prefab")!;
        var button = panel.GetComponentInChildren<TestSwitch>()!;

        // The call gets the button's own object as its starting point; from there it finds the
        // TestPanel above, which is why the other copy hears nothing.
        button.Click.Invoke(button.Object);
        button.Changed.Invoke(button.Object, 0.5f);

        Assert.Equal(["close", "plain", "buy 3", "volume 0.5"], panel.GetComponent<TestPanel>()!.Heard);
        Assert.Empty(other.GetComponent<TestPanel>()!.Heard);
    }

    /// <summary>
    /// The parent is 1080 by 1920. For center the left edge is 540 + 10 - 50 = 500 and the bottom
    /// 960 + 20 - 30 = 950. For stretch the four numbers are the gaps left, bottom, right and top,
    /// so the width is 1080 - 10 - 30 = 1040 and the height 1920 - 20 - 40 = 1860.
    /// </summary>
    [Theory]
    [InlineData("center 10 20 100 60", 500, 950, 100, 60)]
    [InlineData("top-right -10 -20 100 60", 970, 1840, 100, 60)]
    [InlineData("bottom-left 10 20 100 60", 10, 20, 100, 60)]
    [InlineData("stretch 10 20 30 40", 10, 20, 1040, 1860)]
    [InlineData("top-stretch 10 -20 30 60", 10, 1840, 1040, 60)]
    [InlineData("right-stretch -10 20 100 40", 970, 20, 100, 1860)]
    public void Rectangles_keep_their_distance_from_the_named_edge(string rect, float left, float bottom, float width, float height)
    {
        using var content = new ContentFolder(("Box.prefab", $"""<object rect="bottom-left 0 0 1080 1920"><object name="Inner" rect="{rect}"/></object>"""));
        var inner = Templates.Create("Box.prefab")!.Find("Inner")!;

        Assert.Equal(new Vector2(width, height), inner.Rect!.Size);
        var corner = inner.ToWorld(new(inner.Rect.LocalMin, 0));
        Assert.Equal((left, bottom), (corner.X, corner.Y));
    }

    /// <summary>A screen may carry several of a kind; where it uses another template, each changes its own.</summary>
    [Fact]
    public void Components_of_one_class_stay_apart()
    {
        // Labels are matched by their order within the class: the empty first one leaves a alone,
        // the second turns b into c, and the third finds no partner and is added as d.
        using var content = new ContentFolder(
            ("Two.prefab", """<object name="Two"><TestLabel text="a"/><TestLabel text="b"/></object>"""),
            ("User.prefab", """<object use="Two.prefab"><TestLabel/><TestLabel text="c"/><TestLabel text="d"/></object>"""));
        Assert.Equal(["a", "c", "d"], Templates.Create("User.prefab")!.Components.OfType<TestLabel>().Select(label => label.Text));
        Assert.Empty(content.Errors);
    }

    [Fact]
    public void A_broken_template_still_comes_and_says_what_is_missing()
    {
        Faults.Expect("Panel.prefab", "Nowhere.prefab");
        using var content = new ContentFolder(("Panel.prefab", """<object name="Panel" rect="stretch"><TestLabel txet="a"/><object use="Gone.prefab" name="Hole"/></object>"""));
        var panel = Templates.Create("Panel.prefab");

        Assert.NotNull(panel!.Find("Hole"));
        // The positions are line and column of the attribute name, counted from 1. A raw string
        // can't end in a quotation mark right before its closing marks, hence the extra space and
        // TrimEnd.
        Assert.Equal(["""Panel.prefab(1,48): TestLabel has no field "txet", did you mean "text"?""", """Panel.prefab(1,66): no template "Gone.prefab" """.TrimEnd()], content.Errors);
        // A missing part leaves a hole in an object that still comes, but a missing template at
        // the top gives null.
        Assert.Null(Templates.Create("Nowhere.prefab"));
    }
}
