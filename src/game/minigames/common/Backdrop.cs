using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>Grows a painted ground evenly until it covers its parent, so that taller screens show no gap.</summary>
public sealed class Backdrop : Component
{
    Vector2 covered;

    protected override void OnFrame(float time)
    {
        if (Object is not { Rect: { } rect, Parent.Rect: { } parent } || parent.Size == covered) return;
        covered = parent.Size;
        Object.LocalScale = new(MathF.Max(1, MathF.Max(covered.X / rect.Width, covered.Y / rect.Height)));
    }
}
