using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Hosts a battle: its entities, both teams, its status and its time. Views of units find it by <see cref="Instance"/>.</summary>
public sealed partial class BattleContext : CustomBehaviour
{
    /// <summary>The battle of the present scene; nothing where no battle takes place.</summary>
    public static BattleContext Instance { get; private set; } = null!;

    /// <summary>Effects and markers that lie in the world go below it.</summary>
    public SceneObject mBattleRoot { get; private set; } = null!;

    public List<UnitEntity> mSelfTeamList = [], mEnemyTeamList = [];
    public UnitEntity? mPlayerUnit;
    public BattleStatus mGameStatus;
    public bool mIsAIEnable = true;
    public float mTimeScale = 1;

    // What every new unit gets.
    public Type mAIComponentType = typeof(DefaultAIComponent);
    public Type mBehaviorComponentType = typeof(BehaviorComponent);
    public List<Type> mExpandComponentList = [];

    public Action<UnitEntity>? OnUnitInitAfter;
    public Action<UnitEntity, int, int>? OnHpChanged;
    public event Action? OnEnemyClear, OnSelfClear;
    public event Action<UnitEntity>? OnUnitDead;

    /// <summary>Sixty times a second while the battle runs, with the length of the step.</summary>
    public event Action<float>? OnFixedUpdate;

    public bool mIsRunning => mGameStatus == BattleStatus.Running;
    public float mTimeDelta => World.FrameTime * mTimeScale;

    /// <summary>The length of a physics step, which here is a frame.</summary>
    public float mFixedDeltaTime => mTimeDelta;

    protected override void OnCreate()
    {
        mBattleRoot = Object;
        Instance = this;
        MasterEntity.Create();
    }

    protected override void OnDestroy()
    {
        MasterEntity.Destroy();
        Instance = null!;
    }

    protected override void OnFrame(float time)
    {
        if (!mIsRunning) return;
        base.OnFrame(time);
        MasterEntity.Instance!.Update(mTimeDelta);
        if (mIsRunning) OnFixedUpdate?.Invoke(mFixedDeltaTime);
    }

    // ---- control

    public void ResetBattle()
    {
        MasterEntity.Destroy();
        mSelfTeamList.Clear();
        mEnemyTeamList.Clear();
        mPlayerUnit = null;
        mGameStatus = BattleStatus.None;
        MasterEntity.Create();
    }

    public void StartBattle()
    {
        if (mGameStatus != BattleStatus.None) return;
        mGameStatus = BattleStatus.Running;
        foreach (var unit in (UnitEntity[])[.. mSelfTeamList, .. mEnemyTeamList]) unit.mUnitViewComponent.mUnitView.OnGameStart();
    }

    public void PasueBattle() => mGameStatus = BattleStatus.Pasue;

    public void ResumeBattle()
    {
        if (mGameStatus == BattleStatus.Pasue) mGameStatus = BattleStatus.Running;
    }

    public void RevertBattle() => mGameStatus = BattleStatus.None;
    public void EndBattle() => mGameStatus = BattleStatus.GameOver;

    // ---- units

    /// <summary>Puts a unit into the list of its team; neutral ones stand in none.</summary>
    public void AddUnitEntity(UnitEntity unit)
    {
        if (unit.mGroupType == GroupType.EnemyTeam) mEnemyTeamList.Add(unit);
        else if (unit.mGroupType == GroupType.SelfTeam) mSelfTeamList.Add(unit);
    }

    public void RemoveUnitEntity(UnitEntity unit)
    {
        if (unit.mGroupType == GroupType.EnemyTeam) mEnemyTeamList.Remove(unit);
        else if (unit.mGroupType == GroupType.SelfTeam) mSelfTeamList.Remove(unit);
        if (unit == mPlayerUnit) mPlayerUnit = null;
        if (!mIsRunning) return;

        OnUnitDead?.Invoke(unit);
        if (mSelfTeamList.Count == 0)
        {
            Log.Info("失败");
            mGameStatus = BattleStatus.GameOver;
            OnSelfClear?.Invoke();
        }
        else if (mEnemyTeamList.Count == 0)
        {
            Log.Info("敌人死亡");
            OnEnemyClear?.Invoke();
        }
    }
}
