namespace Dragonship.Framework;

/// <summary>A bar that grows with the progress, with a percentage if there is a text for it.</summary>
public sealed class ProgressBarComponent : Component
{
    Image? progressBar;
    float progressBarWidth;
    Text? percentText;

    /// <summary>Sits on the end of the bar.</summary>
    SceneObject? mCursor;

    public void SetProgress(float progress)
    {
        if (progressBar != null) progressBar.FillAmount = progress;
        if (mCursor?.Rect is { } cursor) cursor.AnchoredPosition = cursor.AnchoredPosition with { X = progressBarWidth * progress };
        if (percentText != null) percentText.Value = $"{(int)(progress * 1000) / 10}%";
    }
}
