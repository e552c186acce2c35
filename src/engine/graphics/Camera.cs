using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Shows the world. <see cref="Size"/> is half the visible height in world units.</summary>
public sealed class Camera : Component
{
    /// <summary>The camera that draws: the last one that was switched on.</summary>
    public static Camera? Main { get; private set; }

    [Content] public float Size { get; set; } = 9;
    [Content] public Color Background { get; set; } = Color.FromBytes(47, 138, 160);

    public float HalfHeight => Size;
    public float HalfWidth => Size * Screen.Width / Screen.Height;

    protected internal override void OnEnable() => Main = this;

    protected internal override void OnDisable()
    {
        if (Main == this) Main = null;
    }

    public Vector2 WorldToScreen(Vector3 place)
    {
        var eye = Object.Position;
        return Screen.Size / 2 + new Vector2(place.X - eye.X, place.Y - eye.Y) * (Screen.Height / 2 / Size);
    }

    public Vector3 ScreenToWorld(Vector2 place, float z = 0)
    {
        var eye = Object.Position;
        var flat = (place - Screen.Size / 2) * (Size * 2 / Screen.Height);
        return new(eye.X + flat.X, eye.Y + flat.Y, z);
    }
}
