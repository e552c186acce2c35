/*
 * Shows the outcome of a fight and leads the player out of it. OnStart picks the winning or losing
 * side. After a victory, Collect hands the reward multiple to the ship's exit and closes the
 * dialog. After a defeat, Leave reports the result by type of fight, OnSettled waits for the
 * answer, and GoBack restores the sea behind a cover and opens what comes next. Retry begins the
 * same fight again. These ways out share isLeaving, which only a failed settlement clears.
 */
namespace Dragonship.UI.Results;

/// <summary>How a fight ended. A victory is collected and paid when the ship has left; a defeat is settled here.</summary>
public sealed class ChapterEndDialog : BaseDialog
{
    UpMySelf mUpMySelf;
    Figure mWinBanner, mLoseBanner;
    SceneObject mWinObj, mLoseObj;
    GoodsItem[] mGoodItems;
    bool mIsWin;
    int mlevelId;

    /// <summary>Whether leaving leads back to the screen that the fight came from.</summary>
    bool mIsNeedOpenOldDialog = true;

    // Covers and films take their time; a second tap must not settle or collect again.
    bool isLeaving;

    static BattleManager Manager => BattleManager.Instance;
    static BattleChapterData? Fight => Manager.mCurBattleChapterData;

    protected override void OnStart()
    {
        mlevelId = GetParameter<int>("chapterID");
        mIsWin = GetParameter<bool>("isWin");
        mWinObj.SetActive(mIsWin);
        mLoseObj.SetActive(!mIsWin);
        if (mIsWin) ShowVictory();
        else ShowDefeat();
    }

    void ShowVictory()
    {
        Raise(mWinBanner, "shengli", "shengli2");
        AudioManager.Instance.PlaySound("Sound/BattleWin.mp3");
        // Without a reward row the banner and sound still play, and the cells stay untouched.
        if (FindRewards() is not { } rewards) return;
        ShownGoods.Show(mGoodItems, rewards);
    }

    void ShowDefeat()
    {
        Raise(mLoseBanner, "shibai", "shibai2");
        AudioManager.Instance.PlaySound("Sound/BattleLose.mp3");
        if (Manager.mScene.IsAlive()) Manager.mScene.SetShipPartCameraMsg(); // else the high panel would cut the hull off
        // UpMySelf calls this before it covers the screen for the dialog the player chose. The
        // flag must be cleared before Leave, or GoBack would also open the sea map or dungeon
        // list.
        mUpMySelf.Register(() =>
        {
            mIsNeedOpenOldDialog = false;
            Leave();
        });
    }

    /// <summary>
    /// The first clip plays once and the queued one then loops for as long as the banner is shown.
    /// </summary>
    static void Raise(Figure banner, string clip, string next)
    {
        banner.Play(clip, loop: false);
        banner.Queue(next, loop: true);
    }

    List<GoodsInfo>? FindRewards()
    {
        // A dungeon is looked up by the level of the current fight, all else by the chapterID that
        // the dialog was opened with.
        if (Fight?.battleType == BattleType.Dungeon)
        {
            if (StaticDataInterface.Dungeon.GetDungeonData(Fight.levelID) is { } dungeon) return GameFunction.GetGoodsInfo(dungeon.RewardTypes, dungeon.RewardIDs, dungeon.RewardCounts);
            Log.Error($"Dungeon不存在的{Fight.levelID}");
            return null;
        }
        if (StaticDataInterface.Level.GetChapter(mlevelId) is { } level) return GameFunction.GetGoodsInfo(level.FirstRewardTypes, level.FirstRewardIDs, level.FirstRewardCounts);
        Log.Error($"不存在的{mlevelId}");
        return null;
    }

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (param)
        {
            case "Leave": Leave(); break;
            // When MayBegin refuses, no case matches and the tap only makes its sound.
            case "Retry" when Manager.MayBegin(Venture.Retry): Watch(DataConstant.AdPosition_EndBattle_Retry, Retry); break;
            case "OneReward": Collect(1); break;
            case "MultReward": Watch(DataConstant.AdPosition_EndBattle_ThreeReward, () => Collect(3)); break;
        }
    }

    /// <summary>
    /// The dialog may be gone by the time the ad ends; then the action is dropped.
    /// </summary>
    void Watch(string position, Action then) => GameFunction.ShowRewardAd(position, () =>
    {
        if (this.IsAlive()) then();
    });

    void Collect(int multiple)
    {
        if (isLeaving) return;
        isLeaving = true;
        // Without ship data there is no exit to start, and the dialog just closes.
        Manager.mBattleShipObjectData?.StartExit(multiple);
        DialogManager.Instance.DestroyDialog(this);
    }

    /// <summary>The same fight, as it was begun.</summary>
    void Retry()
    {
        // The lock is set only once there is a fight to repeat, so a tap without one does not
        // block the other buttons.
        if (isLeaving || Fight == null) return;
        isLeaving = true;
        Manager.BeginFightCovered(Fight, ReturnToSea);
    }

    void Leave()
    {
        if (isLeaving) return;
        isLeaving = true;
        // Each of the three known types is settled as a defeat. With no current fight, or one of
        // another type, nothing is reported and the dialog simply closes.
        switch (Fight?.battleType)
        {
            case BattleType.Dungeon: ApiHelper.EndDungeon(Fight.levelID, Manager.GetRewardStage(isWin: false), OnSettled); break;
            case BattleType.Challenge: ApiHelper.EndBattleChallage(mlevelId, false, 1, OnSettled); break;
            case BattleType.LevelId: ApiHelper.EndBattle(mlevelId, false, 1, OnSettled); break;
            default: DialogManager.Instance.DestroyDialog(this); break;
        }
    }

    void OnSettled(int code, List<GoodsInfo> goods)
    {
        // After success the lock stays on while the cover closes. Any other code takes it off, so
        // that the player can try again.
        if (code == ApiHelper.Done) TransitionScene.Instance.DoMaskOut(GoBack);
        else isLeaving = false;
    }

    void GoBack()
    {
        ReturnToSea();
        DialogManager.Instance.DestroyDialog(this);
        // A challenge sails on whether or not the player chose a way to grow stronger, so it is
        // tested before the flag. For the other types the flag decides whether the sea map or the
        // dungeon list opens again.
        if (Fight!.battleType == BattleType.Challenge) StopDialog.GoOnSail();
        else if (!mIsNeedOpenOldDialog) return;
        else if (Fight.battleType == BattleType.LevelId) DialogManager.Instance.CreateDialog(Constant.SeaMapDialog, new() { ["isPassChapter"] = false });
        else DungeonFight.OpenList(Fight.levelID);
    }

    /// <summary>The ship sails again, as before the fight.</summary>
    internal static void ReturnToSea()
    {
        // Also handed to BeginFightCovered by Retry, so it must not rely on this dialog. Without a
        // living scene there is nothing to restore.
        if (!Manager.mScene.IsAlive()) return;
        Manager.SailStart();
        Manager.mScene.EndFight();
        Manager.StopShipAllAct();
        Manager.mScene.mSeaSceneObject.SetActive(true);
        Manager.ResetAllTurretAngle();
    }
}
