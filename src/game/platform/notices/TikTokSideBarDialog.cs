namespace Dragonship.Platform;

/// <summary>Tells how to find the game in the side bar of its host.</summary>
public sealed class TikTokSideBarDialog : BaseDialog
{
    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
