/*
 * Plays its figure once whenever the object is enabled, calls the action from Init at the burst,
 * and hides the object when the clip has run out.
 */
using System.Collections;

namespace Dragonship.MiniGames;

/// <summary>A bubble that swells and bursts. What was in it shows at the burst.</summary>
public sealed class OpenEggWidget : Component
{
    const float BurstTime = 0.88f;

    Figure mFigure;
    Action? mShowAction;

    public void Init(Action action) => mShowAction = action;
    public void ShowAction() => mShowAction?.Invoke();
    public void HideObj() => Object.SetActive(false);

    protected override void OnEnable()
    {
        mFigure.Play("animation", loop: false);
        StartRoutine(Open());
    }

    IEnumerator Open()
    {
        yield return Wait.Seconds(BurstTime);
        ShowAction();
        // The rest of the clip: a length of 2 seconds leaves 1.12.
        yield return Wait.Seconds(mFigure.Running()!.Length - BurstTime);
        HideObj();
    }
}
