/*
 * Shows one coming function with its picture, text and gifts. Init finds the row by id, fills the
 * gift slots and ends in Refresh, which sets the lock and the state of the gifts from the player's
 * progress. A click on a gift leads to Receive, which claims the whole row and refreshes again.
 */
namespace Dragonship.UI.Activities;

/// <summary>One thing to look forward to. Any of its gifts takes them all.</summary>
public sealed class GameplayTrailerItem : Component
{
    Image mTrailerImg;
    Text mNameTxt, mDesTxt, mLockRemainTxt;
    SceneObject mLockSignObj;
    GamePlayTrialerReward[] mTrialerRewards;

    int mFunctionID;

    /// <summary>
    /// Looked up by mFunctionID on each read, so it is null until Init has set an id that the table
    /// knows.
    /// </summary>
    Static_PreFunctionReward_t? Row => StaticDataInterface.PreFunctionReward.GetFunctionData(mFunctionID);

    public static bool IsTaken(Static_PreFunctionReward_t row) => UserModel.Instance.mPreFunctionRewardIDs.Contains(row.Id);

    public void Init(int id)
    {
        mFunctionID = id;
        if (Row is not { } row) return;
        (mNameTxt.Value, mDesTxt.Value) = (row.Tittle, row.Des);
        EngineHelper.UpdateSprite($"Common/ImageRes/PreGame/{row.Icon}.png", mTrailerImg);
        var goods = GameFunction.GetGoodsInfo(row.RewardTypes, row.RewardIDs, row.RewardCounts);
        for (var i = 0; i < mTrialerRewards.Length; i++)
        {
            // The card has a fixed number of slots: with 2 gifts, the third slot and those after
            // it are hidden and get no callback.
            mTrialerRewards[i].Object.SetActive(i < goods.Count);
            if (i < goods.Count) mTrialerRewards[i].Init(goods[i], Receive);
        }
        Refresh();
    }

    void Refresh()
    {
        if (Row is not { } row) return;
        // The lock is asked before the claim, so a locked row shows its gifts as waiting whatever
        // the record says.
        var isOpen = GameFunction.IsUnlockFunction(row.UnlockKey, false);
        mLockSignObj.SetActive(!isOpen);
        if (!isOpen) mLockRemainTxt.Value = GameFunction.UnlockCondition(row.UnlockKey);
        foreach (var reward in mTrialerRewards)
        {
            if (!isOpen) reward.SetNoGetState();
            else if (IsTaken(row)) reward.SetHaveGetState();
            else reward.SetCanGetState();
        }
    }

    void Receive() => ApiHelper.ReceivePreFunctionReward(mFunctionID, (code, goods) =>
    {
        // Any other code leaves the card as it was, and the gift can be tapped again.
        if (code != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(goods);
        Refresh();
    });
}
