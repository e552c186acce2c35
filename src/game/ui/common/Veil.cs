namespace Dragonship.UI.Common;

/// <summary>Takes something out of sight while at least one screen wishes it so: one may lie over another, as the shop does over the shipyard.</summary>
sealed class Veil
{
    const float Seconds = 0.15f;

    readonly Func<SceneObject?> find;
    int wishes;

    public Veil(Func<SceneObject?> find)
    {
        this.find = find;
        World.OnReset(() => wishes = 0);
    }

    public void Add()
    {
        if (wishes++ == 0) Fade(0);
    }

    public void Remove()
    {
        wishes = Math.Max(0, wishes - 1);
        if (wishes == 0) Fade(1);
    }

    void Fade(float to)
    {
        if (find()?.GetComponent<CanvasGroup>() is not { } group) return;
        group.KillTweens();
        group.TweenAlpha(to, Seconds);
    }
}
