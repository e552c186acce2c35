namespace Dragonship.Framework;

/// <summary>
/// Finds the long-lived managers. They stand together in one template, the game's frame, which comes with the first question for any of
/// them. Without that template (tests of rules, tools) each is made on its own.
/// </summary>
public static class Managers
{
    const string Frame = "Common/Frame/Frame.prefab";

    static SceneObject? frame;
    static bool isMaking;

    public static T Get<T>(ref T? instance) where T : Component, new()
    {
        if (instance.IsAlive()) return instance;
        if (!isMaking && !frame.IsAlive() && Templates.Exists(Frame))
        {
            isMaking = true;
            frame = Templates.Create(Frame);
            isMaking = false;
            if (frame != null) Scenes.Keep(frame);
            if (instance.IsAlive()) return instance;
        }
        var top = new SceneObject(typeof(T).Name);
        Scenes.Keep(top);
        return instance = top.AddComponent<T>();
    }

    /// <summary>Called when a manager is created: it is the one from now on.</summary>
    public static void Register<T>(ref T? instance, T manager) where T : Component => instance = manager;
}
