/*
 * Acts on many units in two separate ways. Effects of the battle field are listed, and those of
 * the execution type also start a skill that belongs to a unit made for it; its execution is
 * updated until it is finished. For changes of attributes, GetEffectTargetList picks the units and
 * DealAttributeBuffEffect works on whatever list its caller hands over. The change is then either
 * a buff on the unit or an immediate push, healing or change of value, with a picture if the data
 * has one.
 */
using System.Numerics;

namespace Dragonship.Sea;

// Effects on many: those of the whole battle field, and skills that change the attributes of chosen units.
public partial class BattleManager
{
    public readonly List<BattlefieldEffectData> mBattlefieldEffectDataList = [];
    public readonly List<BattleExecution> mBattlefieldExecutionList = [];

    /// <summary>The effects that a sea begins with: none, so far.</summary>
    public void InitBattlefieldEffect() { }

    public void AddBattlefieldEffectById(string id) => AddBattlefieldEffect(new() { BattlefieldEffectId = id });

    public void AddBattlefieldEffect(BattlefieldEffectData data)
    {
        mBattlefieldEffectDataList.Add(data);
        if (data.BattlefieldEffectType != BattlefieldEffectType.BattlefieldExecution) return;
        var owner = GetBattlefieldUnit(data);
        // Set before the skill is given its owner, because the camp decides who counts as a
        // teammate in GetEffectTargetList.
        owner.CampType = data.CampType;
        var skill = new BattleSkillData();
        skill.Init(data.Skill, owner);
        // An effect whose skill yields no execution stays listed, but nothing runs for it.
        if (skill.CreateExecution() is not { } execution) return;
        execution.SetParameter([]);
        execution.Creater = owner;
        AddBattlefieldExecution(execution);
    }

    /// <summary>Someone for the skill to belong to. He is not at sea.</summary>
    public BattleUnitObjectData GetBattlefieldUnit(BattlefieldEffectData bData)
    {
        var unit = new BattleUnitObjectData { UnitId = bData.Unit };
        unit.Init();
        return unit;
    }

    public void AddBattlefieldExecution(BattleExecution e)
    {
        e.StartExecution();
        mBattlefieldExecutionList.Add(e);
    }

    void UpdateBattlefieldExecutionList(float time)
    {
        // Counting by index lets an execution add another during its update, where foreach would
        // throw. Finished ones leave only after the loop, so that no neighbour is skipped.
        for (var i = 0; i < mBattlefieldExecutionList.Count; i++) mBattlefieldExecutionList[i].BattleUpdate(time);
        mBattlefieldExecutionList.RemoveAll(static execution => execution.IsFinish);
    }

    /// <summary>Whom a change of attributes is for.</summary>
    public List<BattleUnitObjectData> GetEffectTargetList(AttributeBuffData data, Dictionary<string, object> parameters, int level)
    {
        // The creator is required for every kind of target, even the ship or the turrets; without
        // him nobody is chosen.
        if (parameters.GetValueOrDefault("Creater") is not BattleUnitObjectData creator) return [];
        // A case whose condition fails, such as no ship or no unit hit, falls to the empty list,
        // and the change then reaches nobody.
        return data.mEffectTargetType switch
        {
            EffectTargetType.Self => [creator],
            EffectTargetType.OneRandomTeammate => OneOf(GetAppointCampUnitListWithoutTarget(creator.CampType, creator)),
            EffectTargetType.AllTeammate => GetAppointCampUnitListWithoutTarget(creator.CampType, creator),
            EffectTargetType.AllTeammateInRange => GetCanAttackBattleEnemyListInRangeWithoutTarget(creator.Pos, data.mEffectTargetRange, [], creator.CampType),
            EffectTargetType.Ship when mBattleShipObjectData != null => [mBattleShipObjectData],
            EffectTargetType.AllTurret => GetAllTurretData(),
            EffectTargetType.HitUnit when parameters.GetValueOrDefault("TargetEnemy") is BattleUnitObjectData hit => [hit],
            EffectTargetType.RandomOneTurret => OneOf(GetAllTurretData()),
            _ => [],
        };
    }

    /// <summary>
    /// An empty list is answered first, as there would be no element to index.
    /// </summary>
    static List<BattleUnitObjectData> OneOf(List<BattleUnitObjectData> units) => units.Count == 0 ? [] : [units[RandomHelper.RandomRange(0, units.Count)]];

    /// <summary>Changes the attributes of the chosen, for a while or for good. Only a hit, which <paramref name="parameters"/> tells of, pushes.</summary>
    public void DealAttributeBuffEffect(
        List<BattleUnitObjectData> mTargetList, AttributeBuffData data, BattleUnitObjectData? Creater, int level, Dictionary<string, object>? parameters)
    {
        foreach (var target in mTargetList)
        {
            if (data.mIsBuff)
            {
                // One buff for each target, so that none shares its state with another.
                var buff = new BattleBuffData();
                buff.InitByAttributeBuffData(data, level);
                target.AddBuffData(buff);
            }
            else Change(target, data, Creater, level, parameters);
            if (data is { mIsHaveEffectRes: true, mEffectRes: { } picture }) ShowBuff(target, data, picture);
        }
    }

    static void Change(BattleUnitObjectData target, AttributeBuffData data, BattleUnitObjectData? creator, int level, Dictionary<string, object>? parameters)
    {
        var value = data.GetValue(level);
        // The value becomes a factor of an attribute: 0.2 with an attribute of 500 gives 100.
        // Without a creator the target's own attribute serves.
        if (data.mIsSpecialAttributeValue)
            value *= (data.mIsUseTargetAttributeValue ? target : creator ?? target).AttributeComponent.GetAbilityByType(data.mSpecialAttributeType);
        // A push takes its strength from mForcePower and not from the value worked out above;
        // health goes through RecoveryHp, not through a plain change of the attribute.
        if (data.mAttributeType == AttributeType.Force && parameters != null) Push(target, data, parameters);
        else if (data.mAttributeType == AttributeType.Hp) target.RecoveryHp(value);
        else target.AttributeComponent.ChangeAbilityByType(data.mAttributeType, value);
    }

    static void Push(BattleUnitObjectData target, AttributeBuffData data, Dictionary<string, object> parameters)
    {
        // A direction that is missing, or is not a float, counts as 0.
        var direction = parameters.GetValueOrDefault("ForceDir") is float given ? given : 0;
        // -1 asks for the direction from the trigger to the target, so he is driven away from it.
        // Without a trigger the direction read above stays.
        if (data.mForceDir == -1 && parameters.GetValueOrDefault("Trigger") is BattleBaseObjectData trigger)
        {
            direction = GameFunction.GetAngleByPoint(trigger.Pos, target.Pos);
            // Brings a negative angle to its positive equal: -90 becomes 270.
            if (direction < 0) direction += 360;
        }
        var push = new BattleForceData();
        push.Init(data.mForcePower, direction, data.mForceDuration);
        target.AddBattleForceData(push);
    }

    void ShowBuff(BattleUnitObjectData target, AttributeBuffData data, SceneObject picture)
    {
        // A scale of 0 counts as not set and becomes 1, or the picture would have no size.
        var view = mScene.CreateEffectUnit(picture, 0, data.mEffectResScale == 0 ? 1 : data.mEffectResScale);
        var effect = (BattleEffectObjectData)view.mBaseObjectData;
        // Place and delay are set before the view joins the scene.
        effect.SetPos(target.Pos);
        effect.AppearDelayTimer = data.mEffectResTimer;
        mScene.AddBattleUnit(view);
    }
}
