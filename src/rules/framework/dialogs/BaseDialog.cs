namespace Dragonship.Framework;

/// <summary>
/// Base of every screen above the sea. <see cref="DialogManager"/> hands the parameters over after the creation and before OnStart.
/// </summary>
public abstract class BaseDialog : CustomBehaviour
{
    /// <summary>Set by the template: the dialog fills the screen, so what lies below it is hidden.</summary>
    public bool mHideLowerDialog;

    /// <summary>Set by the template: a full-screen dialog above may hide this one.</summary>
    public bool mHideEnable = true;

    protected Dictionary<string, object>? parameters;
    bool isDestroy, isStale, isNewDay;
    long mHideTimer = -1;

    /// <summary>The player has paid for a choice that would be lost with this dialog.</summary>
    public virtual bool HasPaidChoice => false;

    /// <summary>It celebrates something of its own, so the banners of finished tasks and the stops of the route wait until it has gone.</summary>
    public virtual bool IsCelebration => false;

    /// <summary>A game is played in it, which would go on without the player.</summary>
    public virtual bool IsGame => false;

    /// <summary>What stands under the key, or null when the dialog was opened without it.</summary>
    public object? GetParameter(string key) => parameters?.GetValueOrDefault(key);

    /// <summary>The parameter, or the default when it is missing or of another type.</summary>
    public T? GetParameter<T>(string key) => GetParameter(key) is T value ? value : default;

    public Dictionary<string, object>? GetParameter() => parameters;
    public void SetParameter(Dictionary<string, object>? parameters) => this.parameters = parameters;

    /// <summary>Whether the dialog is being closed.</summary>
    public bool GetDestroy() => isDestroy;

    public void SetDestroy(bool isDestroy)
    {
        this.isDestroy = isDestroy;
        StopHiding();
    }

    /// <summary>Hides the dialog after so many seconds; 0 only calls off a hiding that is under way.</summary>
    public void Hide(float delay)
    {
        StopHiding();
        if (delay > 0) mHideTimer = StartSchedulerOnce(() => Object.SetActive(false), delay);
    }

    public void Show()
    {
        StopHiding();
        Object.SetActive(true);
    }

    /// <summary>Closes the dialog and tells whoever opened it; a second tap does nothing.</summary>
    protected void CloseAndCallBack()
    {
        if (GetDestroy()) return;
        GetParameter<Action>("callBack")?.Invoke();
        DialogManager.Instance.DestroyDialog(this);
    }

    /// <summary>Something has changed under the dialog. It looks again in its next frame, which a hidden one has when it is shown.</summary>
    internal void SetStale(bool isNewDay)
    {
        isStale = true;
        this.isNewDay |= isNewDay;
    }

    /// <summary>
    /// Shows again what may have changed: goods came or went, the ship grew stronger, what lay over the dialog has gone, or a day began.
    /// What the player has chosen stays; only a new day begins its lists anew.
    /// </summary>
    protected virtual void LookAgain(bool isNewDay) { }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (!isStale || isDestroy) return;
        var wasNewDay = isNewDay;
        isStale = isNewDay = false;
        LookAgain(wasNewDay);
    }

    void StopHiding()
    {
        RemoveScheduler(mHideTimer);
        mHideTimer = -1;
    }
}
