/*
 * Checks who receives a touch: which object lies on top, which listener above it hears the event,
 * and when a tap is held back. Tests put buttons, masks and shapes in a UiWorld, touch them
 * through ui.Driver or by pushing raw events and stepping the world, and compare the names
 * gathered in heard. Floater and Listener at the end are small components that pass world taps,
 * clicks and drags on to the test.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class PointerTests : IDisposable
{
    readonly UiWorld ui = new();
    readonly List<string> heard = [];

    public void Dispose() => ui.Dispose();

    [Fact]
    public void A_tap_goes_to_the_topmost_thing_even_if_that_is_invisible()
    {
        ui.Button("Below", 0, 0, 200, 200, clicked: () => heard.Add("below"));
        // Covers only the left half of the button, so 50 meets the cover and 150 the button.
        var cover = ui.Picture("Cover", 0, 0, 100, 200);
        cover.GetComponent<Image>()!.Color = Color.Clear;

        ui.Driver.Tap(new Vector2(50, 100));
        Assert.Empty(heard);
        ui.Driver.Tap(new Vector2(150, 100));
        Assert.Equal(["below"], heard);

        // Only this switch, not the colour, lets touches fall through.
        cover.GetComponent<Image>()!.RaycastTarget = false;
        ui.Driver.Tap(new Vector2(50, 100));
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void A_later_canvas_of_higher_order_takes_the_tap_first()
    {
        ui.Button("Scene", 0, 0, 200, 200, clicked: () => heard.Add("scene"));
        var tips = new SceneObject("Tips");
        tips.AddComponent<Canvas>().Order = 5;
        var tip = ui.Button("Tip", 0, 0, 100, 100, tips, () => heard.Add("tip"));
        var other = new SceneObject("Other");
        other.AddComponent<Canvas>();
        // Other comes after Tips but has no order of its own, so Tip wins at (50, 50). Where Tip
        // ends, Late lies over Scene because its canvas came later.
        ui.Button("Late", 0, 0, 200, 100, other, () => heard.Add("late"));

        ui.Driver.Tap(new Vector2(50, 50)).Tap(new Vector2(150, 50)).Tap(new Vector2(150, 150));
        Assert.Equal(["tip", "late", "scene"], heard);
    }

    [Fact]
    public void An_event_climbs_to_the_nearest_listener_and_every_component_there_hears_it()
    {
        var outer = ui.Picture("Outer", 0, 0, 300, 300);
        outer.AddComponent<Listener>().Heard = e => heard.Add("outer");
        var inner = ui.Picture("Inner", 0, 0, 200, 200, outer);
        var first = inner.AddComponent<Listener>();
        first.Heard = e =>
        {
            heard.Add("first");
            inner.Destroy();
        };
        inner.AddComponent<Listener>().Heard = e => heard.Add("second");
        // Has no listener and lies under the finger, so the event starts here and has to climb to
        // Inner.
        ui.Picture("Label", 0, 0, 100, 100, inner);

        ui.Driver.Tap(new Vector2(50, 50));
        // The first one destroyed the object, so the second, though it was to hear it, is gone.
        Assert.Equal(["first"], heard);
        ui.Driver.Wait(0.6f); // right after a tap its place belongs to what took it
        ui.Driver.Tap(new Vector2(50, 50));
        Assert.Equal(["first", "outer"], heard);
        Assert.Empty(ui.Errors);
    }

    [Fact]
    public void A_drag_keeps_its_pointer_and_cancels_the_tap_on_what_lay_under_it()
    {
        var list = ui.Picture("List", 0, 0, 300, 300);
        var drag = list.AddComponent<Listener>();
        ui.Button("Row", 0, 0, 300, 100, list, () => heard.Add("tap"));

        // A move of 10 is still a tap and begins no drag, which is why Begun is 1 after both
        // moves.
        ui.Driver.Drag(new Vector2(50, 50), new Vector2(50, 60));
        Assert.Equal(["tap"], heard);
        // The row does not listen to drags, so this one climbs to the list, which keeps it even
        // far outside its own rectangle.
        ui.Driver.Drag(new Vector2(50, 50), new Vector2(900, 1500));
        Assert.Equal(["tap"], heard);
        Assert.Equal(1, drag.Begun);
        Assert.Equal(1, drag.Ended);
        Assert.Equal(new Vector2(900, 1500), drag.Last);
    }

    [Fact]
    public void A_mask_that_comes_between_press_and_release_keeps_the_tap_away()
    {
        ui.Button("Buy", 0, 0, 100, 100, clicked: () => heard.Add("buy"));
        Input.Push(new(InputKind.Down, 0, new(50, 50)));
        World.Step();
        // Arrives while the finger is down. The release now meets the mask and not the button that
        // was pressed, so no click may come.
        ui.Picture("Mask", 0, 0, 1080, 1920);
        Input.Push(new(InputKind.Up, 0, new(50, 50)));
        World.Step();
        Assert.Empty(heard);
    }

    [Fact]
    public void Two_fingers_press_two_buttons_at_once()
    {
        ui.Button("Left", 0, 0, 100, 100, clicked: () => heard.Add("left"));
        ui.Button("Right", 200, 0, 100, 100, clicked: () => heard.Add("right"));
        Input.Push(new(InputKind.Down, 1, new(50, 50)));
        Input.Push(new(InputKind.Down, 2, new(250, 50)));
        World.Step();
        Assert.Equal(2, Pointers.Count);
        // The fingers are lifted in the other order, and the clicks must follow the releases, not
        // the presses.
        Input.Push(new(InputKind.Up, 2, new(250, 50)));
        Input.Push(new(InputKind.Up, 1, new(50, 50)));
        World.Step();
        Assert.Equal(["right", "left"], heard);
        Assert.False(Pointers.IsHeld);
    }

    [Fact]
    public void A_button_out_of_use_stays_silent_but_still_covers_what_is_behind()
    {
        ui.Button("Behind", 0, 0, 100, 100, clicked: () => heard.Add("behind"));
        var button = ui.Button("Front", 0, 0, 100, 100, clicked: () => heard.Add("front"));
        // Two ways to put the button out of use are tried in turn, its own switch and a group on
        // the canvas above it. In both cases Behind must stay silent too.
        button.Interactable = false;
        ui.Driver.Tap(new Vector2(50, 50));
        button.Interactable = true;
        var group = ui.Canvas.AddComponent<CanvasGroup>();
        group.Interactable = false;
        ui.Driver.Tap(new Vector2(50, 50));
        Assert.Empty(heard);
        group.Interactable = true;
        ui.Driver.Tap(new Vector2(50, 50));
        Assert.Equal(["front"], heard);
    }

    /// <summary>
    /// The target spans 100 to 200 both ways, so (105, 105) is still inside. The point (50, 150)
    /// lies on Other, which the mask shuts off.
    /// </summary>
    [Theory]
    [InlineData(150, 150, "target")]
    [InlineData(105, 105, "target")] // the very corner
    [InlineData(50, 150, "")]
    public void A_hole_mask_lets_touches_through_inside_its_target_only(float x, float y, string expected)
    {
        var target = ui.Button("Target", 100, 100, 100, 100, clicked: () => heard.Add("target"));
        ui.Button("Other", 0, 100, 100, 100, clicked: () => heard.Add("other"));
        var mask = ui.Box("Mask", 0, 0, 1080, 1920).AddComponent<HoleMask>();
        (mask.Target, mask.Hole) = (target.Object, target.Object);
        ui.Driver.Tap(new Vector2(x, y));
        Assert.Equal(expected, string.Join(' ', heard));

        // Without a target nothing passes, although Hole still names the same place.
        mask.Target = null;
        heard.Clear();
        ui.Driver.Tap(new Vector2(x, y));
        Assert.Empty(heard);
    }

    [Fact]
    public void User_interface_in_the_world_is_touched_where_the_camera_shows_it()
    {
        // A size of 9.6 is half the height of the view, so 1920 pixels show 19.2 units, 100 pixels
        // to the unit.
        new SceneObject("Camera") { LocalPosition = new(10, 0, 0) }.AddComponent<Camera>().Size = 9.6f;
        var marker = new SceneObject("Marker");
        marker.AddComponent<Canvas>().IsInWorld = true;
        (marker.LocalScale, marker.LocalPosition, marker.Rect!.SizeDelta) = (new(0.01f), new(11, 1, 0), Vector2.Zero);
        ui.Button("Bubble", -50, -50, 100, 100, marker, () => heard.Add("bubble"));

        ui.Driver.Tap(new Vector2(540 + 100, 960 + 100));
        ui.Driver.Tap(new Vector2(540, 960));
        Assert.Equal(["bubble"], heard);
    }

    [Fact]
    public void A_tap_reaches_the_nearest_shape_of_the_world_unless_user_interface_covers_it()
    {
        new SceneObject("Camera").AddComponent<Camera>().Size = 9.6f;
        Floater(5, "far");
        var near = Floater(1, "near");
        World.Step();

        // The circles have a radius of 100 pixels around (540, 960), so the second tap, 160 to the
        // right, hits neither of them.
        ui.Driver.Tap(new Vector2(540, 960)).Tap(new Vector2(700, 960));
        Assert.Equal(["near"], heard);
        Assert.False(Pointers.IsOverUi());

        ui.Picture("Mask", 0, 0, 1080, 1920);
        ui.Driver.Tap(new Vector2(540, 960));
        Assert.Single(heard);
        // Lets this one hear taps even under the mask that has just kept one from it.
        near.TapsThroughUi = true;
        ui.Driver.Tap(new Vector2(540, 960));
        Assert.Equal(["near", "near"], heard);

        Floater Floater(float z, string name)
        {
            var thing = new SceneObject(name) { LocalPosition = new(0, 0, z) };
            thing.AddComponent<CircleShape>().Radius = 1;
            var floater = thing.AddComponent<Floater>();
            floater.Heard = () => heard.Add(name);
            return floater;
        }
    }

    /// <summary>What lies below takes over when the first tap has put the cover away.</summary>
    [Theory]
    [InlineData(0.1f, 0, 0)]
    [InlineData(0.4f, 10, 0)]
    [InlineData(0.6f, 0, 1)]
    [InlineData(0.1f, 40, 1)]
    public void The_second_half_of_a_double_tap_is_not_for_what_the_first_one_uncovered(float pause, float away, int taken)
    {
        ui.Button("Buy", 0, 0, 200, 100, clicked: () => heard.Add("buy"));
        // Declared before the button because its own click handler has to name it.
        SceneObject? cover = null;
        cover = ui.Button("Close", 0, 0, 200, 100, clicked: () => cover!.Destroy()).Object;
        // The first tap removes Close, the second may reach Buy. By the rows, a pause of 0.4 and a
        // shift of 10 still count as the same double tap, while a pause of 0.6 or a shift of 40
        // makes a new one.
        ui.Driver.Tap(new Vector2(50, 50)).Wait(pause).Tap(new Vector2(50 + away, 50));
        Assert.Equal(taken, heard.Count);
    }

    [Fact]
    public void What_has_just_come_can_be_scrolled_but_not_tapped_while_all_else_takes_every_tap()
    {
        new SceneObject("Camera").AddComponent<Camera>().Size = 9.6f;
        var floater = new SceneObject("Floater");
        floater.AddComponent<CircleShape>().Radius = 1;
        floater.AddComponent<Floater>().Heard = () => heard.Add("floater");
        ui.Button("Upgrade", 0, 0, 100, 100, clicked: () => heard.Add("upgrade"));
        var panel = ui.Picture("Panel", 200, 0, 300, 300);
        var list = panel.AddComponent<Listener>();
        var offer = ui.Button("Offer", 200, 0, 300, 300, panel, () => heard.Add("offer"));
        // The button was placed at 200 within a panel that itself starts at 200; this moves it
        // back so that it covers the panel exactly.
        offer.Object.Rect!.AnchoredPosition = default;
        // Marks the panel as just arrived. Until that has worn off, taps on what it holds are
        // dropped, but drags still climb to its listener.
        Pointers.HasCome(panel);

        ui.Driver.Tap(new Vector2(300, 50)).Drag(new Vector2(300, 50), new Vector2(300, 200));
        Assert.Equal((0, 1), (heard.Count, list.Ended));
        // Quick taps on one spot must all count here, since none of them uncovers anything: 3 for
        // the button and 3 + 3 for the floater.
        for (var i = 0; i < 3; i++) ui.Driver.Tap(new Vector2(50, 50)).Tap(new Vector2(540, 960));
        for (var i = 0; i < 3; i++) ui.Driver.Tap(new Vector2(540, 960));
        Assert.Equal((3, 6), (heard.Count(what => what == "upgrade"), heard.Count(what => what == "floater")));
        // The same offer that stayed silent above is heard now, so the hold on a new panel does
        // not last.
        ui.Driver.Tap("Offer");
        Assert.Equal("offer", heard[^1]);
    }

    sealed class Floater : Component, IWorldTap
    {
        public Action? Heard;
        public bool TapsThroughUi { get; set; }
        public void OnWorldTap(PointerEvent e) => Heard?.Invoke();
    }

    /// <summary>
    /// Hears clicks and drags alike. With Heard left null it swallows clicks and only counts drags,
    /// and Last keeps the place of the latest move.
    /// </summary>
    sealed class Listener : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag
    {
        public Action<PointerEvent>? Heard;
        public int Begun, Ended;
        public Vector2 Last;

        public void OnPointerClick(PointerEvent e) => Heard?.Invoke(e);
        public void OnBeginDrag(PointerEvent e) => Begun++;
        public void OnDrag(PointerEvent e) => Last = e.Place;
        public void OnEndDrag(PointerEvent e) => Ended++;
    }
}
