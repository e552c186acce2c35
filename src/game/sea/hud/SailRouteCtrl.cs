/*
 * Shows the route bar by polling the player's model each frame and redrawing only what differs
 * from the values remembered from the last pass. Ship name, chapter title, progress and fight
 * icons are each checked on their own, while the fight power is written at the start and again on
 * a message. The icons are filled and placed here, but each switches and fades its own pictures in
 * its own frame step.
 */
using System.Globalization;
using System.Numerics;

namespace Dragonship.Sea;

/// <summary>The chapter's way as a bar: how much of the sea is explored, the fights on it, and the boss at its end.</summary>
public sealed class SailRouteCtrl : CustomBehaviour, IMessageHandler
{
    SceneObject mSignCursorTran, mSignStartRectTran, mSignEndRectTran, mBoosStartAdjustTran, mBoosEndAdjustTran;
    SailPointIconWidget[] mSailPointIconWidgets;
    Text mChapterIndex, mChapterName, mFightPowerTxt, mProcessTxt, mShipNameTxt;
    Image mProcessFill;
    SceneObject mBossButton;

    /// <summary>What is shown, so that only a change is worked out.</summary>
    int mChapterID = -1000, mShipStage = -1, mChapterLevelId = -1000;
    float shownExplore = -1;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO, this);

    // At once, or the scene's first frame would show the template's own words.
    protected override void OnStart()
    {
        RefreshFightPower();
        Refresh();
    }

    /// <summary>
    /// Pairs with the listener added in OnCreate; the manager would otherwise keep a reference to a
    /// destroyed object.
    /// </summary>
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);
    /// <summary>
    /// The route is not looked at, so a second message registered here would refresh the fight
    /// power too.
    /// </summary>
    public void MessageCallbackHandler(string route, object? msg) => RefreshFightPower();

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        Refresh();
    }

    void Refresh()
    {
        RefreshShipName();
        RefreshChapter();
        RefreshProcess();
        RefreshPoints();
    }

    void RefreshFightPower() => mFightPowerTxt.Value = GameFunction.GetScienceNumberNormalFont((long)RunningManager.Instance.CurFightPower);

    void RefreshShipName()
    {
        var stage = UserModel.Instance.mShipStage;
        if (stage == mShipStage) return;
        mShipStage = stage;
        // A stage without a row of its own takes its name from GetLastData.
        mShipNameTxt.Value = (StaticDataInterface.ShipData.GetShipData(stage) ?? StaticDataInterface.ShipData.GetLastData()).Name;
    }

    void RefreshChapter()
    {
        if (UserModel.Instance.mUnlockChapterID == mChapterID) return;
        // Remembered before the row is looked up: a chapter without one leaves the former title
        // standing until the id changes.
        mChapterID = UserModel.Instance.mUnlockChapterID;
        mBossButton.SetActive(!UserModel.Instance.HasPassedAllChapters());
        if (StaticDataInterface.Chapter.GetChapter(mChapterID) is not { } row) return;
        mChapterIndex.Value = $"第{row.Id}章：";
        mChapterName.Value = row.Name;
        var place = mChapterName.Object.Rect!;
        // The name begins where the index ends, so the index needs its new text before its width
        // is read.
        place.AnchoredPosition = mChapterIndex.Object.Rect!.AnchoredPosition + new Vector2(mChapterIndex.PreferredSize.X, 0);
    }

    void RefreshProcess()
    {
        var explored = UserModel.Instance.mSailExplore;
        if (explored == shownExplore) return;

        // The text has one decimal; between its steps only the picture moves.
        if (MathF.Round(explored, 1) != MathF.Round(shownExplore, 1) || shownExplore < 0)
            mProcessTxt.Value = "已探索 " + explored.ToString("0.0", CultureInfo.InvariantCulture) + "%";
        // Set only after the text test above, which needs the former value: 42.31 to 42.34 keeps
        // "42.3", 42.34 to 42.36 writes "42.4".
        shownExplore = explored;
        mProcessFill.FillAmount = explored / 100;
        var (start, end) = (mSignStartRectTran.Position, mSignEndRectTran.Position);
        // With the signs at X 100 and 500 and 25 explored, the cursor stands at 200; its height
        // stays that of the start sign.
        mSignCursorTran.Position = start with { X = start.X + (end.X - start.X) * explored / 100 };
        mSignCursorTran.SetActive(explored != 100);
    }

    void RefreshPoints()
    {
        // Without a chapter row nothing is remembered, so the next frame tries again.
        if (UserModel.Instance.mUnlcokLevelID == mChapterLevelId || StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID) is not { } row) return;
        mChapterLevelId = UserModel.Instance.mUnlcokLevelID;
        var levels = CellLists.Numbers(row.BattleLevelID);
        var start = mBoosStartAdjustTran.Position.X;
        for (var i = 0; i < mSailPointIconWidgets.Length; i++)
        {
            mSailPointIconWidgets[i].Object.SetActive(i < levels.Count);
            if (i >= levels.Count) continue;
            mSailPointIconWidgets[i].InitPointIcon(levels[i], i == levels.Count - 1);
            // Must follow InitPointIcon, which loads the progress that SetPos reads: start 100,
            // width 400 and progress 50 give 300.
            mSailPointIconWidgets[i].SetPos(start, mBoosEndAdjustTran.Position.X - start);
        }
    }

    [ButtonCall]
    void ButtonClick(string parameter)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (parameter == "battleBoss" && BattleManager.Instance.MayBegin(Venture.Level))
            DialogManager.Instance.CreateDialog(Constant.ChallengeDialog, new()
            {
                ["chapterID"] = UserModel.Instance.mUnlockChapterID,
                ["challengeType"] = ChallengeType.BossChallenge,
            });
    }
}
