namespace Dragonship.UI.Rewards;

/// <summary>The gift for one sea: still ahead, ready, or taken.</summary>
public sealed class ChapterProcessRewardItem : Component
{
    Text mTitleText;
    SceneObject mNoFinishedObj, mCanGetRewardObj, mHaveGetRewardObj;
    GoodsItem[] mGoodItems;

    Static_ChapterProgressReward_t? mReward;

    public bool CanGet => mCanGetRewardObj.ActiveSelf;

    public void Init(int chapterProcessID)
    {
        mReward = StaticDataInterface.ChapterProgressReward.GetChapterReward(chapterProcessID);
        if (mReward == null || StaticDataInterface.Chapter.GetChapter(mReward.ChapterID) is not { } chapter) return;
        mTitleText.Value = $"第{mReward.ChapterID}章-{chapter.Name}";
        var goods = GameFunction.GetGoodsInfo(mReward.RewardTypes, mReward.RewardIDs, mReward.RewardCounts);
        for (var i = 0; i < mGoodItems.Length; i++)
        {
            mGoodItems[i].Object.SetActive(i < goods.Count);
            if (i < goods.Count) mGoodItems[i].Init(goods[i], true);
        }
        Refresh();
    }

    void Refresh()
    {
        var isReached = UserModel.Instance.mUnlockChapterID >= mReward!.ChapterID;
        var isTaken = UserModel.Instance.mChapterProcessRewardIDs.Contains(mReward.Id);
        mNoFinishedObj.SetActive(!isReached);
        mHaveGetRewardObj.SetActive(isReached && isTaken);
        mCanGetRewardObj.SetActive(isReached && !isTaken);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.ReceiveChapterReward(mReward!.Id, (code, goods) =>
        {
            if (code != ApiHelper.Done) return;
            GameFunction.OpenRewardDialog(goods);
            Refresh();
        });
    }
}
