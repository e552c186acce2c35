/*
 * Presents a fight with its enemy, a warning and the rewards, and starts it. OnStart finds the
 * level, from the chapter for a boss or from the "levelInfo" parameter, and then draws the rest
 * from it. OnFrame keeps the fight button up to date. ButtonClick asks BattleManager whether a
 * fight may begin, then has ApiHelper start it, and StartFight enters it with the data that comes
 * back.
 */
namespace Dragonship.UI.Voyage;

/// <summary>Somebody bars the way: who, and what there is to win.</summary>
public sealed class ChallengeDialog : StopDialog
{
    const string Pictures = "Dialog/EventDialog/Res/";

    Image mTitleImg, mBossIcon, mNormalContentImg;

    /// <summary>Raiders, a strong enemy, the boss of the sea.</summary>
    Sprite[] mTitleSprites;
    SceneObject mBossSpecialObj, mNormalSpecialObj;
    GoodsItem[] mGoodItems;
    Text[] mWords;
    ReadyLook mFightButton;
    /// <summary>
    /// -1 means not known; a level ID that has no row ends OnStart with a logged error.
    /// </summary>
    int mLevelID = -1, mChapterID = -1;
    ChallengeType mChallengeType;

    protected override void OnStart()
    {
        mChallengeType = GetParameter<ChallengeType>("challengeType");
        if (mChallengeType == ChallengeType.BossChallenge)
        {
            mChapterID = GetParameter<int>("chapterID");
            // The boss is the last level of the chapter's list: 101, 102, 103 gives 103. An empty
            // list gives -1.
            mLevelID = Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(mChapterID)?.BattleLevelID).LastOrDefault(-1);
        }
        // Comes second on purpose: a level given with the dialog wins over the one found through
        // the chapter.
        if (GetParameter<LevelInfo>("levelInfo") is { } info) mLevelID = info.levelID;
        if (StaticDataInterface.Level.GetChapter(mLevelID) is not { } level)
        {
            Log.Error($"不存在的{mLevelID}");
            return;
        }
        ShowEnemy();
        ShowDanger(level);
        var rewards = GameFunction.GetGoodsInfo(level.FirstRewardTypes, level.FirstRewardIDs, level.FirstRewardCounts);
        ShownGoods.Show(mGoodItems, rewards);
    }

    void ShowEnemy()
    {
        var isBoss = mChallengeType == ChallengeType.BossChallenge;
        mBossSpecialObj.SetActive(isBoss);
        mNormalSpecialObj.SetActive(!isBoss);
        // Challenge types count from 1 and the titles from 0. A type without a title keeps the
        // picture that is there.
        if (mTitleSprites.ElementAtOrDefault((int)mChallengeType - 1) is { } title) mTitleImg.Sprite = title;
        mTitleImg.SetNativeSize();
        if (isBoss) EngineHelper.UpdateSprite($"{Pictures}{StaticDataInterface.Chapter.GetChapter(mChapterID)!.BossIcon}.png", mBossIcon);
        else EngineHelper.UpdateSprite($"{Pictures}img_shijian_{(mChallengeType == ChallengeType.EliteChallenge ? "zaoyuqiangdi" : "zaoyuxiji")}.png", mNormalContentImg);
    }

    // What the sea map would mark on this fight.
    void ShowDanger(Static_Level_t level)
    {
        // Uses the sea map's own measure, so that both judge a fight alike. The easier grades give
        // null and leave the words untouched.
        var warning = SeaMsgDialog.GetDifficulty((long)RunningManager.Instance.CurFightPower, level.TargetAttributeScore) switch
        {
            LevelDifficulty.Hard => "对面比咱们壮些，这一仗不好打。",
            LevelDifficulty.VeryHard => "对面比咱们壮太多，现在打多半要沉船。",
            _ => null,
        };
        if (warning == null) return;
        foreach (var words in mWords) words.Value = warning;
    }

    // The ship may still explore while the player looks at the boss.
    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        // A fight that is not the boss is ready at once. The boss needs both: his level is the one
        // the player has reached, and it counts as unlocked. Tested each frame, since that can
        // change while the dialog is open.
        mFightButton.Show(mChallengeType != ChallengeType.BossChallenge || mLevelID == UserModel.Instance.mUnlcokLevelID && GameFunction.IsUnlockLevelID(mLevelID, false));
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "Close") Close();
        // "Close" also ends here, as it is neither of the two fight buttons.
        if (GetDestroy() || name is not ("ChallengeBoss" or "ChallengeNormal")) return;

        // The boss is the last fight of his sea: the victory counts, and pays once.
        var isBoss = name == "ChallengeBoss" || mChallengeType == ChallengeType.BossChallenge;
        // Asked before the request, so that a refused fight never reaches ApiHelper. The boss is
        // asked for as a level, the others as a stop.
        if (!BattleManager.Instance.MayBegin(isBoss ? Venture.Level : Venture.Stop)) return;
        if (isBoss) ApiHelper.StartBattle(mLevelID, StartFight);
        else ApiHelper.StartBattleChallage(mLevelID, StartFight);
    }

    static void StartFight(int code, BattleChapterData? fight)
    {
        // The fight data is used without a null test, which relies on Done coming with data. Any
        // other code leaves the dialog as it is.
        if (code == ApiHelper.Done) BattleManager.Instance.BeginFight(fight!);
    }
}
