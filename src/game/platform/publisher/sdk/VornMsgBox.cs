/*
 * Passes a request for a box from the code that asks to the code that draws, through one shared
 * instance. Show fills in the texts and raises state; a click lowers it and runs the matching
 * handler. The handlers are set separately, since Show does not touch them.
 */
namespace VornSDK_Core;

/// <summary>Holds what a message box should say and do; whoever draws one reads it here.</summary>
public sealed class VornMsgBox
{
    public bool isShowTip, type;
    public Action? clickOk, clickRetry, clickCancel;
    public DialogResult dialogResult;
    public string headText = "", text = "";

    /// <summary>Whether a box is asked for.</summary>
    public bool state;

    /// <summary>
    /// A reset swaps the whole object, so read instance afresh instead of keeping a reference.
    /// </summary>
    static VornMsgBox() => World.OnReset(() => instance = new());

    public static VornMsgBox instance { get; private set; } = new();

    public void isShowMsgBox(bool isShown) => isShowTip = isShown;
    public void Show(string text, bool type) => Show(text, "信息", type);
    public void Show(string text, string head, bool type) => Show(text, head, DialogResult.Ok, type);
    public void Show(string text, string head, DialogResult result, bool type) => (this.text, headText, dialogResult, this.type, state) = (text, head, result, type, true);

    public void onClickOk() => Close(ref clickOk);
    public void onClickRetry() => Close(ref clickRetry);
    public void onClickCancel() => Close(ref clickCancel);

    void Close(ref Action? click)
    {
        // Lowered before the handler runs, so a handler that calls Show leaves state true for the
        // next box.
        state = false;
        click?.Invoke();
        click = null;
    }
}
