/*
 * Lets the player pick one offer from a list and grants it. OnStart fills the cards from the
 * "goodInfos" parameter, and a click on a card comes back through ClickCallBack, which remembers
 * ID and count. ButtonClick with "Choose" grants what is remembered and then runs the optional
 * "callBack". Until then nothing is granted, and closing leaves without a grant.
 */
namespace Dragonship.UI.Shop;

/// <summary>Shards of three treasures lie in the chest, and the player may keep those of one.</summary>
public sealed class TreasureChooseOnceDialog : BaseDialog
{
    const float GrowTime = 0.25f;

    TreasureChooseItem[] mTreasureChooseItems;
    ReadyLook mChooseLook;
    string? mCurTreasureId;
    long mCurTreasureCount;

    public override bool HasPaidChoice => true;
    public override bool IsCelebration => true;

    protected override void OnStart()
    {
        mChooseLook.Show(false);
        var offers = GetParameter<List<GoodsInfo>>("goodInfos") ?? [];
        var sequence = new Sequence().EndWith(this);
        for (var i = 0; i < mTreasureChooseItems.Length; i++)
        {
            var item = mTreasureChooseItems[i];
            // Cards beyond the offers are hidden, and offers beyond the cards are not shown.
            item.Object.SetActive(i < offers.Count);
            if (i >= offers.Count) continue;
            item.Init(i, offers[i].ID, offers[i].count, ClickCallBack);
            item.Object.LocalScale = default;
            // Appended, so the cards grow one after another: the second starts at 0.25 s, the
            // third at 0.5 s.
            sequence.Append(item.Object.TweenScale(1, GrowTime).With(Ease.OutBack));
        }
    }

    void ClickCallBack(int index, string treasureID, long count)
    {
        (mCurTreasureId, mCurTreasureCount) = (treasureID, count);
        mChooseLook.Show(true);
        for (var i = 0; i < mTreasureChooseItems.Length; i++) mTreasureChooseItems[i].SetLightState(i == index);
    }

    [ButtonCall("Close")]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy()) return;
        if (name == "Choose")
        {
            if (mCurTreasureId == null)
            {
                DialogManager.Instance.AddTipDialog("未选择");
                return;
            }
            GameFunction.OpenRewardDialog(ApiHelper.UpdateProps(mCurTreasureId, mCurTreasureCount, ShowRewardEffectType.None, PropChannelType.None));
            GetParameter<Action>("callBack")?.Invoke();
        }
        DialogManager.Instance.DestroyDialog(this);
    }
}
