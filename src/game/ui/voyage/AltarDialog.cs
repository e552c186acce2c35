/*
 * Offers two ways to get goods at the altar of the current stop: paying a prop, or watching an ad.
 * OnStart takes the altar and its texts, and Refresh draws what is still to be had from the
 * altar's own counters. Both purchases go through RunningManager.BuySailRouteAltar and come back
 * in OnGiven, which redraws and shows the goods.
 */
namespace Dragonship.UI.Voyage;

/// <summary>An altar that gives something for an offering, and more for a film.</summary>
public sealed class AltarDialog : StopDialog
{
    static readonly Color canPay = Color.FromBytes(249, 221, 96), cannotPay = Color.FromBytes(244, 69, 87);

    Text mEventDes, mOption1Txt, mOption2Txt, mAdsTip, mCostCount;
    Image mCostPropIcon;

    /// <summary>The two offerings, and what stands there when they are used up.</summary>
    SceneObject mBuyObj1, mBuyOverObj2, mAdsObj1, mNoBuyObj2;
    AltarInfo? mAltarInfo;
    /// <summary>
    /// Stays 0 when the event has no row, and the paid offering then shows as used up.
    /// </summary>
    int mMaxBuyTimes;

    protected override void OnStart()
    {
        // Without a stop or an altar mAltarInfo stays null, and Refresh returns at once.
        if (CurrentStop is not { altarInfo: { } altar } stop) return;
        mAltarInfo = altar;
        if (StaticDataInterface.SailEvent.GetSailEvent(stop.sailEventID) is { } row)
        {
            (mEventDes.Value, mOption1Txt.Value, mOption2Txt.Value, mMaxBuyTimes) = (row.Des, row.Select1, row.Select2, row.BuyTimes);
            mAdsTip.Value = $"*再获得一次{StaticDataInterface.Configs.GetIntDataById("SailEventAltarAdsMultiple")}倍奖励*";
        }
        Refresh();
    }

    protected override void LookAgain(bool isNewDay) => Refresh();

    void Refresh()
    {
        if (mAltarInfo is not { } altar) return;
        // The ad is offered only while none has been used. The paid offering lasts longer: with a
        // limit of 3 it is open at 2 purchases and over at 3.
        mAdsObj1.SetActive(altar.adsTimes <= 0);
        mNoBuyObj2.SetActive(altar.adsTimes > 0);
        mBuyObj1.SetActive(altar.buyTimes < mMaxBuyTimes);
        mBuyOverObj2.SetActive(altar.buyTimes >= mMaxBuyTimes);
        if (StaticDataInterface.Props.GetProps(altar.costPropsID) is { } row)
            Icons.Show("PropIcons/" + row.SmallIcon, mCostPropIcon);
        mCostCount.Value = GameFunction.GetScienceNumberNormalFont(altar.costPropsCount);
        // The cost is passed as a negative change, the way a payment is.
        mCostCount.Color = ApiHelper.PropsIsEnough(altar.costPropsID, -altar.costPropsCount, false) ? canPay : cannotPay;
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            // With no altar the comparison with null is false, so the click ends in the case below
            // and only a tip is shown.
            case "goldBuy" when mAltarInfo?.buyTimes < mMaxBuyTimes: RunningManager.Instance.BuySailRouteAltar(false, OnGiven); break;
            case "goldBuy": DialogManager.Instance.AddTipDialog("购买次数已用完"); break;
            case "goldBuyEnd": DialogManager.Instance.AddTipDialog("购买次数已用尽"); break;
            // The purchase sits in the ad's callback, so that starting the ad does not yet give
            // anything.
            case "adsBuy": GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Altar_Ads_Buy, () => RunningManager.Instance.BuySailRouteAltar(true, OnGiven)); break;
            case "noBuy": DialogManager.Instance.AddTipDialog("广告次数已用完"); break;
            case "close": Close(); break;
            case "GoOn": GoOn(); break;
        }
    }

    void OnGiven(int code, List<GoodsInfo> goods)
    {
        if (code != ApiHelper.Done) return;
        // The dialog may have closed before the answer. The goods are shown all the same, but only
        // a living dialog is redrawn.
        if (this.IsAlive()) Refresh();
        GameFunction.OpenRewardDialog(goods);
    }
}
