/*
 * Builds a fresh world with one canvas for a test and collects the errors that are logged
 * meanwhile. Button builds on Picture and Picture on Box, so they share one way of placing and
 * fall back to the canvas when no parent is given. Creating and disposing both reset the global
 * world, so two of these cannot be in use at once.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

/// <summary>An empty screen with short ways to put things on it.</summary>
sealed class UiWorld : IDisposable
{
    public UiWorld()
    {
        World.Reset();
        Log.Written += Keep;
        Canvas = new SceneObject("Canvas");
        Canvas.AddComponent<Canvas>();
    }

    public SceneObject Canvas { get; }
    public Driver Driver { get; } = new();
    public List<string> Errors { get; } = [];

    /// <summary>An object whose lower left corner lies so far from its parent's.</summary>
    public SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name, parent ?? Canvas);
        var rect = box.AddRect();
        // With anchors and pivot at zero, (100, 100, 400, 500) covers 100 to 500 across and 100 to
        // 600 up.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.Zero;
        rect.AnchoredPosition = new(x, y);
        rect.SizeDelta = new(width, height);
        return box;
    }

    public SceneObject Picture(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = Box(name, x, y, width, height, parent);
        box.AddComponent<Image>();
        return box;
    }

    public Button Button(string name, float x, float y, float width, float height, SceneObject? parent = null, Action? clicked = null)
    {
        var button = Picture(name, x, y, width, height, parent).AddComponent<Button>();
        button.Clicked += clicked;
        return button;
    }

    public void Dispose()
    {
        // Unsubscribed first, so errors logged during the reset are not kept.
        Log.Written -= Keep;
        World.Reset();
    }

    void Keep(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Errors.Add(text);
    }
}
