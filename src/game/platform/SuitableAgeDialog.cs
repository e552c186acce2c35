/*
 * Shows the platform's age notice and closes on any click. Null or empty tips leave the text as
 * the dialog brought it.
 */
namespace Dragonship.Platform;

/// <summary>Says for whom the game is made.</summary>
public sealed class SuitableAgeDialog : BaseDialog
{
    Text mText;

    protected override void OnCreate()
    {
        if (SDKManager.Instance.FetchAgeLimitTips() is { Length: > 0 } tips) mText.Value = tips;
    }

    [ButtonCall]
    void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
