using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Questions about the shapes that are switched on at this very moment.</summary>
public static class Overlaps
{
    /// <summary>Adds all shapes that a circle of the world touches.</summary>
    public static void FindInCircle(Vector2 center, float radius, List<Shape> found) { }

    /// <summary>The same among the shapes of the user interface.</summary>
    public static void FindInUiCircle(Vector2 center, float radius, List<Shape> found) { }

    /// <summary>The nearest shape of the world (by z) under a place: what a touch there means.</summary>
    public static Shape? Topmost(Vector2 place) => null;
}
