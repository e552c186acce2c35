namespace Dragonship.Engine;

public enum LoopKind
{
    /// <summary>Each run begins again at the start.</summary>
    Restart,
    /// <summary>Every second run goes backwards.</summary>
    Yoyo,
}
