namespace Dragonship.Battle;

/// <summary>Hears what happens to a unit and starts the skills that wait for it, beside what the unit is doing.</summary>
public sealed class EventComponent(BattleUnitObjectData owner)
{
    readonly BattleUnitObjectData mOwner = owner;

    public BattleUnitObjectData Owner => mOwner;

    public void TriggerEvent(EventTriggerBaseType type, TriggerData? data = null)
    {
        CheckTriggerSkillList(type, data);
        mOwner.CheckTrigger(type);
    }

    public void CheckTriggerSkillList(EventTriggerBaseType type, TriggerData? data = null)
    {
        var skills = mOwner.mBattleSkillDataList;
        for (var i = 0; i < skills.Count; i++)
        {
            var skill = skills[i];
            if (skill.mTriggerType != type || !skill.CanUse()) continue;
            if (type == EventTriggerBaseType.Key && (data?.Parameters.GetValueOrDefault("Key") as string ?? "") != skill.mTriggerKey) continue;
            if (skill.IsNeedCount() && !skill.IsFinishNeedCount(1)) continue;
            TriggerSkill(skill, data ??= new()); // one record for all skills of the event
        }
    }

    public void TriggerSkill(BattleSkillData skill, TriggerData data)
    {
        if (!IsDrawn(skill.mTriggerProbability)) return;
        Log.Info("触发技能：" + skill.mSkillData?.Name);
        if (mOwner.CurLockOnTarget is { } target)
        {
            data.Parameters.TryAdd("MoveDir", BattleBaseObjectData.GetHeading(mOwner.Pos, target.Pos));
            data.Parameters.TryAdd("TargetEnemy", target);
        }
        mOwner.StartBeside(skill, data.Parameters);
    }

    /// <summary>A chance out of 10000; 0 means always, too.</summary>
    public static bool IsDrawn(int probability) => probability is 0 or 10000 || RandomHelper.RandomRange(1, 10000) < probability;
}
