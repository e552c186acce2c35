namespace Dragonship.Platform;

/// <summary>Offers a gift for a shortcut on the phone's desk.</summary>
public sealed class TikTokCreateShortcutDialog : BaseDialog
{
    GoodsItem mGoodsItems;

    protected override void OnStart() => mGoodsItems.Init(new(GoodsType.Props, Constant.Diamond_ID, 50), isCanClick: true);

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") DialogManager.Instance.DestroyDialog(this);
    }
}
