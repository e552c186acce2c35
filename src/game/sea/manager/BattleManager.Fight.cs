namespace Dragonship.Sea;

// How a fight begins, waits, and ends. What it earns is paid by the result dialogs and when the ship has left.
public partial class BattleManager
{
    const float WaitOrdinary = 4, WaitBoss = 6;

    float mWaitFightStartTimer;
    int mWaitFightStartState;

    /// <summary>The ship approaches; nobody shoots yet.</summary>
    public bool mIsWaitFightStart;

    bool IsFinished => mBattleState is BattleState.BATTLE_WIN or BattleState.BATTLE_LOSE;
    bool IsDungeon => mCurBattleChapterData?.battleType == BattleType.Dungeon;
    Static_Dungeon_t? Dungeon => IsDungeon ? StaticDataInterface.Dungeon.GetDungeonData(mCurBattleChapterData!.levelID) : null;

    /// <summary>By this row the fight opens and its first wave waits: the player's next level, whatever level is fought.</summary>
    bool IsOrdinaryFight => StaticDataInterface.Level.GetChapter(Dungeon?.LevelID ?? UserModel.Instance.mUnlcokLevelID)?.ChapterType == 1;

    /// <summary>Begins the fight that <see cref="mCurBattleChapterData"/> tells of.</summary>
    public void StartFight()
    {
        ClearStatistics();
        InitBattleProcessData();
        unreadEnemies.Clear();
        foreach (var id in mBattleWaveDataList.SelectMany(wave => wave.Enemies).Distinct()) unreadEnemies.Enqueue(id);
        mIsSail = false;
        InitBattleStart();
        mSailState = SailState.STOP;
        mBattleShipObjectData!.EndMove();
        mIsGameOver = mIsGameFinish = HasWon = false;
        mBattleResult = -1;
        RaiseShip();
        mUnusualFightTimer = mTotalTime = 0;
        mRepairEventTimer = StaticDataInterface.Configs.GetFloatDataById("BattleRepairAwakeColdTime");
    }

    public void StartWaitFightStart()
    {
        EndWaitFightStart();
        mIsWaitFightStart = true;
    }

    public void EndWaitFightStart()
    {
        mIsWaitFightStart = false;
        mWaitFightStartTimer = mWaitFightStartState = 0;
    }

    void UpdateWaitFightStart(float time)
    {
        if (!mIsWaitFightStart) return;
        switch (mWaitFightStartState)
        {
            case 0:
                mWaitFightStartState = 1;
                break;
            case 1:
                mWaitFightStartTimer += time;
                if (mWaitFightStartTimer >= (IsOrdinaryFight ? WaitOrdinary : WaitBoss)) mWaitFightStartState = 2;
                break;
            case 2:
                EndWaitFightStart();
                mScene.CreateEffectUnit(IsOrdinaryFight ? "FightStart" : "BossStart", default, 0, 1);
                mScene.ShowBattleUi();
                break;
        }
    }

    /// <summary>Whether the last fight was won; the crew is glad of it until the ship sails on.</summary>
    public bool HasWon { get; private set; }

    /// <summary>Ends the fight, once, and shows how it went.</summary>
    public void GameFinish(bool isFlee, bool isGmSkip)
    {
        if (IsFinished) return;
        var isWin = HasWon = !isFlee && mBattleResult != 0;
        var ship = mBattleShipObjectData!;
        if (!isWin) ship.AttributeComponent.SetAbilityByType(AttributeType.Hp, 1);
        else
        {
            ship.mShipComponent.ShowFires(0);
            BattleCrewObjectData.GatherToCheer();
            if (!IsDungeon) ship.PromiseReward(); // a dungeon pays when its result opens
            UserModel.Instance.UpdateShipAttribute(AttributeType.Hp, ship.AttributeComponent.GetAbilityByType(AttributeType.Hp));
            if (mIsGuideNeedClickSuperSkill)
            {
                Outside.FinishedCommand?.Invoke(GuideCommand.WaitClickSuperSkill);
                mIsGuideNeedClickSuperSkill = false;
            }
        }
        CleanSeaEvents();
        OpenResult(isWin);
        RaiseShip();
        ClearFight();
        mBossData = null;
        mBattleState = BattleState.BATTLE_WIN; // the fight is over, also after a defeat
        mIsGameFinish = true;
        mScene.GameFinish();
    }

    void OpenResult(bool isWin)
    {
        var levelID = mCurBattleChapterData?.levelID ?? mCurSelectChapter;
        if (IsDungeon)
            DialogManager.Instance.CreateDialog(Constant.DungeonsOverDialog, new()
            {
                ["dungonsID"] = levelID,
                ["rewardStage"] = GetRewardStage(isWin),
                ["isWin"] = isWin,
            }, isUnasked: true);
        else DialogManager.Instance.CreateDialog(Constant.ChapterEndDialog, new() { ["isWin"] = isWin, ["chapterID"] = levelID }, isUnasked: true);
    }

    /// <summary>How far the player has come in the dungeon that is fought.</summary>
    public int GetRewardStage(bool isWin) => Dungeon?.Type switch
    {
        (int)DungeonsType.DemageType => isWin ? GetMaxDamageState() : GetCurDamageState(),
        (int)DungeonsType.WavesType => isWin ? mMaxWave : Math.Max(0, mCurWave - 1),
        _ => 1,
    };

    /// <summary>A ship that was beaten sails on all the same.</summary>
    void RaiseShip()
    {
        var ship = mBattleShipObjectData!;
        ship.IsDead = false;
        ship.IsActive = true;
        ship.BattleBaseObjectUnit?.ReBirth();
    }

    public void GameOver()
    {
        mIsGameOver = true;
        mScene.GameOver();
    }
}
