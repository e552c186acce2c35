/*
 * Loads a fight's waves, decides when the next one is due, and works out how strong each wave is.
 * InitBattleProcessData must run first; it fills the list and sets the wave to 0. Then
 * BattleProcessUpdate runs once a frame: when IsNeedStartNextWave says so it waits for Gap, and
 * then either starts the next wave or, after the last, finishes the fight. The coefficients depend
 * on mCurWave, so they change as soon as a wave starts.
 */
namespace Dragonship.Sea;

// The waves of a fight, one after the other. A wave that has begun goes on spawning while the next one comes.
public partial class BattleManager
{
    const float Gap = 1.5f, MostStall = 60;

    float mWaitNextTimer, mUnusualFightTimer;
    bool mIsWaitNextWave;

    readonly Queue<string> unreadEnemies = [];

    public readonly List<BattleWaveData> mBattleWaveDataList = [];

    /// <summary>The wave that came last; 0 before the first.</summary>
    public int mCurWave = 1;
    public int mMaxWave = 1;

    /// <summary>Loads the waves of the fight, or of the first one of all while there is none.</summary>
    void InitBattleProcessData()
    {
        // With 0 there is no current wave, so IsNeedStartNextWave is true at once and the first
        // wave comes after the same gap as the others. A level without waves finishes after that
        // gap, since 0 is then also the last.
        mCurWave = 0;
        mIsWaitNextWave = false;
        mCurSelectChapter = Dungeon?.LevelID ?? mCurBattleChapterData?.levelID ?? StaticDataInterface.Configs.GetIntDataById("StartLevelID");
        if (Dungeon is { } dungeon) mBossTimer = dungeon.DownTime;
        mBattleWaveDataList.Clear();
        foreach (var id in Utils.ParseStrings(StaticDataInterface.Level.GetChapter(mCurSelectChapter)?.Waves))
        {
            if (StaticDataInterface.ChapterWave.GetChapterWave(id) is not { } row)
            {
                Log.Error($"Level {mCurSelectChapter}: there is no wave \"{id}\"");
                continue;
            }
            var wave = new BattleWaveData();
            wave.SetEnemyString(row.Enemys);
            wave.SetFormationString(row.Formation);
            // The number is the place in the list plus one, which GetWaveDataById counts on. If
            // the second of three ids is unknown, the third wave gets number 2.
            wave.Init(mBattleWaveDataList.Count + 1, GameFunction.GetJsonObject(row.WaveMod));
            mBattleWaveDataList.Add(wave);
        }
        mMaxWave = mBattleWaveDataList.Count;
    }

    // One kind a frame while the ship still approaches, so that no wave stutters.
    void ReadEnemyAhead()
    {
        // One id is used up even when it has no row; that frame then loads nothing.
        if (!unreadEnemies.TryDequeue(out var id) || StaticDataInterface.Enemy.GetEnemy(id) is not { } row) return;
        mScene.DestroyObjectPoolData(mScene.GetObjectByKeyInPool($"Common/Battle/Prefab/{row.Mod}.prefab", null, true));
        SkillFiles.Load(row.BaseAttack);
        foreach (var skill in Utils.ParseStrings(row.SkillList)) SkillFiles.Load(skill);
    }

    void BattleProcessUpdate(float time)
    {
        ReadEnemyAhead();
        if (IsFinished || mIsWaitFightStart && IsOrdinaryFight) return;
        // During the gap no wave is updated, so earlier waves do not spawn either.
        if (mIsWaitNextWave)
        {
            mWaitNextTimer -= time;
            if (mWaitNextTimer > 0) return;
            mIsWaitNextWave = false;
            if (IsLastWave()) GameFinish(false, false);
            else StartNextWave();
            return;
        }
        if (IsNeedStartNextWave())
        {
            mIsWaitNextWave = true;
            mWaitNextTimer = Gap;
        }
        // The gap runs on plain battle time, the waves on scaled time: 0.02 with a coefficient of
        // 1.5 counts as 0.03. The loop takes in the whole list, so an older wave can finish beside
        // the newest.
        var waveTime = time * GetCurDifficultyWaveSpeedPowerCoefficient();
        for (var i = 0; i < mBattleWaveDataList.Count; i++) mBattleWaveDataList[i].BattleUpdate(waveTime);
    }

    public bool IsLastWave() => mCurWave == mMaxWave;

    public void StartNextWave()
    {
        mCurWave++;
        GetCurWaveData()?.WaveStart();
    }

    /// <summary>
    /// On the last wave true means that the fight is to finish. Its longest duration alone does not
    /// bring that about: its enemies must be gone, or the stall timer full.
    /// </summary>
    public bool IsNeedStartNextWave()
    {
        if (GetCurWaveData() is not { } wave) return true;
        return mUnusualFightTimer >= MostStall
            || wave.IsReachMaxDurationTime() && !IsLastWave()
            || wave.IsAllExecuteFinish() && GetBattleEnemyNum() == 0;
    }

    /// <summary>
    /// Wave numbers begin at 1; 0 and numbers past the end give null.
    /// </summary>
    public BattleWaveData? GetWaveDataById(int id) => id >= 1 && id <= mBattleWaveDataList.Count ? mBattleWaveDataList[id - 1] : null;
    public BattleWaveData? GetCurWaveData() => GetWaveDataById(mCurWave);
    public BattleWaveData? GetNextWaveData() => GetWaveDataById(mCurWave + 1);

    /// <summary>An enemy that nobody reaches must not hold the last wave for ever.</summary>
    void UpdateUnusualFight(float time)
    {
        if (mIsSail || IsFinished || IsDungeon || !IsLastWave()) return;
        // Counts only once the last wave has used up its time and sent out everything. After
        // MostStall seconds of battle time IsNeedStartNextWave gives way, even with enemies left.
        if (GetCurWaveData() is { } wave && wave.IsReachMaxDurationTime() && wave.IsAllExecuteFinish()) mUnusualFightTimer += time;
    }

    // ---- difficulty: each wave multiplies what the first one has

    public float GetCurDifficultyAttackCoefficient() => Grow(Level?.EnemyWavesAtkPower, Level?.EnemyInitialAtkPower) * GetStageFactor(Dungeon?.EnemyAttackUp);
    public float GetCurDifficultyHpCoefficient() => Grow(Level?.EnemyWavesHPkPower, Level?.EnemyInitialHPkPower) * GetStageFactor(Dungeon?.EnemyHpUp);
    public float GetCurDifficultySpeedCoefficient() => Grow(Level?.EnemyWavesSpeedPower, Level?.EnemyInitialSpeedPower);
    public float GetCurDifficultyCreateSpeedCoefficient() => Grow(Level?.EnemyWavesCreateSpeedPower, Level?.EnemyInitialCreateSpeedPower);
    public float GetCurDifficultyWaveSpeedPowerCoefficient() => Grow(Level?.WaveSpeedPower, 1);

    Static_Level_t? Level => StaticDataInterface.Level.GetChapter(mCurSelectChapter);

    /// <summary>
    /// Multiplies the start by as many factors as waves have begun. Start 2 with factors 1.5, 2 and
    /// 3 gives 3 in wave 1, 6 in wave 2 and 18 in wave 3; later waves stay at 18. Without a start
    /// it begins at 1.
    /// </summary>
    float Grow(string? factors, float? start)
    {
        var value = start ?? 1;
        var list = CellLists.Floats(factors);
        for (var i = 0; i < mCurWave && i < list.Count; i++) value *= list[i];
        return value;
    }

    /// <summary>
    /// Grows by powers of the damage stage: 1.1 at stage 2 gives 1.21, and stage 0 gives 1.
    /// </summary>
    float GetStageFactor(float? perStage) => perStage != null && IsDamageMode() ? MathF.Pow(perStage.Value, GetCurDamageState()) : 1;
}
