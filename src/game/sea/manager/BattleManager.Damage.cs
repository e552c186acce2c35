namespace Dragonship.Sea;

// A dungeon where a boss cannot be beaten: what is done to him is added up, and each stage of it pays more.
public partial class BattleManager
{
    const int Damage = 1;

    public long mBossDamage;

    /// <summary>The last stage that the player was shown.</summary>
    public int mBossState;

    /// <summary>Seconds left.</summary>
    public float mBossTimer;

    /// <summary>By skill, for the player's side and for all others.</summary>
    public readonly Dictionary<string, BattleStatisticsData> mDpsParameters = [], mDpsParameters_Enemy = [];

    public bool IsDamageMode() => Dungeon?.Type == (int)DungeonsType.DemageType;

    IReadOnlyList<long> Stages => CellLists.Counts(Dungeon?.RewardStage);

    public int GetMaxDamageState() => Stages.Count;
    public bool IsMaxDamageState() => GetCurDamageState() >= GetMaxDamageState();
    public int GetCurDamageState() => CountStages().Reached;

    /// <summary>What the running stage needs; the last one's when all are reached.</summary>
    public long GetMaxDamageNum() => Stages is { Count: > 0 } stages ? stages[Math.Min(GetCurDamageState(), stages.Count - 1)] : 0;

    /// <summary>What has been done towards the running stage.</summary>
    public long GetCurDamageNum() => IsMaxDamageState() ? GetMaxDamageNum() : mBossDamage - CountStages().Sum;

    (int Reached, long Sum) CountStages()
    {
        var stages = Stages;
        var (reached, sum) = (0, 0L);
        while (reached < stages.Count && sum + stages[reached] <= mBossDamage) sum += stages[reached++];
        return (reached, sum);
    }

    /// <summary>Time runs out in an unfinished fight only, and not once the last stage is reached.</summary>
    public void UpdateBossTimer(float time)
    {
        if (mBossData == null || mBattleState != BattleState.COMMON || mIsWaitFightStart || !IsDamageMode() || IsMaxDamageState()) return;
        mBossTimer = Math.Max(mBossTimer - time, 0);
        if (mBossTimer == 0) Lose();
    }

    /// <summary>Notes what a skill did: type 1 adds damage, any other a use.</summary>
    public void AddDpsParameter(string name, int num, BattleObjectCampType cType, int type)
    {
        if (name.Length == 0) return;
        var all = cType == BattleObjectCampType.PLAYER ? mDpsParameters : mDpsParameters_Enemy;
        if (!all.TryGetValue(name, out var one)) all.Add(name, one = new() { mKey = name, mName = name, mBattleObjectCampType = cType });
        if (type == Damage) one.mNum += num;
        else one.mUseNum++;
    }

    void ClearStatistics()
    {
        mDpsParameters.Clear();
        mDpsParameters_Enemy.Clear();
        mBossDamage = mBossState = 0;
    }
}
