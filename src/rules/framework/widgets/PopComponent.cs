namespace Dragonship.Framework;

/// <summary>The one pop-up that asks the player. A new question takes the place of an open one.</summary>
public sealed class PopComponent : Component
{
    static PopComponent? gManager;

    SceneObject? rootNode, cancelBtn;
    Text? content;
    DialogActionComponent? mDialogAction;
    Action? cbOK, cbCancel;

    public static PopComponent GetInstance() => Managers.Get(ref gManager);

    /// <summary>Whether a question waits for its answer.</summary>
    public bool IsOpen => rootNode is { ActiveSelf: true };

    protected override void OnCreate() => Managers.Register(ref gManager, this);

    /// <summary>The cancel button is there exactly when it has an action; alone, that action belongs to OK as well.</summary>
    public void AddPopDialog(string text, Action? cbOK, Action? cbCancel, bool isUnasked = false)
    {
        Log.Info(text);
        rootNode?.SetActive(true);
        mDialogAction?.DialogIn();
        Pointers.HasCome(Object, isUnasked);
        if (content != null) content.Value = text;
        cancelBtn?.SetActive(cbCancel != null);
        (this.cbOK, this.cbCancel) = cbOK == null && cbCancel != null ? (cbCancel, null) : (cbOK, cbCancel);
    }

    /// <summary>Takes this question back without an answer; any other stays.</summary>
    public void Withdraw(string text)
    {
        if (content?.Value == text) rootNode?.SetActive(false);
    }

    [ButtonCall]
    void ButtonEvent(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name is not ("ok" or "cancel")) return;
        rootNode?.SetActive(false);
        (name == "ok" ? cbOK : cbCancel)?.Invoke();
    }
}
