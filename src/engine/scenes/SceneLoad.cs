namespace Dragonship.Engine;

/// <summary>A scene on its way in; routines can wait for it.</summary>
public sealed class SceneLoad : IWait
{
    internal readonly string Name;
    internal readonly Action? WhenDone;
    internal SceneObject? Prototype;

    internal SceneLoad(string name, Action? whenDone) => (Name, WhenDone) = (name, whenDone);

    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }
    public bool IsDone { get; internal set; }

    /// <summary>Whether the scene was missing, so that the old one stayed; the callback does not run then.</summary>
    public bool HasFailed { get; internal set; }

    bool IWait.IsOver(float time) => IsDone;
}
