/*
 * Runs the cup game from the play button to the last opened cup. ButtonClick fetches a game,
 * ShowPrizes lays the prizes open, CoverPrizes hides them and sets mIsStart, which lets
 * ShuffleTick move the cups. When the moves are used up, OpenCup lifts a first cup for free and a
 * second one after an advertisement; LiftCup, ShowTruth and GoOnPlaying follow one another through
 * callbacks, and EndGame resets the table. The flags mIsStart, mIsPlayChange, mIsOpenChoose and
 * mIsPlayOpenAnim decide which step is allowed, so they must change together with the steps.
 */
namespace Dragonship.MiniGames;

/// <summary>The cup shuffle: two of three cups hide a prize, and the octopus has eight arms to confuse the player.</summary>
public sealed partial class SanYuanGuiDongDialog : StopDialog
{
    const string Greeting = "来玩一局吧~", Farewell = "今天就玩到这儿，下回见~";
    /// <summary>
    /// RevealDelay has to stay below TruthTime: after a second miss GoOnPlaying ends the game at
    /// 0.25 seconds and clears mIsOpenBoxs, which RevealOthers still reads at 0.2.
    /// </summary>
    const float ReadTime = 0.4f, CoverTime = 0.23f, TruthTime = 0.25f, RevealDelay = 0.2f;
    const string CupSound = "Sound/HitWood.mp3", WonSound = "Sound/Victory.mp3", LostSound = "Sound/Defeat.mp3";

    /// <summary>Games left in this visit.</summary>
    int mCanPlayCount = 1;

    /// <summary>What stands at the bottom: "no second cup", the play button, a message while choosing, "start". And the way out when no game is left.</summary>
    SceneObject mPassObj, mNoStartObj, mCanOpenObj, mZunBeiStartObj, mLeaveObj;
    Text mRemainTxt;
    WanItem[] mWanItems;
    Figure mHost;

    /// <summary>The play button and its looks: games are left, or none.</summary>
    Image mBtStartImg;
    Sprite[] mBtSprites;

    /// <summary>
    /// Indices of the cups opened in this game, two at most. The count also tells whether the next
    /// cup is the free one or the one for an advertisement.
    /// </summary>
    readonly List<int> mIsOpenBoxs = [];

    /// <summary>A cup is being opened, or its content is still being shown: nothing else may happen.</summary>
    bool mIsPlayOpenAnim;
    /// <summary>
    /// mIsOpenChoose bars further cups from the moment one is lifted until GoOnPlaying or EndGame.
    /// mIsGuide waits for the next game that is fetched successfully.
    /// </summary>
    bool mIsOpenChoose, mIsGuide;

    public override bool IsGame => true;

    protected override void OnStart()
    {
        // Has to happen before the first move, since ResetShuffle returns the cups to these
        // places.
        foreach (var cup in mWanTrans) mInitPos.Add(cup.LocalPosition);
        ShowGroup(mNoStartObj);
        ShowGamesLeft();
        // Runs for the whole visit; the tick returns at once while mIsStart is false.
        StartScheduler(ShuffleTick, ShuffleInterval, -1);
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/SanYuanGuiDongDialog/DebugButtons.prefab", Object);
    }

    /// <summary>The tutorial's first game is an easy one.</summary>
    [ButtonCall]
    public void StartGuideEvent(string parameter) => mIsGuide |= parameter == "guide1860";

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "StartOnce" when mCanPlayCount <= 0: DialogManager.Instance.AddTipDialog("次数已用尽"); break;
            case "StartOnce":
                ApiHelper.StartPlaySanXianGuiDong(false, mIsGuide, (code, game) =>
                {
                    // On any other code nothing changes: the play button stays and a guide request
                    // is kept for the next try.
                    if (code == ApiHelper.Done) ShowPrizes(game);
                });
                break;
            case "StartGame": CoverPrizes(); break;
            case "LeftBtn": OpenCup(0); break;
            case "MiddleBtn": OpenCup(1); break;
            case "RightBtn": OpenCup(2); break;
            case "PassOnce" when !mIsPlayOpenAnim: EndGame(); break;
            case "Close": TryLeave(); break;
        }
    }

    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        mCanPlayCount++;
        ShowGamesLeft();
        DialogManager.Instance.AddTipDialog("GM 重置次数");
    }

    void TryLeave()
    {
        // An opening cup blocks the way out, a started game asks first, and otherwise the dialog
        // goes on at once.
        if (mIsPlayOpenAnim) DialogManager.Instance.AddTipDialog("正在开碗中");
        else if (mIsStart) DialogManager.Instance.AddPopDialog("是否确定退出？", GoOn, () => { });
        else GoOn();
    }

    // ---- before the shuffle

    void ShowPrizes(SanXianGuiDongInfo game)
    {
        mIsGuide = false;
        mChangeCount = game.times;
        // The factor stretches the time, so a larger one is slower: 0.1 seconds times 2 makes 0.2
        // seconds for each way.
        mTimer = mDefaultSpeed * game.speed;
        mActionTypes = game.actionTypes;
        mIsOpenBoxs.Clear();
        mIsStart = false;
        for (var i = 0; i < mWanItems.Length; i++)
        {
            var cup = mWanItems[i];
            cup.Init(game.goodsList[i], i, OpenCup);
            // Init closes the cup and enables both buttons, so the open look and the choice of
            // button have to be set after it.
            cup.SetSkeletonState("kai");
            cup.IsShowReward(true);
            cup.ShowWarClick(false);
        }
        AudioManager.Instance.PlaySound(CupSound, 0.5f);
        ShowGroup(mZunBeiStartObj);
        Say("记住一个奖励的位置，也许马上，它就是你的了");
    }

    void CoverPrizes()
    {
        // The group is hidden further down, so a second tap on "start" ends here and cannot
        // schedule the shuffle twice.
        if (!mZunBeiStartObj.ActiveSelf) return;
        Say("你可看仔细了~");
        StartSchedulerOnce(() => Say(""), ReadTime);
        foreach (var cup in mWanItems)
        {
            cup.SetSkeletonState("kouwan");
            cup.ShowGoodReward(false);
            cup.IsShowReward(false);
            cup.ShowWarClick(true);
        }
        ShowGroup(null);
        StartSchedulerOnce(() =>
        {
            AudioManager.Instance.PlaySound(CupSound);
            mHost.Play("shuffle");
            mIsStart = true;
        }, CoverTime);
    }

    // ---- the choice

    bool CanOpen(int cup) => mIsStart && !mIsOpenChoose && mChangeCount <= 0 && mIsOpenBoxs.Count < 2 && !mIsOpenBoxs.Contains(cup);

    void OpenCup(int cup)
    {
        // A running move blocks the first choice. LiftCup leaves mIsPlayChange set after the first
        // cup, so for the second cup the flag must not count.
        if (!CanOpen(cup) || mIsPlayChange && mIsOpenBoxs.Count == 0) return;
        if (mIsOpenBoxs.Count == 0) LiftCup(cup);
        // Whoever leaves the film early may choose again; the game may also have ended meanwhile.
        else GameFunction.ShowRewardAd(DataConstant.AdPosition_SanYuan_Add_OpenCount, () =>
        {
            if (this.IsAlive() && mIsOpenBoxs.Count == 1 && CanOpen(cup)) LiftCup(cup);
        });
    }

    void LiftCup(int cup)
    {
        // mIsPlayChange is raised here although no cup moves: it stops ShuffleTick, which would
        // otherwise write its question over the lines that follow.
        mIsPlayChange = mIsOpenChoose = mIsPlayOpenAnim = true;
        mIsOpenBoxs.Add(cup);
        mPassObj.SetActive(false);
        mWanItems[cup].OpenRewardSkeletonG(goods => ShowTruth(cup, goods));
        mWanItems[cup].ShowGoodReward(true);
    }

    void ShowTruth(int opened, GoodsInfo? goods)
    {
        Say(goods != null ? "眼力不错嘛，它是你的了。" : "差一点选中");
        AudioManager.Instance.PlaySound(goods != null ? WonSound : LostSound);
        var isLast = mIsOpenBoxs.Count == 2;
        if (isLast) StartSchedulerOnce(RevealOthers, RevealDelay);
        // After the first cup the other two get the advertisement sign: with cup 1 opened, these
        // are 0 and 2. After the second cup none has it.
        for (var i = 0; i < mWanItems.Length; i++) mWanItems[i].ShowAdObj(!isLast && i != opened);
        // If Settling is raised within the short wait, the prize is handed over then. The timer
        // removes the handler before it calls HandOver itself, so that a later Settling does not
        // give the prize again; removing it after a miss, when it was not added, does nothing.
        if (goods != null) AppEvents.Settling += HandOver;
        StartSchedulerOnce(() =>
        {
            AppEvents.Settling -= HandOver;
            if (goods == null) GoOnPlaying();
            else HandOver();
        }, TruthTime);

        void HandOver() => GameFunction.OpenRewardDialog(ApiHelper.UpdateGoods(goods, ShowRewardEffectType.None, default, PropChannelType.SanYuanGuiDong), GoOnPlaying);
    }

    void RevealOthers()
    {
        for (var i = 0; i < mWanItems.Length; i++)
        {
            if (mIsOpenBoxs.Contains(i)) continue;
            mWanItems[i].SetSkeletonState("kai");
            mWanItems[i].IsShowReward(true);
            mWanItems[i].ShowGoodReward(true);
            mWanItems[i].ShowAdObj(false);
        }
    }

    void GoOnPlaying()
    {
        // This also arrives as the callback of the reward dialog, when this dialog may be gone
        // already.
        if (!this.IsAlive()) return;
        mIsPlayOpenAnim = false;
        if (mIsOpenBoxs.Count == 2)
        {
            EndGame();
            return;
        }
        Say("观看广告，再开一次~");
        mIsOpenChoose = false;
        mPassObj.SetActive(true);
    }

    void EndGame()
    {
        mIsOpenBoxs.Clear();
        ResetShuffle();
        foreach (var cup in mWanItems) cup.ResetEmptyData();
        mIsOpenChoose = false;
        // A game is counted when it ends, not when it starts, and before ShowGamesLeft reads the
        // number.
        mCanPlayCount--;
        ShowGroup(mNoStartObj);
        ShowGamesLeft();
    }

    // ---- what is shown

    void ShowGamesLeft()
    {
        Say(mCanPlayCount > 0 ? Greeting : Farewell);
        mBtStartImg.Sprite = mBtSprites[mCanPlayCount > 0 ? 0 : 1];
        mLeaveObj.SetActive(mCanPlayCount <= 0);
    }

    void ShowGroup(SceneObject? shown)
    {
        // With null no group matches, so all of them are hidden.
        foreach (var group in new[] { mPassObj, mNoStartObj, mCanOpenObj, mZunBeiStartObj }) group.SetActive(group == shown);
    }

    void Say(string line)
    {
        var bubble = mRemainTxt.Object.Parent!;
        // ShuffleTick repeats its line on every tick, so the bubble pops up just for a changed
        // line or when it was hidden.
        var isNew = line.Length > 0 && (line != mRemainTxt.Value || !bubble.ActiveSelf);
        mRemainTxt.Value = line;
        bubble.SetActive(line.Length > 0);
        if (!isNew) return;
        bubble.KillTweens();
        bubble.LocalScale = new(0.6f);
        bubble.TweenScale(1, 0.25f).With(Ease.OutBack);
    }
}
