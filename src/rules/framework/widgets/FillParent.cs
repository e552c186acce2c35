namespace Dragonship.Framework;

/// <summary>Scales a picture of fixed size up until it covers the rectangle above it: grounds on screens taller than they were drawn for.</summary>
public sealed class FillParent : Component
{
    protected override void OnEnable()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Screen.Resized -= Fit;

    void Fit()
    {
        var room = Object.Parent!.Rect!.Size / Object.Rect!.Size;
        Object.LocalScale = new(Math.Max(room.X, room.Y));
    }
}
