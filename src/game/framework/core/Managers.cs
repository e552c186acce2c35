namespace Dragonship.Framework;

/// <summary>
/// The long-lived managers. The start scene holds them; where none stands (a test, a tool, a scene started on its own), the first use
/// makes one.
/// </summary>
static class Managers
{
    public static T Get<T>(ref T? instance) where T : Component, new()
    {
        if (instance.IsAlive()) return instance;
        instance = new SceneObject(typeof(T).Name).AddComponent<T>();
        return instance;
    }

    /// <summary>Called when a manager is created: it is the one from now on and outlives the scenes.</summary>
    public static void Register<T>(ref T? instance, T manager) where T : Component
    {
        instance = manager;
        var top = manager.Object;
        while (top.Parent != null) top = top.Parent;
        Scenes.Keep(top);
    }
}
