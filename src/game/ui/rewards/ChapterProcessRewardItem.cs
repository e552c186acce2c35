/*
 * Shows one progress gift in one of three states and claims it on a tap. Init stores the id and
 * fills the row, and Refresh derives the state from UserModel, both then and after a successful
 * claim. The dialog that lists the rows reads CanGet to find where to scroll.
 */
namespace Dragonship.UI.Rewards;

/// <summary>The gift for one sea: still ahead, ready, or taken.</summary>
public sealed class ChapterProcessRewardItem : Component
{
    Text mTitleText;
    SceneObject mNoFinishedObj, mCanGetRewardObj, mHaveGetRewardObj;
    GoodsItem[] mGoodItems;

    int mChapterPrecessId;

    Static_ChapterProgressReward_t? Row => StaticDataInterface.ChapterProgressReward.GetChapterReward(mChapterPrecessId);
    /// <summary>
    /// Read from the object that Refresh switches, so before Refresh it tells only how the template
    /// was set.
    /// </summary>
    public bool CanGet => mCanGetRewardObj.ActiveSelf;

    public void Init(int chapterProcessID)
    {
        mChapterPrecessId = chapterProcessID;
        if (Row is not { } row || StaticDataInterface.Chapter.GetChapter(row.ChapterID) is not { } chapter) return;
        mTitleText.Value = $"第{row.ChapterID}章-{chapter.Name}";
        var goods = GameFunction.GetGoodsInfo(row.RewardTypes, row.RewardIDs, row.RewardCounts);
        ShownGoods.Show(mGoodItems, goods);
        Refresh();
    }

    void Refresh()
    {
        // The sea itself counts as reached: with chapter 3 unlocked, gifts up to chapter 3 are
        // open. A missing row compares as false.
        var isReached = UserModel.Instance.mUnlockChapterID >= Row?.ChapterID;
        var isTaken = UserModel.Instance.mChapterProcessRewardIDs.Contains(mChapterPrecessId);
        mNoFinishedObj.SetActive(!isReached);
        mHaveGetRewardObj.SetActive(isReached && isTaken);
        mCanGetRewardObj.SetActive(isReached && !isTaken);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.ReceiveChapterReward(mChapterPrecessId, (code, goods) =>
        {
            // After any other code the row stays as it is and can be tapped again.
            if (code != ApiHelper.Done) return;
            GameFunction.OpenRewardDialog(goods);
            Refresh();
        });
    }
}
