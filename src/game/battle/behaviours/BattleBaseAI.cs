using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Decides once a frame what its unit does: move, turn, strike, use a skill. The player's ship stands at the origin.</summary>
public class BattleBaseAI
{
    readonly BattleUnitObjectData mOwner = null!;
    readonly List<BattleSkillData> mAiSkillList = [];

    public required BattleUnitObjectData Owner { get => mOwner; init => mOwner = value; }

    /// <summary>The skills among which it chooses, in the order of the table.</summary>
    public List<BattleSkillData> AiSkillList => mAiSkillList;

    /// <summary>By itself it stays where it is and shoots at the ship, if its attack reaches so far.</summary>
    public virtual void BattleUpdate(float time)
    {
        if (Owner.IsHaveExecuteAction()) return;
        if (!Owner.IsPlayerInBaseAttackRange()) Owner.UpdateMoveToPlayer(time);
        else if (Owner.CanBaseAttack()) StartBaseAttack(HeadingToShip);
        else
        {
            Owner.ChangeDirectionByAngle(HeadingToShip);
            Stand();
        }
    }

    /// <summary>Whether one of the enemy's side is near. Behaviours that do not look take it for granted.</summary>
    public virtual bool IsHaveEnemyIsRange(float range) => true;

    /// <summary>The usable skill of the highest priority; of equal ones the first.</summary>
    public BattleSkillData? GetCanUseSkill()
    {
        BattleSkillData? best = null;
        foreach (var skill in AiSkillList)
        {
            if (skill.mSkillData is not { } data || skill.mTriggerType != EventTriggerBaseType.None) continue;
            if (!skill.CanUse() || !BattleUnitObjectData.IsPlayerInSkillRange(data.SkillCheckRange)) continue;
            if (best == null || skill.SkillUsePriority > best.SkillUsePriority) best = skill;
        }
        return best;
    }

    protected float HeadingToShip => BattleBaseObjectData.GetHeading(Owner.BodyPos, Vector3.Zero);

    protected bool IsEnemyNear(float range) => BattleManager.Instance.GetNearestEnemyDis(Owner.Pos, BattleObjectCampType.ENEMY) < range;

    protected void Stand() => Owner.BattleBaseObjectUnit?.SetMoveStatus(false);

    protected void StartBaseAttack(float heading, BattleUnitObjectData? target = null)
    {
        Owner.StartBaseAttack(Owner.Aim(heading, target));
        Stand();
    }

    protected void StartSkill(BattleSkillData skill, float heading)
    {
        Owner.StartSkill(skill, Owner.Aim(heading, null));
        Stand();
    }
}
