namespace Dragonship.Engine;

/// <summary>A scene on its way in; routines can wait for it.</summary>
public sealed class SceneLoad : IWait
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }
    public bool IsDone { get; internal set; }

    /// <summary>Whether the scene was missing, so that the old one stayed.</summary>
    public bool HasFailed { get; internal set; }

    bool IWait.IsOver(float time) => IsDone;
}
