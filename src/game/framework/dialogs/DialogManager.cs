namespace Dragonship.Framework;

/// <summary>
/// Opens and closes the dialogs, one at a time and each on top of the others, and shows tips, the pop-up and the busy sign.
/// </summary>
public sealed class DialogManager : CustomBehaviour
{
    static DialogManager? instance;

    public static DialogManager Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>
    /// Opens the dialog of a template path (<see cref="Constant"/> names them). The callback hears whether it was created: false when it
    /// is missing, already on its way, or already open, which only raises it and hands it the new parameters.
    /// </summary>
    public void CreateDialog(string dialogRes, Dictionary<string, object>? parameters = null, Action<bool>? completeCallback = null) => throw new NotImplementedException();

    /// <summary>Closes a dialog, after its closing animation if it has one.</summary>
    public bool DestroyDialog(BaseDialog? baseDialog) => throw new NotImplementedException();

    /// <summary>Closes the dialog of this path or calls its creation off; false when there is none.</summary>
    public bool DestroyDialog(string dialogRes) => throw new NotImplementedException();

    public void DestroyAllDialog(string[]? exceptArr = null) => throw new NotImplementedException();

    /// <summary>Whether any dialog is open or on its way.</summary>
    public bool IsDialogExist() => throw new NotImplementedException();
    public bool IsDialogExist(string dialogRes) => throw new NotImplementedException();

    /// <summary>Whether an open dialog fills the screen.</summary>
    public bool IsExistFullSceenDialog() => throw new NotImplementedException();

    /// <summary>A short text that rises and fades: the usual way to refuse something.</summary>
    public void AddTipDialog(string content) => throw new NotImplementedException();

    /// <summary>A short text in the middle of the screen; a new one replaces it.</summary>
    public void ShowTip(string content) => throw new NotImplementedException();

    /// <summary>Asks the player. Without an action for "cancel" there is only the OK button.</summary>
    public void AddPopDialog(string content, Action? cbOK = null, Action? cbCancel = null) => throw new NotImplementedException();

    /// <summary>Blocks touches, and shows the busy sign once this takes longer than the delay.</summary>
    public void AddLoadingCricle(float delay = 0) => throw new NotImplementedException();
    public void RemoveLoadingCricle() => throw new NotImplementedException();
}
