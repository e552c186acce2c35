namespace Dragonship.UI.Common;

/// <summary>Takes the main screen away while a screen lets the player see the ship.</summary>
public sealed class FreeView : Component
{
    const float Seconds = 0.15f;

    /// <summary>One may lie over another, as the shop does over the shipyard.</summary>
    static int open;

    static FreeView() => World.OnReset(() => open = 0);

    protected override void OnEnable()
    {
        if (open++ == 0) ShowMain(1, 0);
    }

    protected override void OnDisable()
    {
        open = Math.Max(0, open - 1);
        if (open == 0) ShowMain(0, 1);
    }

    static void ShowMain(float from, float to)
    {
        if (Scenes.Find(nameof(MainDialog))?.GetComponent<CanvasGroup>() is not { } group) return;
        group.KillTweens();
        group.Alpha = from;
        group.TweenAlpha(to, Seconds);
    }
}
