using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Taps on the shapes of the world.</summary>
static class WorldTaps
{
    /// <summary>The object that takes a tap here: the one of the nearest shape that listens, unless user interface lies over it.</summary>
    public static SceneObject? Find(Vector2 place)
    {
        if (Camera.Main is not { } camera) return null;
        var world = camera.ScreenToWorld(place);
        for (var at = Overlaps.Topmost<IWorldTap>(new(world.X, world.Y))?.Object; at != null; at = at.Parent)
            if (at.GetComponent<IWorldTap>() is { } listener) return listener.TapsThroughUi || HitTest.Topmost(place) == null ? at : null;
        return null;
    }

    public static void Tap(SceneObject target, PointerEvent e)
    {
        for (var i = 0; i < target.Components.Count; i++)
        {
            if (target.Components[i] is not IWorldTap listener || !target.Components[i].IsRunning) continue;
            try
            {
                listener.OnWorldTap(e);
            }
            catch (Exception error)
            {
                Log.Error($"{target.Components[i]}: the answer to a tap failed", error);
            }
        }
    }
}
