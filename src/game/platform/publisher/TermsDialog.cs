namespace Dragonship.Platform;

/// <summary>The privacy policy or the user agreement in full, for a publisher that has no page of its own.</summary>
public sealed class TermsDialog : BaseDialog
{
    Text mTitle, mText;

    protected override void OnStart() => (mTitle.Value, mText.Value) = (GetParameter<string>("title") ?? "", GetParameter<string>("text") ?? "");

    [ButtonCall]
    void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
