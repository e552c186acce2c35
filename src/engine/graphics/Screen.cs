using System.Numerics;

namespace Dragonship.Engine;

/// <summary>The screen in the units of the user interface: always 1080 wide, 1920 to 2400 high, origin in the lower left corner.</summary>
public static class Screen
{
    public const float Width = 1080;
    public const float LeastHeight = 1920;
    public const float MostHeight = 2400;

    public static float Height { get; private set; } = LeastHeight;
    public static Vector2 Size => new(Width, Height);

    /// <summary>Raised after the window changed its shape.</summary>
    public static event Action? Resized;

    /// <summary>Called by the host; shapes beyond the limits are letterboxed.</summary>
    public static void SetHeight(float height)
    {
        height = Math.Clamp(height, LeastHeight, MostHeight);
        if (height == Height) return;
        Height = height;
        Resized?.Invoke();
    }
}
