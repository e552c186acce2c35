/*
 * Checks how shapes in the world meet, are searched for and receive taps. Circle and Box make
 * objects with one shape each, and an OverlapListener on them writes down what it hears. Meetings
 * and taps are told while the world runs, so those tests step it before they look; FindInCircle
 * and NearestPoint answer at once. The world is shared, so it is reset around each test, or shapes
 * left behind would be found by the next.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class OverlapTests : IDisposable
{
    public OverlapTests() => World.Reset();

    public void Dispose() => World.Reset();

    sealed class OverlapListener : Component, IOverlapHandler, IWorldTap
    {
        /// <summary>
        /// Holds the names of shapes met and the word tap in one list, in the order they came.
        /// </summary>
        public readonly List<string> Met = [];
        public void OnOverlapEnter(Shape own, Shape other) => Met.Add(other.Object.Name);
        public void OnWorldTap(PointerEvent e) => Met.Add("tap");
    }

    [Fact]
    public void A_meeting_is_told_once_until_they_part()
    {
        var hook = Circle("Hook", 0, 0.5f);
        var gold = Box("Gold", 2, new(1, 1));
        var listener = hook.AddComponent<OverlapListener>();
        World.Run(0.1);
        Assert.Empty(listener.Met);
        // The edge of the hook now reaches 1.1 + 0.5 = 1.6, past the left side of the gold at 1.5.
        // Before, it ended at 0.5.
        hook.Position = new(1.1f, 0, 0);
        World.Run(0.1);
        Assert.Equal(["Gold"], listener.Met);
        // Switching the gold off counts as parting, so its return is a new meeting though nothing
        // has moved.
        gold.SetActive(false);
        World.Run(0.1);
        gold.SetActive(true);
        World.Run(0.1);
        Assert.Equal(["Gold", "Gold"], listener.Met);
    }

    /// <summary>
    /// The circle reaches to 0.5. The side of an upright box at 1.55 begins at 0.55 and misses it.
    /// Turned by 45 degrees, the corner reaches 1.41 from the middle, to 0.14, and touches; from
    /// 1.95 it only comes to 0.54.
    /// </summary>
    [Theory]
    [InlineData(0, 1.55f, false)]
    [InlineData(45, 1.55f, true)] // the corner reaches further than the side
    [InlineData(45, 1.95f, false)]
    public void Boxes_turn_with_their_objects(float rotation, float x, bool touches)
    {
        Box("Reef", x, new(2, 2)).LocalRotation = rotation;
        var found = new List<Shape>();
        Overlaps.FindInCircle(Vector2.Zero, 0.5f, found);
        Assert.Equal(touches, found.Count == 1);
    }

    /// <summary>
    /// The box reaches 3 to the sides and 2 up, so (5, 5) leads to its corner (3, 2). Turned by 90
    /// degrees, the long half points up and (0, 5) leads to (0, 3). A point inside is its own
    /// answer.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0, 3, 0)]
    [InlineData(0, 5, 5, 3, 2)]
    [InlineData(90, 0, 5, 0, 3)]
    [InlineData(0, 1, 0.5f, 1, 0.5f)] // inside
    public void The_nearest_point_of_a_box_turns_with_it(float rotation, float x, float y, float nearestX, float nearestY)
    {
        var box = Box("Reef", 0, new(6, 4));
        box.LocalRotation = rotation;
        var nearest = box.GetComponent<BoxShape>()!.NearestPoint(new(x, y));
        Assert.True(Vector2.Distance(new(nearestX, nearestY), nearest) < 1e-4f, $"{nearest}");
    }

    [Fact]
    public void Screen_and_world_do_not_meet()
    {
        var panel = new SceneObject("Panel");
        panel.AddRect().Size = new(100, 100);
        Assert.True(panel.AddComponent<BoxShape>().Contains(new(49, 0))); // as large as its rectangle
        var reef = Box("Reef", 0, new(1, 1)).AddComponent<OverlapListener>();
        World.Run(0.1);
        // The panel lies over the same place as the reef, but an object with a rectangle belongs
        // to the screen.
        Assert.Empty(reef.Met);
        var found = new List<Shape>();
        Overlaps.FindInCircle(Vector2.Zero, 0.1f, found);
        Assert.Equal(["Reef"], found.Select(shape => shape.Object.Name));
    }

    [Fact]
    public void A_tap_goes_to_the_nearest_shape_that_listens()
    {
        // A place on the screen needs a camera to become one in the world.
        new SceneObject("Camera").AddComponent<Camera>();
        var far = Circle("Far", 0, 1).AddComponent<OverlapListener>();
        var near = Circle("Near", 0, 1).AddComponent<OverlapListener>();
        near.Object.Position = new(0, 0, -5);
        // Nearest of all, but without a listener, so it must not keep the tap from the one behind
        // it.
        Circle("Deaf", 0, 1).Position = new(0, 0, -9);
        Input.Push(new(InputKind.Down, 0, Screen.Size / 2));
        // Down and up come in two frames, and together they make the tap.
        World.Step();
        Input.Push(new(InputKind.Up, 0, Screen.Size / 2));
        World.Step();
        // Only taps are counted, for the circles lie on each other and the lists may hold names as
        // well.
        Assert.Equal((0, 1), (far.Met.Count(m => m == "tap"), near.Met.Count(m => m == "tap")));
    }

    static SceneObject Circle(string name, float x, float radius)
    {
        var made = new SceneObject(name) { Position = new(x, 0, 0) };
        made.AddComponent<CircleShape>().Radius = radius;
        return made;
    }

    static SceneObject Box(string name, float x, Vector2 size)
    {
        var made = new SceneObject(name) { Position = new(x, 0, 0) };
        made.AddComponent<BoxShape>().Size = size;
        return made;
    }
}
