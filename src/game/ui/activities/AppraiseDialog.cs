/*
 * Takes a written letter, checks it and sends it over the network. A click on commit runs
 * GetObjection, and only a letter without objection goes to Send, which ends in OnSent or
 * OnFailed. Success closes the dialog, failure leaves it open with the text still in it.
 */
namespace Dragonship.UI.Activities;

/// <summary>A letter to the makers of the game. It stays in the player's hands until it has arrived.</summary>
public sealed class AppraiseDialog : BaseDialog
{
    const int MostLetters = 200;
    const long Pause = 60_000; // milliseconds between two letters

    /// <summary>
    /// Static, so that closing and reopening the dialog does not get round the pause; a world reset
    /// clears it.
    /// </summary>
    static long mLastCommitTime;

    InputField mInput;
    bool isSending;

    static AppraiseDialog() => World.OnReset(() => mLastCommitTime = 0);

    static long Now => WorldTimeManager.Instance.TimestampNow();

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") DialogManager.Instance.DestroyDialog(this);
        else if (name == "commit" && !isSending)
        {
            if (GetObjection() is { } objection) DialogManager.Instance.AddTipDialog(objection);
            else Send();
        }
    }

    /// <summary>
    /// Gives the first objection that applies, or null if the letter may go. 200 characters pass,
    /// 201 do not.
    /// </summary>
    string? GetObjection() =>
        mInput.Value.Length == 0 ? "请填写您的意见和建议"
        : mInput.Value.Length > MostLetters ? "字数过长，请适当精简"
        : Now - mLastCommitTime < Pause ? "请勿频繁提交"
        : null;

    void Send()
    {
        // Set before the call, since OnFailed may run at once and must be able to clear it again.
        isSending = true;
        // Without a server nobody would answer.
        if (GameSettings.Instance.NetEnable) NetAPI.commitIssue(mInput.Value, OnSent, OnFailed);
        else OnFailed();
    }

    void OnSent()
    {
        // Only a letter that arrived starts the pause; a failed one may be tried again
        // immediately.
        mLastCommitTime = Now;
        DialogManager.Instance.AddTipDialog("提交成功，感谢您的宝贵意见~");
        DialogManager.Instance.DestroyDialog(this);
    }

    void OnFailed()
    {
        isSending = false;
        DialogManager.Instance.AddTipDialog("信没送出去，先替您收着");
    }
}
