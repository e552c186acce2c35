using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    public readonly List<BattleSkillData> mBattleSkillDataList = [];

    /// <summary>What runs beside the main action: skills that an event has started.</summary>
    public readonly List<BattleExecution> mBattleExecutionList = [];

    /// <summary>The one main action.</summary>
    public BattleExecution? mCurAction;
    public BattleSkillData? BaseAttackSkill { get => mBaseAttackSkill; set => mBaseAttackSkill = value; }
    public BattleSkillData? AceSkill { get => mAceSkill; set => mAceSkill = value; }

    /// <summary>The last skill that waits for the player.</summary>
    public BattleSkillData? SpecialSkill { get => mSpecialSkill; set => mSpecialSkill = value; }

    protected readonly Dictionary<string, object> aim = [];
    BattleSkillData? mBaseAttackSkill, mAceSkill, mSpecialSkill;

    // ---- which skills the unit has

    public void AddBaseAttackSkillById(string id)
    {
        var skill = NewSkill(id);
        mBattleSkillDataList.Add(skill);
        BaseAttackSkill = skill;
        skill.mIsBaseAttack = true;
        skill.ChangeCheckRangeByAttackRange(AttributeComponent.GetAbilityByType(AttributeType.AttackRange));
    }

    public void ChangeBaseAttackSkillById(string id)
    {
        mBattleSkillDataList.RemoveAll(skill => skill.mIsBaseAttack);
        AddBaseAttackSkillById(id);
    }

    /// <summary>Answers the new skill even if it is of a kind that the unit may have only once and has; then it is not kept.</summary>
    public BattleSkillData AddSkillById(string id, int level)
    {
        var skill = NewSkill(id);
        skill.Level = level;
        if (!skill.IsUnique || !IsHaveSkillById(id)) mBattleSkillDataList.Add(skill);
        PresetSpecialSkill();
        return skill;
    }

    public BattleSkillData? AddUniqueSkillById(string id) => IsHaveSkillById(id) ? null : AddSkillById(id, 1);

    public void AddSuperSkillById(string id)
    {
        AceSkill = NewSkill(id);
        mBattleSkillDataList.Add(AceSkill);
    }

    public void RemoveSkillById(string id, int level)
    {
        var place = mBattleSkillDataList.FindLastIndex(skill => skill.mSkillId == id && skill.Level == level);
        if (place < 0) return;
        RemoveSkillAt(place);
        PresetSpecialSkill();
    }

    public void RemoveAllSkill()
    {
        for (var i = mBattleSkillDataList.Count - 1; i >= 0; i--) RemoveSkillAt(i);
    }

    public bool IsHaveSkillById(string id) => GetSkillDataById(id) != null;
    public BattleSkillData? GetSkillDataById(string id) => mBattleSkillDataList.FindLast(skill => skill.mSkillId == id);
    public void PresetSpecialSkill() => SpecialSkill = mBattleSkillDataList.FindLast(skill => skill.mTriggerType == EventTriggerBaseType.ActiveUseSkill);

    // ---- actions

    /// <summary>Replaces the main action; the one before it ends as if it were done.</summary>
    public void StartNewAction(BattleExecution execution)
    {
        if (mCurAction is { IsFinish: false } && mCurAction != execution) mCurAction.FinishExecution();
        mCurAction = execution;
    }

    public bool IsHaveExecuteAction() => mCurAction is { IsFinish: false };

    /// <summary>Uses one of the unit's skills now, whether it is ready or not.</summary>
    public void StartSkill(BattleSkillData skill, Dictionary<string, object> parameters)
    {
        skill.CoolDown();
        if (skill.CreateExecution(mCurAction) is not { } execution) return;
        execution.Creater = this;
        execution.SetParameter(parameters);
        StartNewAction(execution);
    }

    public void StartSkillById(string sId, Dictionary<string, object> parameters)
    {
        if (GetSkillDataById(sId) is { } skill) StartSkill(skill, parameters);
    }

    /// <summary>What the main action must know. There is one at a time, so they all get the same record.</summary>
    public Dictionary<string, object> Aim(float heading, BattleUnitObjectData? target)
    {
        aim["MoveDir"] = heading;
        if (target != null) aim["TargetEnemy"] = target;
        else aim.Remove("TargetEnemy");
        return aim;
    }

    public void StartBaseAttack(Dictionary<string, object> parameters)
    {
        if (BaseAttackSkill == null) return;
        EventComponent.TriggerEvent(EventTriggerBaseType.Attack);
        StartSkill(BaseAttackSkill, parameters);
        CountUse(BaseAttackSkill);
    }

    /// <summary>The skill of the crew member's portrait, towards a place that the player chose.</summary>
    public virtual void StartSuperSkill(Dictionary<string, object>? p)
    {
        if (BattleManager.Instance.mIsGameOver || AceSkill == null || !CanSuperskill()) return;
        BattleBaseObjectUnit?.SetMoveStatus(false);
        ChangeDirectionByAngle(0);
        StartSkill(AceSkill, new()
        {
            ["MoveDir"] = p?.GetValueOrDefault("MoveDir") ?? 0f,
            ["TargetPos"] = p?.GetValueOrDefault("TargetPos") ?? Vector2.Zero,
        });
        CountUse(AceSkill);
    }

    public virtual bool CanSuperskill() => AceSkill?.CanUse() ?? false;

    /// <summary>Lets something run beside the main action.</summary>
    public void AddBattleExecution(BattleExecution execution)
    {
        execution.StartExecution();
        mBattleExecutionList.Add(execution);
    }

    /// <summary>Breaks off the skills that are under way; a job on deck goes on.</summary>
    public void BreakAllSkill()
    {
        if (mCurAction is BattleSkillExecution) mCurAction.BreakExecution();
        foreach (var execution in mBattleExecutionList) execution.BreakExecution();
    }

    public virtual void UpdateSkillList(float time)
    {
        for (var i = 0; i < mBattleSkillDataList.Count; i++) mBattleSkillDataList[i].BattleUpdate(time);
    }

    public virtual void UpdateExecutionList(float time)
    {
        for (var i = 0; i < mBattleExecutionList.Count; i++) mBattleExecutionList[i].BattleUpdate(time);
        for (var i = mBattleExecutionList.Count - 1; i >= 0; i--)
            if (mBattleExecutionList[i].IsFinish) mBattleExecutionList.RemoveAt(i);
    }

    BattleSkillData NewSkill(string id)
    {
        var skill = new BattleSkillData();
        skill.Init(id, this);
        return skill;
    }

    void RemoveSkillAt(int place)
    {
        var key = mBattleSkillDataList[place].RelationUnitKey;
        if (key != -1) BattleManager.Instance.DestroyUnitByKey(key);
        mBattleSkillDataList.RemoveAt(place);
    }

    void CountUse(BattleSkillData skill)
    {
        if (skill.mSkillData != null) BattleManager.Instance.AddDpsParameter(skill.mSkillData.Id, 1, CampType, 2);
    }
}
