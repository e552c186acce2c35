/*
 * Lays the offers of the current stop's market over a fixed row of slots. Opening, LookAgain and a
 * successful change of offers all run through Refresh, which reads the stop anew, so no copy of
 * the offers is kept here. Buying is left to the slots themselves.
 */
namespace Dragonship.UI.Voyage;

/// <summary>A night market with three offers.</summary>
public sealed class MarketDialog : StopDialog
{
    MarketGoodsItem[] mMarketGoodsItems;

    /// <summary>Other offers, for a film; and when there are none any more.</summary>
    SceneObject mRefreshObj1, mRefreshObj2;

    protected override void OnStart() => Refresh();

    protected override void LookAgain(bool isNewDay) => Refresh();

    void Refresh()
    {
        if (CurrentStop?.marketInfo is not { } market) return;
        for (var i = 0; i < mMarketGoodsItems.Length; i++)
        {
            // Slots without an offer are hidden and not initialised: with two offers, slot 2 goes
            // dark.
            mMarketGoodsItems[i].Object.SetActive(i < market.marketGoodsInfos.Count);
            if (i < market.marketGoodsInfos.Count) mMarketGoodsItems[i].Init(market.marketGoodsInfos[i]);
        }
        // Exactly one of the two shows: the film at refreshTimes 0, the other from 1 on.
        mRefreshObj1.SetActive(market.refreshTimes <= 0);
        mRefreshObj2.SetActive(market.refreshTimes > 0);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "change":
                GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Market_Refresh, () => RunningManager.Instance.RefreshSailRouteMarketInfo(code =>
                {
                    // The answer may come after the dialog is gone, and a failed one leaves the
                    // old offers standing.
                    if (code == ApiHelper.Done && this.IsAlive()) Refresh();
                }));
                break;
            case "noChange": DialogManager.Instance.AddTipDialog("没有刷新次数"); break;
            case "close": Close(); break;
            case "GoOn": GoOn(); break;
        }
    }
}
