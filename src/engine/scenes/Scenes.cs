namespace Dragonship.Engine;

/// <summary>Exchanges the current scene for another one.</summary>
public static class Scenes
{
    static readonly HashSet<SceneObject> kept = [];
    static readonly Queue<SceneLoad> open = [];

    static Scenes()
    {
        World.AddSystem(70, "scenes", _ => Advance());
        World.OnReset(() =>
        {
            kept.Clear();
            open.Clear();
            Current = "";
        });
    }

    /// <summary>The name of the scene that runs now; empty before the first.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Whether another scene is on its way.</summary>
    public static bool IsLoading => open.Count > 0;

    /// <summary>
    /// Loads "Scene/NAME.scene" in the next frames, never within this call, and replaces everything that is not kept. A missing scene is
    /// logged, and all stays as it is. Several loads follow one another.
    /// </summary>
    public static SceneLoad LoadAsync(string name, Action? whenDone = null)
    {
        var load = new SceneLoad(name, whenDone);
        open.Enqueue(load);
        return load;
    }

    /// <summary>Lets an object without a parent outlive changes of the scene.</summary>
    public static void Keep(SceneObject top)
    {
        if (top.Parent != null) top.SetParent(null);
        kept.Add(top);
    }

    /// <summary>The first object of this name anywhere in the world.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in World.Roots)
        {
            if (root.IsDestroyed) continue;
            if (root.Name == name) return root;
            if (root.FindDeep(name) is { } found) return found;
        }
        return null;
    }

    // One frame reads the scene's file, the next one exchanges the objects.
    static void Advance()
    {
        if (!open.TryPeek(out var load)) return;
        if (load.Progress == 0)
        {
            load.Prototype = Templates.Load($"Scene/{load.Name}.scene", "Scenes");
            load.Progress = 0.5f;
            return;
        }
        open.Dequeue();
        load.HasFailed = load.Prototype == null;
        if (load.Prototype != null)
        {
            kept.RemoveWhere(static o => o.IsDestroyed);
            foreach (var root in World.Roots.ToArray())
                if (!kept.Contains(root)) root.Destroy();
            Current = load.Name;
            load.Prototype.Instantiate();
        }
        load.Progress = 1;
        load.IsDone = true;
        try
        {
            if (!load.HasFailed) load.WhenDone?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error($"What follows the scene {load.Name} failed", e);
        }
    }
}
