/*
 * Shows one invitation gift with its progress and lets the player claim it. Init takes the gift's
 * id and the friend count, fills title and goods, and leaves the rest to Refresh, which also runs
 * after a successful claim.
 */
namespace Dragonship.UI.Activities;

/// <summary>The gift for so many friends.</summary>
public sealed class InvitationRewardItem : Component
{
    Text mTitleText, mTextNum;
    Image mImagePct;
    SceneObject mNoFinishedObj, mCanGetRewardObj, mHaveGetRewardObj;
    GoodsItem[] mGoodItems;

    /// <summary>The gift's id, which is also the number of friends that it takes.</summary>
    int mInvitationRewardId;
    /// <summary>
    /// The count as it was at Init; a claim does not fetch it again.
    /// </summary>
    int mInvitationNum;

    public void Init(int id, int number)
    {
        (mInvitationRewardId, mInvitationNum) = (id, number);
        if (StaticDataInterface.ShareReward.GetShareReward(id) is not { } row) return;
        mTitleText.Value = $"邀请{id}名好友";
        var goods = GameFunction.GetGoodsInfo(row.RewardTypes, row.RewardIDs, row.RewardsCount);
        ShownGoods.Show(mGoodItems, goods);
        Refresh();
    }

    void Refresh()
    {
        // Capped at the goal, so 7 friends for a gift of 5 read 5/5 with a full bar.
        var shown = Math.Min(mInvitationRewardId, mInvitationNum);
        mTextNum.Value = $"{shown}/{mInvitationRewardId}";
        // The cast avoids whole-number division, which would turn 2 of 5 into 0 instead of 0.4.
        mImagePct.FillAmount = shown / (float)mInvitationRewardId;
        var isTaken = UserModel.Instance.mShareInviteRewardIDs.Contains(mInvitationRewardId);
        // These three conditions exclude each other and cover every case, so exactly one sign
        // shows.
        mHaveGetRewardObj.SetActive(isTaken);
        mNoFinishedObj.SetActive(!isTaken && mInvitationNum < mInvitationRewardId);
        mCanGetRewardObj.SetActive(!isTaken && mInvitationNum >= mInvitationRewardId);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.ReceiveShareInviteReward(mInvitationRewardId, (code, goods) =>
        {
            if (code != ApiHelper.Done) return;
            GameFunction.OpenRewardDialog(goods);
            // The reward is shown even if the card is gone by now; only the redraw needs it alive.
            if (this.IsAlive()) Refresh();
        });
    }
}
