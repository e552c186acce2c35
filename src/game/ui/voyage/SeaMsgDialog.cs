/*
 * Fills the sea map's panel from the player's progress and the static tables, and starts the next
 * fight from it. Init builds the road once, then shows the next level, the power, the exploration
 * and the parts that fit the player's progress. From then on OnFrame keeps the exploration label,
 * the challenge button and the waiting text current, while ShowPower can be called from outside to
 * compare the power again. Button sends the challenge through ApiHelper.StartBattle, and the reply
 * comes to StartFight, which begins the battle.
 */
namespace Dragonship.UI.Voyage;

/// <summary>The panel of the sea map: the road of a chapter's fights, what the next one asks for and pays, and the way into it.</summary>
public sealed class SeaMsgDialog : Component
{
    SceneObject mContent, mAllPass, mSign;
    SceneObject[] mAboutNextFight;
    RoadCtr mRoadCtr;
    Text mExploreValueTxt, mUnlockContentTxt, mAttributeValueTxt, mFightPowerTxt, mWaitTxt;
    Image mLevelDifficultyImg;
    GoodsItem[] mGoodsItems;
    ReadyLook mChallengeButton;
    int mCurChapterID, mMaxPage;
    long mLeverNeedPower, mFightPower;
    bool mIsCreate;
    (int Near, int Full) shownExplored = (-1, -1);

    /// <summary>A fight begins.</summary>
    public event Action? OnCloseSeaMap;

    /// <summary>The panel was put away.</summary>
    public Action? mCallBack;

    static UserModel Player => UserModel.Instance;

    protected override void OnStart()
    {
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/SeaMapDialog/DebugButtons.prefab", Object);
    }

    public void Init(int chapterID, bool isOpen)
    {
        (mCurChapterID, mMaxPage) = (chapterID, StaticDataInterface.Chapter.Rows.Count);
        // With isOpen false the panel keeps the visibility that it has, and its contents are still
        // filled.
        if (isOpen) Object.SetActive(true);
        var isAllPassed = Player.HasPassedAllChapters();
        BuildRoad(isAllPassed);

        var opens = StaticDataInterface.Chapter.GetUnlockContent(Player.mUnlockChapterID);
        mUnlockContentTxt.Value = opens ?? "";
        // The label's parent is switched, so whatever frames the text disappears with it when the
        // chapter unlocks nothing.
        mUnlockContentTxt.Object.Parent!.SetActive(!string.IsNullOrEmpty(opens));
        // ShowNextLevel goes first because it sets mLeverNeedPower, which ShowPower compares with
        // the ship's power.
        ShowNextLevel();
        ShowPower();

        mAllPass.SetActive(isAllPassed);
        mSign.SetActive(!isAllPassed);
        foreach (var part in mAboutNextFight) part.SetActive(!isAllPassed);
        mChallengeButton.Object.SetActive(!isAllPassed);
        // No real exploration gives -1, so the next call redraws even if the percent is the same
        // as at the last opening.
        shownExplored = (-1, -1);
        ShowExplored(isAllPassed);
    }

    // The ship sails on beneath the chart, so the next fight may come within reach while the player looks at it.
    protected override void OnFrame(float time) => ShowExplored(Player.HasPassedAllChapters());

    void ShowExplored(bool isAllPassed)
    {
        // The label goes by the nearest percent, but a fight opens only with the full one.
        var explored = isAllPassed ? (Near: 100, Full: 100) : (Near: (int)MathF.Round(Player.mSailExplore), Full: (int)Player.mSailExplore);
        // Both numbers count: between 49.7 and 50 the label stays at 50%, but Full goes from 49 to
        // 50 and the button must be asked again. Frames that change neither number stop here.
        if (explored == shownExplored) return;
        shownExplored = explored;
        mExploreValueTxt.Value = $"{explored.Near}%";
        var isReady = GameFunction.IsUnlockLevelID(Player.mUnlcokLevelID, false);
        mChallengeButton.Show(isReady);
        var needed = GameFunction.GetLevelIdRequireExplore(Player.mUnlcokLevelID);
        // If 50 is needed, 49.2 shows as 49% and the text names the goal. 49.7 already shows as
        // 50%, so naming the goal would contradict the label, and the text asks for a few more
        // steps instead.
        var wait = explored.Near < needed ? $"探索到{needed}%" : "再走几步，";
        mWaitTxt.Value = isReady || isAllPassed ? "" : $"{wait}\n就能开战";
    }

    void Close()
    {
        Object.SetActive(false);
        mCallBack?.Invoke();
    }

    void BuildRoad(bool isAllPassed)
    {
        // The road is built by the first call and kept; a later Init does not replace it.
        if (mIsCreate) return;
        mIsCreate = true;
        var rows = StaticDataInterface.Chapter.GetAllChapter();
        var row = StaticDataInterface.Chapter.GetChapter(isAllPassed ? mCurChapterID : Player.mUnlockChapterID);
        if (row == null) return;
        var road = mRoadCtr.Object.Instantiate(mContent).GetComponent<RoadCtr>()!;
        road.Object.SetActive(true);
        // The second argument runs through 0, 1, 2 by the chapter's place in the table, so the row
        // at index 4 gets 1; with all chapters passed it is fixed at 1. The callback hangs the
        // ship's sign on the point that the road hands over, and the sign takes its place relative
        // to that point.
        road.Init(row, isAllPassed ? 1 : rows.IndexOf(row) % 3, point => mSign.SetParent(point, keepWorldPlace: false));
    }

    void ShowNextLevel()
    {
        var level = StaticDataInterface.Level.GetChapter(Player.mUnlcokLevelID);
        // Without a level the need is 0 and the rewards are empty, so any power from 0 up counts
        // as enough and the danger picture stays hidden.
        mLeverNeedPower = level?.TargetAttributeScore ?? 0;
        mAttributeValueTxt.Value = GameFunction.GetScienceNumberNormalFont(mLeverNeedPower);
        var rewards = level == null ? [] : GameFunction.GetGoodsInfo(level.FirstRewardTypes, level.FirstRewardIDs, level.FirstRewardCounts);
        ShownGoods.Show(mGoodsItems, rewards);
    }

    /// <summary>Whether the ship is strong enough for the next fight.</summary>
    public void ShowPower()
    {
        // The fraction is cut off before the comparison, so the shown number and the judged number
        // are the same.
        mFightPower = (long)RunningManager.Instance.CurFightPower;
        mFightPowerTxt.Value = GameFunction.GetScienceNumberNormalFont(mFightPower);
        var danger = GetDifficulty(mFightPower, mLeverNeedPower);
        mLevelDifficultyImg.Object.SetActive(danger != LevelDifficulty.None);
        if (danger != LevelDifficulty.None)
            EngineHelper.UpdateSprite($"Dialog/SeaMsgDialog/Image/txt_map_weixian{(danger == LevelDifficulty.Hard ? "" : "2")}.png", mLevelDifficultyImg);
    }

    public static LevelDifficulty GetDifficulty(long power, long needed)
    {
        // The configured margin says how far the need may exceed the power and still be Hard; 0
        // stands for a factor of 2.1. With a margin of 0.5 and a need of 1000, a power of 700
        // gives 1050 and is Hard, while 600 gives 900 and is VeryHard.
        var margin = StaticDataInterface.Configs.GetFloatDataById("LeverPowerValue");
        if (power >= needed) return LevelDifficulty.None;
        return (margin == 0 ? 2.1f : margin + 1) * power >= needed ? LevelDifficulty.Hard : LevelDifficulty.VeryHard;
    }

    [ButtonCall]
    public void Button(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") Close();
        else if (name == "LeftDrag" && mCurChapterID > 0) mCurChapterID--;
        else if (name == "RightDrag" && mCurChapterID < mMaxPage) mCurChapterID++;
        else if (name == "challenge" && !Player.HasPassedAllChapters() && BattleManager.Instance.MayBegin(Venture.Level)) ApiHelper.StartBattle(Player.mUnlcokLevelID, StartFight);
    }

    void StartFight(int code, BattleChapterData? fight)
    {
        // The fight is read only after a reply of Done; with any other code the panel stays as it
        // is. The handlers of OnCloseSeaMap are handed on for BeginFightCovered to use, not called
        // here.
        if (code == ApiHelper.Done) BattleManager.Instance.BeginFightCovered(fight!, OnCloseSeaMap);
    }

    /// <summary>For those who test the game: wins the next level at once.</summary>
    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        // Read once, so that the start, the end and the tip name the same level even if the win
        // moves the player on.
        var level = Player.mUnlcokLevelID;
        ApiHelper.StartBattle(level, null);
        ApiHelper.EndBattle(level, true, 1, null);
        DialogManager.Instance.AddTipDialog($"GM通过{level}");
    }
}
