/*
 * Offers the present of a tribe at the current stop. OnStart writes the texts from the event table
 * and Refresh shows the goods and whether they were taken. Both ways to take the present call
 * BuySailRouteTriber, with 1 directly or 2 after an advertisement, and end in OnGiven, which
 * redraws the state and shows the reward.
 */
namespace Dragonship.UI.Voyage;

/// <summary>Friendly people with a present, twice as large after a film.</summary>
public sealed class TribeDialog : StopDialog
{
    GoodsItem[] mAltarGoodsItems;
    Text mEventDes;
    Text[] mOption1Txts, mOption2Txts;

    /// <summary>The two ways to take the present, and what stands there afterwards.</summary>
    SceneObject mReceiveObj1, mReceiveObj2, mAdsObj1, mNoBuyObj2;

    protected override void OnStart()
    {
        if (CurrentStop is not { } stop) return;
        if (StaticDataInterface.SailEvent.GetSailEvent(stop.sailEventID) is { } row)
        {
            // Without a row in the table the texts stay as they are, but the present is still
            // shown by Refresh below.
            mEventDes.Value = row.Des;
            foreach (var text in mOption1Txts) text.Value = row.Select1;
            foreach (var text in mOption2Txts) text.Value = row.Select2;
        }
        Refresh();
    }

    void Refresh()
    {
        if (CurrentStop?.tribeInfo is not { } tribe) return;
        ShownGoods.Show(mAltarGoodsItems, tribe.rewardInfos);
        // One receipt uses up both ways: from the first on, the two offers give way to the two
        // objects for a taken present.
        var isTaken = tribe.receiveTimes > 0;
        mReceiveObj1.SetActive(!isTaken);
        mAdsObj1.SetActive(!isTaken);
        mReceiveObj2.SetActive(isTaken);
        mNoBuyObj2.SetActive(isTaken);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "goldBuy": RunningManager.Instance.BuySailRouteTriber(1, OnGiven); break;
            case "adsBuy": GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Tribe_Ads_Buy, () => RunningManager.Instance.BuySailRouteTriber(2, OnGiven)); break;
            case "noBuy": DialogManager.Instance.AddTipDialog("奖励已领取"); break;
            case "close": Close(); break;
            case "GoOn": GoOn(); break;
        }
    }

    void OnGiven(int code, List<GoodsInfo> goods)
    {
        if (code != ApiHelper.Done) return;
        // The reply can arrive after the player has closed the dialog. Then there is nothing to
        // redraw, but the reward is still shown.
        if (this.IsAlive()) Refresh();
        GameFunction.OpenRewardDialog(goods);
    }
}
