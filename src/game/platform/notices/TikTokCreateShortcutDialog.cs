/*
 * Presents the reward for a shortcut: OnStart fills the goods item from the list's single entry,
 * 50 of Diamond_ID, and the "close" button destroys the dialog.
 */
namespace Dragonship.Platform;

/// <summary>Offers a gift for a shortcut on the phone's desk.</summary>
public sealed class TikTokCreateShortcutDialog : BaseDialog
{
    GoodsItem mGoodsItems;
    readonly List<GoodsInfo> mRewardList = [new(GoodsType.Props, Constant.Diamond_ID, 50)];

    protected override void OnStart() => mGoodsItems.Init(mRewardList[0], isCanClick: true);

    [ButtonCall("create")]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") DialogManager.Instance.DestroyDialog(this);
    }
}
