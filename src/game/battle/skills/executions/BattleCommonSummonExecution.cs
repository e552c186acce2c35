/*
 * Creates enemy units through BattleManager while the act runs. ExecuteUpdate compares the act's
 * timer with the delay of each summon and marks in mIsAlreadySummonList what has been called. Init
 * must come first, since it sizes that list from the settings; StartExecution then clears it for a
 * new run.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Calls enemies into the fight, one after the other. It ends with the act, without recovery.</summary>
public sealed class BattleCommonSummonExecution : BattleSkillExecution
{
    bool[] mIsAlreadySummonList = [];

    SkillConfig_CommonSummon Config => (SkillConfig_CommonSummon)mSkillConfig;

    protected override bool IsWarning => false;
    public override void Init() => mIsAlreadySummonList = new bool[Config.mIsRandomSummonMode ? 1 : Config.mSummons.Count];

    public override void StartExecution()
    {
        base.StartExecution();
        mSkillTimer = 0;
        Array.Clear(mIsAlreadySummonList);
    }

    public override void ExecuteUpdate(float time)
    {
        ShowAction();
        // The second bound matters in random mode, where the list of marks has one slot even if no
        // summon is set.
        for (var i = 0; i < mIsAlreadySummonList.Length && i < Config.mSummons.Count; i++)
        {
            var summon = Config.mSummons[i];
            // Both delays add up: 0.5 and 1 call the enemy on the first frame at or after 1.5
            // seconds. One that falls due after mNeedTime is not called, as the skill has finished
            // by then.
            if (mIsAlreadySummonList[i] || mSkillTimer < Config.mSummonDelayTime + summon.mDelayTime) continue;
            mIsAlreadySummonList[i] = true;
            // Random mode repeats the first summon, with x and y drawn anew for each unit.
            if (!Config.mIsRandomSummonMode) Summon(summon, GetPlace(summon));
            else for (var n = 0; n < Config.mRandomSummonNum; n++) Summon(summon, new(Scatter(), Scatter(), 0));
        }
        Talk(); // a line alone is enough, without the switch that other skills have
        if (mSkillTimer >= Config.mNeedTime) FinishExecution();
    }

    float Scatter() => RandomHelper.RandomRange(-Config.mRandomSummonRange, Config.mRandomSummonRange);

    Vector3 GetPlace(CommonSummonConfig summon)
    {
        // A given TargetPos replaces the offsets too, so summons that use it share one point.
        if (Config.mIsSetPosByCreater && GetParameter("TargetPos") is Vector2 place) return new(place, 0);
        return new(
            Creater!.Pos.X + (summon.mIsFixX ? summon.mOffsetX : RandomHelper.RandomRange(summon.mOffsetXRange.Start, summon.mOffsetXRange.End)),
            Creater.Pos.Y + (summon.mIsFixY ? summon.mOffsetY : RandomHelper.RandomRange(summon.mOffsetYRange.Start, summon.mOffsetYRange.End)), 0);
    }

    void Summon(CommonSummonConfig summon, Vector3 place) => BattleManager.Instance.CreateEnemyUnitByConfig(new()
    {
        ["ChapterValueScale"] = 1f,
        ["EnemyId"] = summon.mEnemyId,
        ["Position"] = place,
        ["Creater"] = Creater!,
        ["IsSummon"] = true,
    });
}
