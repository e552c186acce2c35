/*
 * Asks DialogManager each frame whether a full-screen dialog is open and, when the answer changes,
 * hides after half a second or shows at once, leaving the object active so that its frames go on
 * and notice the closing.
 */
namespace Dragonship.Framework;

/// <summary>Keeps what stands behind a full-screen dialog from being drawn; its life goes on.</summary>
public sealed class HideRender : CustomBehaviour
{
    const float HideDelay = 0.5f;

    public bool mIsHideWhenDialogOverall = true;

    readonly List<Drawable> hidden = [];
    CanvasGroup? mCanvasGroup;
    bool mIsHided;
    long mDelayChangeScheduler = -1;

    protected override void OnStart() => mCanvasGroup = GetComponent<CanvasGroup>();

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        CheckHideState();
    }

    void CheckHideState()
    {
        var isHide = mIsHideWhenDialogOverall && DialogManager.Instance.IsExistFullSceenDialog();
        if (isHide != mIsHided) UpdateHideRender(isHide);
    }

    void UpdateHideRender(bool isHide)
    {
        mIsHided = isHide;
        // A dialog closed after 0.3 seconds leaves the hiding still pending; unless stopped, it
        // would blank the view at 0.5 with no dialog above.
        RemoveScheduler(mDelayChangeScheduler);
        if (isHide) mDelayChangeScheduler = StartSchedulerOnce(() => SetRender(true), HideDelay);
        else SetRender(false);
    }

    void SetRender(bool isHide)
    {
        if (mCanvasGroup != null)
        {
            mCanvasGroup.Alpha = isHide ? 0 : 1;
            return;
        }
        if (isHide)
        {
            Object.GetComponentsInChildren(hidden);
            // Drawables that were already off are left out, so showing again does not switch them
            // on.
            hidden.RemoveAll(static drawable => !drawable.Enabled);
        }
        foreach (var drawable in hidden) drawable.Enabled = !isHide;
        if (!isHide) hidden.Clear();
    }
}
