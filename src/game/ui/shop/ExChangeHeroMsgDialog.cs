namespace Dragonship.UI.Shop;

/// <summary>How badges are earned and spent.</summary>
public sealed class ExChangeHeroMsgDialog : BaseDialog
{
    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
