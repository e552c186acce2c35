using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Holds a part of the user interface: over the whole screen, keeping up with its shape, or in the world at its object's z. There, give
/// the object a scale of 0.01, so that 100 units of the interface are one of the world.
/// </summary>
public sealed class Canvas : Component, ICanvas
{
    static readonly List<Canvas> running = [];

    static Canvas()
    {
        World.OnReset(running.Clear);
        Screen.Resized += static () =>
        {
            foreach (var canvas in running) canvas.FitScreen();
        };
    }

    /// <summary>The canvases that show now, in the order in which they came.</summary>
    public static IReadOnlyList<Canvas> Running => running;

    /// <summary>Larger is nearer; canvases of the same order follow the tree.</summary>
    [Content] public int Order { get; set; }

    [Content] public bool IsInWorld { get; set; }

    public void Paint(Painter painter, float alpha = 1) => new CanvasPainting(painter).Paint(Object, alpha);

    /// <summary>The canvas that holds an object, or null.</summary>
    public static Canvas? Of(SceneObject target)
    {
        Canvas? found = null;
        for (var at = target; at != null; at = at.Parent) found = at.GetComponent<Canvas>() ?? found;
        return found;
    }

    /// <summary>A place on the screen in the units in which this canvas stands.</summary>
    public Vector2 FromScreen(Vector2 place)
    {
        if (!IsInWorld || Camera.Main is not { } camera) return place;
        var world = camera.ScreenToWorld(place);
        return new(world.X, world.Y);
    }

    public Vector2 ToScreen(Vector2 place) => IsInWorld && Camera.Main is { } camera ? camera.WorldToScreen(new(place, 0)) : place;

    /// <summary>Whether a place on the screen lies in the rectangle of an object, on whichever canvas that is.</summary>
    public static bool Contains(SceneObject target, Vector2 screenPlace) =>
        target.Rect is { } rect && rect.Contains(Of(target)?.FromScreen(screenPlace) ?? screenPlace);

    protected internal override void OnCreate()
    {
        Object.AddRect();
        FitScreen();
    }

    protected internal override void OnEnable()
    {
        running.Add(this);
        FitScreen();
    }

    protected internal override void OnDisable() => running.Remove(this);

    void FitScreen()
    {
        if (IsInWorld || Object.Parent?.Rect != null || Object.Rect is not { } rect) return;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.Zero;
        rect.AnchoredPosition = Vector2.Zero;
        rect.SizeDelta = Screen.Size;
    }
}
