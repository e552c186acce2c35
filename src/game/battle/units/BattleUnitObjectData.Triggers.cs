namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    /// <summary>What an event does to the unit itself, whatever its skills are.</summary>
    public virtual void CheckTrigger(EventTriggerBaseType type)
    {
        if (type == EventTriggerBaseType.Kill) RecoveryRageByKill();
        else if (type == EventTriggerBaseType.LineAttackHurt) RecoveryRageByLineAttack();
    }

    /// <summary>Starts a skill beside the main action.</summary>
    public void StartBeside(BattleSkillData skill, Dictionary<string, object> parameters)
    {
        if (skill.CreateExecution() is { } execution)
        {
            execution.Creater = this;
            execution.SetParameter(parameters);
            AddBattleExecution(execution);
        }
        skill.CoolDown();
    }

    /// <summary>Starts the skills that never rest, as soon as they can be used and there is somebody to aim at.</summary>
    void UpdateAlwaysSkills()
    {
        if (IsDead || IsHide || CurLockOnTarget == null) return;
        for (var i = 0; i < mBattleSkillDataList.Count; i++)
        {
            var skill = mBattleSkillDataList[i];
            if (skill.mTriggerType != EventTriggerBaseType.Always || !skill.CanUse()) continue;
            StartBeside(skill, new() { ["MoveDir"] = GetHeading(Pos, CurLockOnTarget.Pos), ["TargetEnemy"] = CurLockOnTarget });
        }
    }
}
