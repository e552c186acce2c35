namespace Dragonship.UI.Ship;

/// <summary>Takes the main screen away while a screen lets the player see the ship.</summary>
public sealed class FreeView : Component
{
    const float Seconds = 0.15f;

    protected override void OnEnable() => ShowMain(1, 0);
    protected override void OnDisable() => ShowMain(0, 1);

    static void ShowMain(float from, float to)
    {
        if (Scenes.Find(nameof(MainDialog))?.GetComponent<CanvasGroup>() is not { } group) return;
        group.KillTweens();
        group.Alpha = from;
        group.TweenAlpha(to, Seconds);
    }
}
