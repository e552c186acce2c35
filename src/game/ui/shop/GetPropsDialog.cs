/*
 * Shows the next reward for watched films and collects it. Refresh looks up the reward after the
 * count already received and hides the whole object when there is none. IssueReward asks for the
 * reward and, on success, runs Refresh first, so that the one after it is already in place.
 */
namespace Dragonship.UI.Shop;

/// <summary>The next present for watching films: ready to be taken, or how many are missing. Away when all are taken.</summary>
public sealed class GetPropsDialog : Component
{
    SceneObject m_NoGetProps, m_GetProps;
    GoodsItem m_Goods, m_NoGoods;
    Text m_AdsAsstanceTimes;

    protected override void OnStart() => Refresh();

    void Refresh()
    {
        var player = UserModel.Instance;
        var next = StaticDataInterface.AdsAssistance.GetNextTimesReward(player.mReceiveAdsAsstanceTimes);
        Object.SetActive(next != null);
        if (next == null || GameFunction.GetGoodsInfo(next.RewardTypes, next.RewardIDs, next.RewardsCount).FirstOrDefault() is not { } goods) return;
        // AdsID is the number of films needed: at 10 with 7 watched it is not reached, and the
        // text says 3.
        var isReached = player.mAdsAsstanceTimes >= next.AdsID;
        m_GetProps.SetActive(isReached);
        m_NoGetProps.SetActive(!isReached);
        (isReached ? m_Goods : m_NoGoods).Init(goods, true);
        m_AdsAsstanceTimes.Value = $"{next.AdsID - player.mAdsAsstanceTimes}";
    }

    [ButtonCall]
    public void IssueReward()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.ReceiveAdsAssistanceTimes((code, granted) =>
        {
            if (code != ApiHelper.Done) return;
            Refresh();
            MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_UP_GETPROPS_ABS);
            GameFunction.OpenRewardDialog(granted);
        });
    }
}
