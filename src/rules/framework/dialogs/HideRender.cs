namespace Dragonship.Framework;

/// <summary>Keeps what stands behind a full-screen dialog from being drawn; its life goes on.</summary>
public sealed class HideRender : CustomBehaviour
{
    const float HideDelay = 0.5f;

    public bool mIsHideWhenDialogOverall = true;

    readonly List<Drawable> hidden = [];
    bool isHidden;
    long timer = -1;

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        var hide = mIsHideWhenDialogOverall && DialogManager.Instance.IsExistFullSceenDialog();
        if (hide == isHidden) return;
        isHidden = hide;
        RemoveScheduler(timer);
        if (hide) timer = StartSchedulerOnce(() => SetRender(true), HideDelay);
        else SetRender(false);
    }

    void SetRender(bool isHide)
    {
        if (GetComponent<CanvasGroup>() is { } group)
        {
            group.Alpha = isHide ? 0 : 1;
            return;
        }
        if (isHide)
        {
            Object.GetComponentsInChildren(hidden);
            hidden.RemoveAll(static drawable => !drawable.Enabled);
        }
        foreach (var drawable in hidden) drawable.Enabled = !isHide;
        if (!isHide) hidden.Clear();
    }
}
