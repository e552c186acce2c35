/*
 * Lists the lost salvage goods, one piece per ID, and offers one of them back for an ad. ShowLost
 * fills the slots and leaves the last shown item in mGoodsInfo, which the ad button then requests
 * and the reward dialog displays.
 */
namespace Dragonship.UI.Voyage;

/// <summary>What rats have taken from the hold. The last of it comes back for a film.</summary>
public sealed class RatInfestationDialog : BaseDialog
{
    GoodsItem[] mLostGoodsItems;
    List<GoodsInfo> mGoodsInfo = [];

    protected override void OnStart() => ShowLost();

    void ShowLost()
    {
        var lost = GetParameter<List<string>>("goodIds") ?? [];
        for (var i = 0; i < mLostGoodsItems.Length; i++)
        {
            mLostGoodsItems[i].Object.SetActive(i < lost.Count);
            if (i >= lost.Count) continue;
            // Replaced on each pass, so the last filled slot wins: of three goods in three slots,
            // the third can be won back.
            mGoodsInfo = [new(GoodsType.Salvage, lost[i], 1)];
            mLostGoodsItems[i].Init(mGoodsInfo[0], true);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // The pattern needs exactly one item; when nothing was lost the list is empty and the
        // button does nothing.
        if (name == "close") DialogManager.Instance.DestroyDialog(this);
        else if (name == "Ads" && mGoodsInfo is [var last]) GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Tribe_Ads_Buy, () => ApiHelper.AddSalvageGoods(last.ID, (code, _) =>
        {
            if (code != ApiHelper.Done || !this.IsAlive()) return;
            ShowLost();
            GameFunction.OpenRewardDialog(mGoodsInfo);
            DialogManager.Instance.DestroyDialog(this);
        }));
    }
}
