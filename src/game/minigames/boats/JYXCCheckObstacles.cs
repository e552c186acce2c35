namespace Dragonship.MiniGames;

/// <summary>Stands between two halves of an obstacle and tells when they meet.</summary>
public sealed class JYXCCheckObstacles : Component, IOverlapHandler
{
    Figure skeletonGraphic;

    /// <summary>Halves that snap shut.</summary>
    Figure[] mJaws = [];
    Action? func;

    public void Init(Action onMet) => func = onMet;

    public void OnOverlapEnter(Shape own, Shape other)
    {
        if (other.Tag != "Obstacles") return;
        func?.Invoke();
        skeletonGraphic.Play("2", loop: false);
        foreach (var jaw in mJaws)
        {
            jaw.Play("2", loop: false);
            jaw.Queue("idle");
        }
    }
}
