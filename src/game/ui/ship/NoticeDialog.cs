namespace Dragonship.UI.Ship;

/// <summary>Base of small pop-ups that only tell something.</summary>
public abstract class NoticeDialog : BaseDialog
{
    [ButtonCall]
    public void CloseBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
