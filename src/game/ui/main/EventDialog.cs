/*
 * Shows one waiting event with the rewards of both answers and carries out the answer the player
 * gives. OnStart finds the event by its "eventUid" parameter and fills the texts, icons and point
 * display. ButtonClick leads to Choose, directly or after a video, and Choose pays out and closes
 * only once ApiHelper reports success. The preview and the payment both take their goods from
 * GetReward, so a change to the amounts belongs there.
 */
namespace Dragonship.UI.Main;

/// <summary>A little event on board: the player agrees, for a point or a video, or declines. Both pay.</summary>
public sealed class EventDialog : BaseDialog
{
    const int LastChapterOfHalfWood = 2;

    Text mDescribe, mFreeNum, mFreeTime, mAgreeTxt, mDisagreeTxt, mAdsButtonDes, mMultRewardCountTxt, mSingleRewardCountTxt;
    Image mContentImg, mMultRewardIcon, mSingleRewardIcon;

    /// <summary>The mark of a free choice, and that of a video.</summary>
    SceneObject Free, Ad;

    TrainEventInfo mTrainEventInfo;
    Static_MantisEvent_t mEventData;

    static UserModel Player => UserModel.Instance;

    protected override void OnStart()
    {
        // Without a waiting event or its table row the dialog closes at once. The two fields stay
        // unset then, so nothing that reads them may run before this check.
        if (!Player.mTrainEventInfos.TryGetValue(GetParameter<long>("eventUid"), out var waiting)
            || StaticDataInterface.MantisEvent.GetMantisEvent(waiting.eventID) is not { } row)
        {
            DialogManager.Instance.DestroyDialog(this);
            return;
        }
        (mTrainEventInfo, mEventData) = (waiting, row);
        mDescribe.Value = row.Describe;
        EngineHelper.UpdateSprite($"Dialog/EventDialog/Res/{row.Icon}.png", mContentImg);
        (mAgreeTxt.Value, mDisagreeTxt.Value, mAdsButtonDes.Value) = (row.OptionDescribe1, row.OptionDescribe2, row.IsShowAdsDes > 0 ? row.RewardDes : "");
        ShowReward(isAgreed: true, mMultRewardIcon, mMultRewardCountTxt);
        ShowReward(isAgreed: false, mSingleRewardIcon, mSingleRewardCountTxt);
        ShowPoints();
        // The call above fills the display at once; the scheduler then renews the countdown and
        // the marks every second.
        StartScheduler(ShowPoints, 1, -1);
    }

    void ShowPoints()
    {
        var (points, left) = (Player.mTrainEventPointCount, Player.mTrainEventPointDownTime);
        var most = StaticDataInterface.Configs.GetLongDataById("EventPointMax");
        mFreeNum.Value = $"免费次数:{points}/{most}";
        // Minutes and seconds have two digits: 125 seconds left give 02:05. With the points at
        // their maximum the line is empty.
        mFreeTime.Value = points < most ? $"{left / 60 % 60:d2}:{left % 60:d2}后次数+1" : "";
        Free.SetActive(points > 0);
        Ad.SetActive(points < 1);
    }

    // What comes in a box stays a surprise: only the closed box shows.
    void ShowReward(bool isAgreed, Image icon, Text count)
    {
        // The picture follows the event's reward type for both answers. A type without one here
        // gives null, and the icon then comes from the goods' own table row, without a count.
        var picture = (RewardType)mTrainEventInfo.rewardType switch
        {
            RewardType.GetGold => "jinbi",
            RewardType.GetDiamond => "yuanbao",
            RewardType.GetFood => "rou",
            RewardType.GetWood => "mucai",
            RewardType.GetTechnology => "kejidian",
            _ => null,
        };
        var reward = GetReward(isAgreed);
        var file = picture != null ? "img_tongyong_" + picture : StaticDataInterface.Props.GetProps(reward?.ID ?? "")?.BigIcon;
        icon.Object.SetActive(reward != null && file != null);
        count.Object.SetActive(reward != null && picture != null);
        if (reward == null || file == null) return;
        Icons.Show("PropIcons/" + file, icon);
        count.Value = GameFunction.GetScienceNumberNormalFont(reward.count);
    }

    GoodsInfo? GetReward(bool isAgreed)
    {
        var row = mEventData;
        // Declining pays the second set of goods, never halved. Of either set only the first entry
        // is used.
        if (!isAgreed) return GameFunction.GetGoodsInfo((GoodsType)row.Reward2Types, row.Reward2IDs, row.Reward2Count)?.FirstOrDefault();
        // Wood for agreeing is halved up to and including chapter 2: a row of 500 pays 250 there
        // and 500 from chapter 3 on.
        var isHalf = row.RewardType == (int)RewardType.GetWood && Player.mUnlockChapterID <= LastChapterOfHalfWood;
        return GameFunction.GetGoodsInfo((GoodsType)row.Reward1Types, row.Reward1IDs, isHalf ? row.Reward1Count / 2 : row.Reward1Count)?.FirstOrDefault();
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "disagree") Choose(isAgreed: false);
        else if (name != "agree") return;
        else if (Player.mTrainEventPointCount > 0) Choose(isAgreed: true);
        else GameFunction.ShowRewardAd(DataConstant.AdPosition_GetEventPointCount, () =>
        {
            // The point is booked even if the dialog has gone during the video; only the choice
            // needs it alive.
            Player.UpdateTrainPoint(1);
            if (this.IsAlive()) Choose(isAgreed: true, isAd: true);
        });
    }

    [ButtonCall]
    public void CloseBtnClick()
    {
        // Closing makes no choice: nothing is sent or paid.
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }

    /// <summary>
    /// The answer goes out as 1 for agreeing and 2 for declining. On any result but Done nothing is
    /// paid and the dialog stays open for another try.
    /// </summary>
    void Choose(bool isAgreed, bool isAd = false) => ApiHelper.ExectTrainEvent(mTrainEventInfo.eventUID, isAgreed ? 1 : 2, isAd, code =>
    {
        if (code != ApiHelper.Done) return;
        if (GetReward(isAgreed) is { } reward)
        {
            var gained = ApiHelper.UpdateGoods(reward, isAgreed ? PropChannelType.EventAgree : PropChannelType.EventDisagree);
            // Compares by the order of RewardType, so moving its members changes which rewards get
            // a dialog of their own.
            if (mEventData.RewardType >= (int)RewardType.GetCollectionAnimal) GameFunction.OpenRewardDialog(gained);
        }
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_EXEC_TRAIN_EVENT);
        DialogManager.Instance.DestroyDialog(this);
    });
}
