/*
 * Tests a ScrollView whose box of 400 by 500 holds ten rows in a column 1000 high. The constructor
 * builds the same scene for each test; fingers come from the Driver, wheel turns from Input, and
 * the results show in the view's Position, the content's place and the name in tapped. Position.Y
 * runs from 1 at the top to 0 at the bottom, over 1000 - 500 = 500 units.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class ScrollViewTests : IDisposable
{
    readonly UiWorld ui = new();
    readonly ScrollView view;
    readonly SceneObject content;
    string tapped = "";

    public ScrollViewTests()
    {
        var box = ui.Box("View", 100, 100, 400, 500);
        content = ui.Box("Content", 0, 0, 400, 1000, box);
        // Hung by its upper left corner, the content starts with Row0 at the top of the view and
        // Row9 far below.
        content.Rect!.AnchorMin = content.Rect.AnchorMax = content.Rect.Pivot = new(0, 1);
        for (var i = 0; i < 10; i++)
        {
            var name = $"Row{i}";
            ui.Button(name, 0, 900 - i * 100, 400, 90, content, () => tapped = name);
        }
        view = box.AddComponent<ScrollView>();
    }

    public void Dispose() => ui.Dispose();

    [Fact]
    public void A_finger_moves_the_content_without_tapping_and_it_glides_on_to_a_halt()
    {
        var changes = 0;
        view.Changed += _ => changes++;
        ui.Driver.Drag(new Vector2(300, 200), new Vector2(300, 400));
        var released = content.LocalPosition.Y;
        Assert.Equal("", tapped);
        ui.Driver.Wait(3);
        Assert.True(content.LocalPosition.Y > released + 50);
        Assert.InRange(view.Position.Y, 0, 0.5f);
        Assert.True(changes > 10);
        changes = 0;
        ui.Driver.Wait(1);
        Assert.Equal(0, changes);
    }

    [Fact]
    public void Pulled_beyond_its_end_it_resists_and_comes_back()
    {
        // Without resistance this pull of 300 would give 1 + 300 / 500 = 1.6.
        ui.Driver.Drag(new Vector2(300, 500), new Vector2(300, 200));
        Assert.InRange(view.Position.Y, 1.02f, 1.5f);
        ui.Driver.Wait(1);
        Assert.Equal(1, view.Position.Y);
    }

    [Fact]
    public void Rows_outside_the_view_are_neither_painted_nor_touched()
    {
        // The view covers 100 to 600 in height and shows Row0 to Row4; Row5 would lie at 0 to 90,
        // under this tap.
        ui.Driver.Tap(new Vector2(300, 50));
        Assert.Equal("", tapped);
        var painter = new RecordingPainter();
        ui.Canvas.GetComponent<Canvas>()!.Paint(painter);
        Assert.Equal(5, painter.Quads);

        view.Position = new(0, 0);
        ui.Driver.Tap(new Vector2(300, 150));
        Assert.Equal("Row9", tapped);
    }

    [Fact]
    public void A_sideways_list_inside_leaves_the_other_way_to_the_one_around_it()
    {
        var row = content.Find("Row2")!;
        ui.Box("Cells", 0, 0, 1000, 90, row);
        var inner = row.AddComponent<ScrollView>();
        (inner.Horizontal, inner.Vertical) = (true, false);
        ui.Driver.Drag(new Vector2(300, 340), new Vector2(150, 350));
        Assert.True(inner.Position.X > 0.1f);
        Assert.Equal(1, view.Position.Y);
        var before = inner.Position;
        // Ends the glide, so that only the second drag could still move the inner list.
        inner.Stop();
        ui.Driver.Drag(new Vector2(300, 340), new Vector2(310, 500));
        Assert.Equal(before, inner.Position);
        Assert.True(view.Position.Y < 0.9f);
    }

    [Fact]
    public void The_wheel_scrolls_and_stops_at_the_end()
    {
        Input.Push(new(InputKind.Wheel, 0, new(300, 300), -1));
        World.Step();
        Assert.InRange(view.Position.Y, 0.5f, 0.9f);
        Input.Push(new(InputKind.Wheel, 0, new(300, 300), -100));
        World.Step();
        Assert.Equal(0, view.Position.Y);
        view.Reveal(content.Find("Row0")!);
        // Row0 ends at 990 of 1000, so its upper edge meets the view's at (990 - 500) / 500 =
        // 0.98.
        Assert.InRange(view.Position.Y, 0.97f, 1);
    }
}
