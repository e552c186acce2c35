/*
 * Fills a unit's attributes and gives it behaviour and skills, from random defaults, an enemy row
 * or crew data. Init calls InitAttribute on a fresh AttributeComponent; the InitBy methods then
 * overwrite only what their source supplies, so the other defaults stay in force. For an enemy the
 * order matters: hardening reads the attack just set, and the skills are entered in the behaviour
 * just made.
 */
namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    /// <summary>What a unit has before anything is known of it.</summary>
    public virtual void InitAttribute()
    {
        Set(AttributeType.MaxHp, RandomHelper.RandomRange(80f, 120));
        // Read back after MaxHp is rolled, so the unit starts with full hit points; a second roll
        // would give another number.
        Set(AttributeType.Hp, AttributeComponent.GetAbilityByType(AttributeType.MaxHp));
        // A range of 0.2 around 20 rolls between 0.8 * 20 = 16 and 1.2 * 20 = 24.
        Set(AttributeType.Attack, GetRandomValue(20, 0.2f));
        Set(AttributeType.MagicPower, GetRandomValue(20, 0.2f));
        Set(AttributeType.Armor, GetRandomValue(20, 0.2f));
        Set(AttributeType.MagicResistance, GetRandomValue(20, 0.2f));
        Set(AttributeType.MoveSpeed, GetRandomValue(2, 0.5f));
        Set(AttributeType.AttackCoolDownValue, GetRandomValue(2, 0.2f));
        Set(AttributeType.AttackRange, GetRandomValue(1, 0.2f));
        Set(AttributeType.AttackSpeed, 1);
        Set(AttributeType.CritDamageAddition, 0.5f);
        Set(AttributeType.BulletShapeAddition, 1);
        Set(AttributeType.BulletDamageIntervalAddition, 1);
        Set(AttributeType.BulletDurationAddition, 1);
        Set(AttributeType.BulletSecondCreateNumAddition, 1);
        Set(AttributeType.BulletBuffEffectAddition, 1);
        Set(AttributeType.BulletBuffDurationAddition, 1);
    }

    /// <summary>A value at random, so much less or more of it.</summary>
    public static float GetRandomValue(float value, float range) =>
        range == 0 ? value : RandomHelper.RandomRange((1 - range) * value, (1 + range) * value);

    /// <summary>Makes the unit the enemy of a row; <see cref="UnitId"/> is set already.</summary>
    public void InitByEnemyId(string id)
    {
        if (StaticDataInterface.Enemy.GetEnemy(UnitId) is not { } row) return;
        var manager = BattleManager.Instance;
        // The chapter scales are read only once, here, so they must be set before this call; a
        // scale of 1.5 turns 200 HP into 300.
        Set(AttributeType.MaxHp, ChapterHpValueScale * row.HP);
        Set(AttributeType.Hp, AttributeComponent.GetAbilityByType(AttributeType.MaxHp));
        Set(AttributeType.Attack, ChapterAttackValueScale * row.Atk);
        Set(AttributeType.MoveSpeed, ChapterSpeedValueScale * row.Speed);
        Set(AttributeType.Shape, row.Shape);
        Set(AttributeType.DebuffResistance, row.Resistance);
        Set(AttributeType.CritProbability, 0);
        Set(AttributeType.CommonDamageReduce, 0);
        // Must come after Attack and CommonDamageReduce are set: it adds to both, and a later Set
        // would wipe the addition out.
        HardenByPower(manager.mCurSelectChapter);

        UnitName = row.Name;
        UnitMod = row.Mod;
        manager.AddEnemyUsePrefab(row.Mod);
        EnemyType = row.Type;
        ComingNeedTimer = row.IdleTime;
        if (row.Type == (int)EnemyBaseType.Boss) BecomeBoss(manager);

        UseAI(row.AI);
        if (row.AI is "Boss_Plane" or "Boss_Ship") CurDirection = BattleObjectDirectionType.RIGHT;
        // The skill's check range follows AttackRange, which is not taken from the row, so the
        // value from InitAttribute counts.
        AddBaseAttackSkillById(row.BaseAttack);
        manager.AddEnemyUseSkill(row.BaseAttack);
        foreach (var skill in AddAiSkills(row.SkillList)) manager.AddEnemyUseSkill(skill);
    }

    /// <summary>Another form: behaviour and skills of another row. Hit points, attack and speed stay.</summary>
    public void ChangeAiByKey(string key)
    {
        if (StaticDataInterface.Enemy.GetEnemy(key) is not { } row) return;
        // Boss behaviours are not taken over: "Boss_Ship", for example, becomes "Normal". Skills
        // that the unit already has stay in its list.
        UseAI(row.AI is "NotMove" or "AttackAndMove" ? row.AI : "Normal");
        AddAiSkills(row.SkillList);
    }

    /// <summary>The ability of a crew member in a fight.</summary>
    public void InitByHeroBattleData(HeroBattleData data)
    {
        Set(AttributeType.CritDamageAddition, 0.5f);
        Set(AttributeType.CoolDownReduce, 0);
        // Comes after the two defaults so that the crew member's own values win over them.
        foreach (var (type, value) in data.attributes) Set(type, value);
        // Scales the attack that the loop has just stored; without a hero row it stays unscaled.
        if (StaticDataInterface.Hero.GetData(data.heroID) is { } row)
            Set(AttributeType.Attack, AttributeComponent.GetAbilityByType(AttributeType.Attack) * row.AttributeRatio);
    }

    public void InitByHeroProperty(HeroProperty data)
    {
        foreach (var (type, value) in data.attributes) Set(type, value);
    }

    /// <summary>
    /// Overwrites, where ChangeAbilityByType adds. Unlike ChangeAttributeByType, it does not move
    /// Hp along with MaxHp, so callers set Hp themselves.
    /// </summary>
    void Set(AttributeType type, float value) => AttributeComponent.SetAbilityByType(type, value);

    /// <summary>Enemies hit harder and take less from a ship that is weaker than the fight was made for.</summary>
    void HardenByPower(int level)
    {
        if (StaticDataInterface.Level.GetChapter(level) is not { } row) return;
        // At least 1, since the next line divides by it.
        var power = Math.Max((long)RunningManager.Instance.CurFightPower, 1);
        // The share by which the wanted score exceeds the ship's: 1500 against 1000 gives 0.5. A
        // ship that is equal or stronger gives 0 or less and changes nothing.
        var gap = (float)row.TargetAttributeScore / power - 1;
        if (gap <= 0) return;
        var config = StaticDataInterface.Configs;
        var attack = AttributeComponent.GetAbilityByType(AttributeType.Attack);
        AttributeComponent.ChangeAbilityByType(AttributeType.Attack, config.GetFloatDataById("PowerGapAttack") * gap * attack);
        // Grows with the gap up to the configured limit, whereas the attack bonus above has no
        // cap.
        AttributeComponent.ChangeAbilityByType(AttributeType.CommonDamageReduce,
            Math.Min(gap * config.GetFloatDataById("PowerGapDamageReduce"), config.GetFloatDataById("PowerGapDamageReduceLimit")));
    }

    void BecomeBoss(BattleManager manager)
    {
        IsBoss = true;
        manager.mBossData = this;
        manager.mScene?.ShowBossData();
        IsDamageMode = manager.IsDamageMode();
    }

    /// <summary>
    /// Replaces the whole behaviour object, so AddAiSkills has to run afterwards to fill the new
    /// one's AiSkillList. Unlisted names get the normal behaviour.
    /// </summary>
    void UseAI(string name) => mBattleBaseAI = name switch
    {
        "NotMove" => new BattleNotMoveEnemyAI { Owner = this },
        "AttackAndMove" => new BattleAttackAndMoveEnemyAI { Owner = this },
        "Boss_Plane" => new BattleBossPlaneEnemyAI { Owner = this },
        "Boss_Monkey" => new BattleBossMonkeyEnemyAI { Owner = this },
        "Boss_Ship" => new BattleBossShipEnemyAI { Owner = this },
        "Boss_UFO" => new BattleBossUfoEnemyAI { Owner = this },
        _ => new BattleNormalEnemyAI { Owner = this },
    };

    List<string> AddAiSkills(string skillList)
    {
        var ids = Utils.ParseStrings(skillList);
        // AddSkillById answers a skill even when it does not keep a duplicate of a unique one, so
        // the behaviour lists it either way.
        foreach (var id in ids) mBattleBaseAI.AiSkillList.Add(AddSkillById(id, 1));
        return ids;
    }
}
