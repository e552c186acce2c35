/*
 * Tests single widgets on a bare canvas: joystick, radar chart, animated piece, gliding number and
 * long-press button. Joystick input goes through Send, which steps the world after each event, and
 * the button is held by the driver. The other tests set values directly and let the world run
 * where the result needs time.
 */
using System.Numerics;

namespace Dragonship.Tests;

public sealed class WidgetTests : IDisposable
{
    readonly UiWorld world = new();

    public void Dispose()
    {
        world.Dispose();
        Assets.Folders = [];
    }

    [Fact]
    public void The_joystick_follows_its_first_finger_within_its_radius()
    {
        Assets.Folders = GameTables.BuiltContent;
        var top = Templates.Create("Common/Frame/Joystick.prefab", world.Canvas)!;
        var stick = top.GetComponent<JoystickController>()!;
        // Remembered before any touch, since the background jumps to the finger and has to be back
        // here after the release.
        var rest = stick.backGround.Position;

        Send(InputKind.Down, 1, 300, 500);
        // The second finger comes down and moves while the first one holds the stick; the next
        // check shows that it changes nothing.
        Send(InputKind.Down, 2, 900, 500);
        Send(InputKind.Move, 2, 900, 900);
        Assert.Equal((true, Vector2.Zero, new Vector3(300, 500, 0)), (stick.IsDraging, stick.Value, stick.backGround.Position));
        Send(InputKind.Move, 1, 330, 540);
        // A move by (30, 40) gives (0.3, 0.4), so the stick has a radius of 100.
        Assert.Equal(new(0.3f, 0.4f), stick.Value);
        Send(InputKind.Move, 1, 300, 900);
        // 400 units up are cut down to length 1, and the arrow shows the direction as an angle, 90
        // degrees for straight up.
        Assert.Equal((Vector2.UnitY, 90f, true), (stick.Value, top.FindDeep("Arrow")!.LocalRotation, top.FindDeep("Arrow")!.ActiveSelf));
        Send(InputKind.Up, 1, 300, 900);
        Assert.Equal((false, Vector2.Zero, rest, false), (stick.IsDraging, stick.Value, stick.backGround.Position, top.FindDeep("Arrow")!.ActiveSelf));
    }

    [Fact]
    public void A_joystick_that_stays_is_taken_by_its_knob_and_tells_what_happens()
    {
        Assets.Folders = GameTables.BuiltContent;
        var stick = Templates.Create("Common/Frame/Joystick.prefab", world.Canvas)!.GetComponent<JoystickController>()!;
        (stick.DynamicJoystick, stick.activatedAxis) = (false, JoystickController.Direction.Horizontal);
        var heard = new List<string>();
        stick.OnPointerDown += value => heard.Add($"down {value.X}");
        stick.OnPointDrag += value => heard.Add($"drag {value.X} {value.Y}");
        stick.OnPointerUp += value => heard.Add($"up {value.X}");

        var knob = stick.GetHandle().Position;
        // This press is away from the knob and is not heard, so the second finger can take the
        // stick.
        Send(InputKind.Down, 1, 900, 900);
        Send(InputKind.Down, 2, knob.X, knob.Y);
        Send(InputKind.Move, 2, knob.X + 60, knob.Y + 80);
        Send(InputKind.Up, 2, knob.X + 60, knob.Y + 80);
        // The move by (60, 80) would be (0.6, 0.8), but the horizontal axis drops the second part.
        // On release the last value is told, not zero.
        Assert.Equal(["down 0", "drag 0.6 0", "up 0.6"], heard);
    }

    [Fact]
    public void The_radar_chart_puts_its_corners_where_the_values_say()
    {
        var chart = world.Box("Chart", 0, 0, 10, 10).AddComponent<RadarChart>();
        chart.m_SideCount = 6;
        chart.Rect.Pivot = new(0.5f);
        World.Step();
        // Corners lie 60 degrees apart and a full ratio reaches 100 units: 0.4 at 60 degrees gives
        // (20, 34.64). The fifth ratio, 0, is expected at full length, (-50, -86.6), and the
        // seventh is one more than there are sides and has no corner.
        chart.SetRatioList([0.5f, 0.4f, 0.3f, 0.5f, 0, 1, 7]);
        Vector2[] expected = [new(50, 0), new(20, 34.64f), new(-15, 25.98f), new(-50, 0), new(-50, -86.6f), new(50, -86.6f)];
        for (var i = 0; i < 6; i++) Assert.True(Vector2.Distance(expected[i], chart.Corner(i)) < 0.01f, $"{i}: {chart.Corner(i)}");
    }

    [Fact]
    public void A_piece_has_the_number_of_its_template_until_it_is_given_another()
    {
        using var content = new ContentFolder(("Piece.prefab", """<object><UIAnimCtrl UIIndex="3"/></object>"""));
        UIAnimCtrl Make() => Templates.Create("Piece.prefab")!.GetComponent<UIAnimCtrl>()!;
        var first = Make();
        first.Init(7);
        // The second piece is made after the first got its 7, so a number written back into the
        // shared template would show here.
        Assert.Equal((7, 3), (first.UIIndex, Make().UIIndex));
    }

    [Fact]
    public void A_number_glides_to_its_new_value()
    {
        var number = world.Box("Number", 0, 0, 100, 40).AddComponent<Text>().Object.AddComponent<NumberComponent>();
        number.ForceSetNumber(10);
        number.mNumber = 1010;
        World.Run(0.5);
        // Half a second after the change from 10 to 1010 the text must be on its way, neither at
        // the start nor at the end.
        Assert.InRange(int.Parse(number.GetComponent<Text>()!.Value), 100, 900);
        World.Run(6);
        Assert.Equal("1010", number.GetComponent<Text>()!.Value);
    }

    [Theory]
    [InlineData(0.2f, "click")]
    [InlineData(0.8f, "long up")]
    public void A_long_press_is_no_tap(float seconds, string expected)
    {
        var place = world.Picture("Button", 100, 100, 200, 100);
        place.AddComponent<PressLog>();
        var button = place.AddComponent<ButtonLongPress>();
        // With this limit a hold of 0.2 seconds is a click. One of 0.8 gives "long" and then "up"
        // on release, but no click.
        button.holdTime = 0.5f;
        button.onClick = Bind("click");
        button.onLongPress = Bind("long");
        button.onUpPress = Bind("up");
        world.Driver.Hold("Button", seconds);
        Assert.Equal(expected, place.GetComponent<PressLog>()!.Heard.Trim());

        // Builds the kind of call list that the button's events take: one call of PressLog.Hear
        // with the given word, found by reflection.
        static BoundCalls Bind(string word) => new([new(typeof(PressLog), typeof(PressLog).GetMethod(nameof(PressLog.Hear))!, word)]);
    }

    static void Send(InputKind kind, int finger, float x, float y)
    {
        // The step after each event lets the widgets handle it before the next one arrives.
        Input.Push(new(kind, finger, new(x, y)));
        World.Step();
    }

    internal sealed class PressLog : Component
    {
        public string Heard = "";
        /// <summary>
        /// Keeps the order of the calls; the blank after the last word is why the test trims.
        /// </summary>
        [ButtonCall] public void Hear(string word) => Heard += word + " ";
    }
}
