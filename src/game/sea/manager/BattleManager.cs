namespace Dragonship.Sea;

/// <summary>
/// What is true at sea: every object that floats, flies or works there, whether the ship sails or fights, and how the fight stands.
/// Lives as long as the program; each sea scene puts itself in.
/// </summary>
public sealed partial class BattleManager
{
    static BattleManager? instance;

    static BattleManager() => World.OnReset(() => instance = null);

    BattleManager()
    {
        Outside.SailStart = SailStart;
        Outside.Salvaged = CountSalvaged;
    }

    public static BattleManager Instance => instance ??= new();

    public BattleScene mScene = null!;
    public BattleShipObjectData? mBattleShipObjectData;

    /// <summary>Everything at sea, in the order it came.</summary>
    public readonly List<BattleBaseObjectData> mBattleObjectList = [];
    public int uniqueObjectKey = 1, uniqueSkillKey = 1, uniqueTestKey = 1;

    public BattleUnitObjectData? mBossData;
    public BattleChapterData? mCurBattleChapterData;

    /// <summary>The level of the present fight.</summary>
    public int mCurSelectChapter = 1;
    public BattleState mBattleState = BattleState.COMMON;
    public SailState mSailState = SailState.COMMON;

    /// <summary>The ship follows its route: no fight.</summary>
    public bool mIsSail = true;

    /// <summary>-1 undecided, 0 lost.</summary>
    public int mBattleResult = -1;
    public bool mIsGameOver, mIsGameFinish, mIsInitFinish;
    public bool mIsAutoFight, mIsFastFight;

    /// <summary>How long the present fight takes, in seconds of the player.</summary>
    public float mTotalTime;

    // What the tutorial waits for.
    public bool mIsGuideNeedClickSuperSkill, mIsGuideNeedClickFastBuild, mIsGuideNeedClickFloater, mIsGuideBattleMove;

    /// <summary>An island was found before there was a ship to go there.</summary>
    public bool mIsNeedGotoIsland;
    public bool mIsVideoMode;

    /// <summary>Templates and skills that enemies of this fight brought along, by path.</summary>
    public readonly List<string> mEnemyUseSkillList = [], mEnemyUsePrefabList = [];

    public BattleScene Scene { get => mScene; set => mScene = value; }
    public BattleShipObjectData? BattleShipObjectData { get => mBattleShipObjectData; set => mBattleShipObjectData = value; }
    public BattleUnitObjectData? BossData { get => mBossData; set => mBossData = value; }
    public bool IsAutoFight { get => mIsAutoFight; set => mIsAutoFight = value; }
    public bool IsFastFight { get => mIsFastFight; set => mIsFastFight = value; }
    public float BattleTimeRate { get => mBattleTimeRate; set => mBattleTimeRate = value; }
    public float TotalTime { get => mTotalTime; set => mTotalTime = value; }

    // What only the manager changes.
    public bool IsInitFinish => mIsInitFinish;
    public bool IsPause => mIsPause;
    public bool IsNeedResume => mIsNeedResume;
    public bool IsGameOver => mIsGameOver;
    public bool IsGameFinish => mIsGameFinish;
    public int CurSelectChapter => mCurSelectChapter;
    public int CurWave => mCurWave;
    public int MaxWave => mMaxWave;
    public MapMsg MapMsg => mMapMsg;
    public IReadOnlyList<BattleExecution> BattlefieldExecutionList => mBattlefieldExecutionList;
    public IReadOnlyList<BattlefieldEffectData> BattlefieldEffectDataList => mBattlefieldEffectDataList;

    public BattleState GetBattleState() => mBattleState;
    public void SetBattleState(BattleState state) => mBattleState = state;
}
