/*
 * Shows the sailors of the current stop's tavern in a fixed row of slots. Refresh does all the
 * drawing, on opening, on LookAgain and after a successful change of guests, and takes its data
 * from the stop each time. Hiring is handled by the slots.
 */
namespace Dragonship.UI.Voyage;

/// <summary>A tavern where three sailors look for a ship.</summary>
public sealed class PubDialog : StopDialog
{
    PubGoodsItem[] mPubGoodsItems;

    /// <summary>Other guests, for a film; and when there are none any more.</summary>
    SceneObject mRefreshObj1, mRefreshObj2;

    protected override void OnStart() => Refresh();

    protected override void LookAgain(bool isNewDay) => Refresh();

    void Refresh()
    {
        // A stop without a tavern leaves the dialog as it is.
        if (CurrentStop?.pubInfo is not { } pub) return;
        for (var i = 0; i < mPubGoodsItems.Length; i++)
        {
            mPubGoodsItems[i].Object.SetActive(i < pub.heroInfos.Count);
            if (i < pub.heroInfos.Count) mPubGoodsItems[i].Init(pub.heroInfos[i]);
        }
        // The count is of changes already made: 0 still offers the film, 1 or more shows the other
        // object.
        mRefreshObj1.SetActive(pub.refreshTimes <= 0);
        mRefreshObj2.SetActive(pub.refreshTimes > 0);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "change":
                GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Pub_Refresh, () => RunningManager.Instance.RefreshSailRoutePubInfo(code =>
                {
                    // The film and the request take time, so the dialog may be gone by now.
                    if (code == ApiHelper.Done && this.IsAlive()) Refresh();
                }));
                break;
            case "noChange": DialogManager.Instance.AddTipDialog("没有刷新次数"); break;
            case "close": Close(); break;
            case "GoOn": GoOn(); break;
        }
    }
}
