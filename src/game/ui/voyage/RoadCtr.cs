namespace Dragonship.UI.Voyage;

/// <summary>The road through a chapter's fights. It has three courses, so that neighbouring seas do not look alike.</summary>
public sealed class RoadCtr : Component
{
    LineCtr[] mLineCtrs;

    /// <param name="onNext">Hears where the next fight stands.</param>
    public void Init(Static_Chapter_t chapter, int line, Action<SceneObject> onNext) => mLineCtrs[line].Init(chapter, onNext);
}
