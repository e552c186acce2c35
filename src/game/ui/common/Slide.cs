namespace Dragonship.UI.Common;

/// <summary>A part of a screen and the two marks that it slides between. The marks hang on the same edge as the part.</summary>
public readonly record struct Slide(SceneObject Part, SceneObject Away, SceneObject Place)
{
    public const float Seconds = 0.25f;

    public static Sequence In(Slide[] slides, float seconds = Seconds, Ease ease = Ease.OutCirc)
    {
        var sequence = new Sequence();
        foreach (var (part, away, place) in slides)
        {
            part.Rect!.AnchoredPosition = part.Rect.AnchoredPosition with { Y = away.Rect!.AnchoredPosition.Y };
            sequence.Insert(0, part.TweenAnchoredY(place.Rect!.AnchoredPosition.Y, seconds).With(ease));
        }
        return sequence;
    }

    public static Sequence Out(Slide[] slides, Ease ease = Ease.InCirc)
    {
        var sequence = new Sequence();
        foreach (var (part, away, _) in slides) sequence.Insert(0, part.TweenAnchoredY(away.Rect!.AnchoredPosition.Y, Seconds).With(ease));
        return sequence;
    }

    /// <summary>Slides out and closes the screen. Its buttons are dead from now on.</summary>
    public static Sequence Close(BaseDialog dialog, Slide[] slides, Ease ease = Ease.InCirc)
    {
        dialog.GetComponent<CanvasGroup>()!.Interactable = false;
        return Out(slides, ease).Call(() => DialogManager.Instance.DestroyDialog(dialog));
    }
}
