namespace Dragonship.Engine;

/// <summary>Exchanges the current scene for another one.</summary>
public static class Scenes
{
    /// <summary>The name of the scene that runs now; empty before the first.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>
    /// Loads "Scene/NAME.scene" in one of the next frames, never within this call, and replaces everything that is not kept.
    /// A missing scene is logged, and all stays as it is.
    /// </summary>
    public static SceneLoad LoadAsync(string name, Action? whenDone = null) => throw new NotImplementedException();

    /// <summary>Lets an object outlive changes of the scene.</summary>
    public static void Keep(SceneObject top) => throw new NotImplementedException();

    /// <summary>The first object of this name anywhere in the world.</summary>
    public static SceneObject? Find(string name) => throw new NotImplementedException();
}
