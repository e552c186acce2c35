namespace Dragonship.Engine;

/// <summary>Finds the object of the world that takes a tap.</summary>
static class WorldTaps
{
    public static SceneObject? Find(System.Numerics.Vector2 place) => null;

    public static void Tap(SceneObject target, PointerEvent e)
    {
        for (var i = 0; i < target.Components.Count; i++)
            if (target.Components[i] is IWorldTap { } listener && target.Components[i].IsRunning) listener.OnWorldTap(e);
    }
}
