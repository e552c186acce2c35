/*
 * Lets tests work on single units of a battle without a scene, while the arena holds a TestPlayer
 * for as long as it lives. Add makes a unit with its view and lets it live past its entrance,
 * Teach gives it a skill, and Run moves time on. Units come from the one BattleManager.Instance,
 * so an arena belongs to one test at a time.
 */
using System.Numerics;
using Dragonship.Battle;
using Dragonship.Sea;
using Zu.Combat;

namespace Dragonship.Tests;

/// <summary>A patch of sea without ship or scene, on which units meet.</summary>
sealed class Arena : IDisposable
{
    readonly TestPlayer player;

    public Arena(Action? prepare = null) => player = new(prepare: prepare);

    public static BattleManager Manager => BattleManager.Instance;
    public List<string> Heard => player.Heard;

    /// <summary>A unit that is past its entrance.</summary>
    public static BattleUnitObjectData Add(BattleObjectCampType camp, float x = 0, float y = 0, float hp = 100, float attack = 10)
    {
        var unit = camp == BattleObjectCampType.ENEMY ? Manager.CreateEnemyData() : Manager.CreatePlayerData();
        Set(unit, (AttributeType.MaxHp, hp), (AttributeType.Hp, hp), (AttributeType.Attack, attack), (AttributeType.AttackRange, 1));
        unit.Pos = new(x, y, 0);
        unit.ComingNeedTimer = 0;
        // Run updates the view of a unit along with its data, so the view must be tied on before
        // it.
        new BattleBaseObjectUnit().Init(unit, new SceneObject("unit"), 0);
        Run(0.3f, unit);
        return unit;
    }

    public static void Set(BattleUnitObjectData unit, params (AttributeType Type, float Value)[] values)
    {
        foreach (var (type, value) in values) unit.AttributeComponent.SetAbilityByType(type, value);
    }

    public static float Get(BattleUnitObjectData unit, AttributeType type) => unit.AttributeComponent.GetAbilityByType(type);

    /// <summary>A skill of its own making, known to the unit.</summary>
    public static BattleSkillData Teach(BattleUnitObjectData unit, string id, EventTriggerBaseType trigger = EventTriggerBaseType.None, float range = 5, int priority = 0)
    {
        var skill = new BattleSkillData
        {
            mSkillId = id,
            mOwner = unit,
            mSkillData = new() { Id = id, Name = id, SkillCheckRange = range, SkillTemplateConfig = new SkillConfig_NormalAttack { mBehindShakeTime = 0 } },
            mTriggerType = trigger,
            mCheckRange = range,
            mCooldownValue = 5,
            SkillUsePriority = priority,
        };
        // Being listed does not make the skill the base attack or offer it to a mind; for that the
        // caller sets BaseAttackSkill or adds it to AiSkillList.
        unit.mBattleSkillDataList.Add(skill);
        return skill;
    }

    /// <summary>Lets some units live on, by all of them when none is named.</summary>
    public static void Run(float seconds, params BattleUnitObjectData[] units)
    {
        const float frame = 1 / 60f;
        // With none named, a copy of the list is walked, so units added during the run wait for
        // the next call.
        IEnumerable<BattleBaseObjectData> all = units.Length > 0 ? units : [.. Manager.mBattleObjectList];
        // Half a frame of slack absorbs the summed float error: 0.3 s gives 18 frames, not 19.
        for (var time = 0f; time < seconds - frame / 2; time += frame)
            foreach (var unit in all)
            {
                unit.BattleUpdate(frame);
                unit.BattleBaseObjectUnit!.BattleUpdate(frame);
            }
    }

    public void Dispose() => player.Dispose();
}
