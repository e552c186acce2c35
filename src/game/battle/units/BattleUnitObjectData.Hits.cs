/*
 * Carries a hit from the striking unit to the struck one, and on to death. GetBattleHurtData makes
 * the hit from the striker's attributes; Onhurt, called on the target, lowers it, takes it from
 * the health and sends out the events. When no health is left, Onhurt calls Dead, which informs
 * the other units. Events can start skills in the midst of this, so the order of the steps
 * matters.
 */
namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    const float CritFactor = 1.5f;

    /// <summary>Whether anything can hit the unit.</summary>
    public virtual bool IsEnableAttacked() =>
        !IsDead && !IsHide && IsActive && !IsInvincible && BattleBaseObjectUnit != null
        && AttributeComponent.GetAbilityByType(AttributeType.Hp) > 0 && !IsInvincibleState();

    /// <summary>A hit by this unit; each one may be critical by itself.</summary>
    public virtual BattleHurtData GetBattleHurtData(float damageRate, Dictionary<string, object>? parameters = null, BattleHurtData? used = null)
    {
        // A hit that is used again gets new values here, but keeps its mPrintDamage.
        var hit = used ?? new();
        hit.Attacker = this;
        hit.AttackType = parameters?.GetValueOrDefault("AttackType") is int type ? (AttackType)type : AttackType.NONE;
        // Rounded up: attack 15 at a rate of 0.5 makes 8.
        hit.Damage = MathF.Ceiling(AttributeComponent.GetAbilityByType(AttributeType.Attack) * damageRate);
        hit.IsCrit = false;
        // The probability is a fraction: 0.25 becomes 2500, to be compared with the drawn number.
        if (AttributeComponent.GetAbilityByType(AttributeType.CritProbability) * 10000 > RandomHelper.RandomRange(0, 10000))
        {
            // With an addition of 0.2, a damage of 8 becomes 8 * 1.7 = 13.6, rounded up to 14.
            hit.Damage = MathF.Ceiling(hit.Damage * (CritFactor + AttributeComponent.GetAbilityByType(AttributeType.CritDamageAddition)));
            hit.IsCrit = true;
        }
        return hit;
    }

    public virtual void Onhurt(BattleHurtData hData)
    {
        if (!IsEnableAttacked()) return;
        hData.Attacker?.EventComponent.TriggerEvent(hData.IsCrit ? EventTriggerBaseType.Crit : EventTriggerBaseType.NotCrit);
        hData.Damage *= 1 - AttributeComponent.GetAbilityByType(AttributeType.CommonDamageReduce);
        if (AttributeComponent.GetAbilityByType(AttributeType.CurArmor) != 0)
        {
            // Armour comes after the reduction, so the hit does exactly 1, however strong it was,
            // and uses up one point of armour.
            hData.Damage = 1;
            AttributeComponent.ChangeAbilityByType(AttributeType.CurArmor, -1);
        }
        BattleBaseObjectUnit!.StartHurtAnim();
        BattleBaseObjectUnit.StartHpBarAppear();
        if (hData.mPrintDamage) BattleShowInfoManager.ShowDamage(BattleBaseObjectUnit, (int)hData.Damage, hData.IsCrit);
        if (IsDamageMode) CountBossDamage((int)hData.Damage);
        else AttributeComponent.ChangeAbilityByType(AttributeType.Hp, -hData.Damage);
        EventComponent.TriggerEvent(EventTriggerBaseType.OnHurt);
        // Read only after the OnHurt event, so what its skills do to the health still counts.
        if (AttributeComponent.GetAbilityByType(AttributeType.Hp) > 0) return;
        hData.Attacker?.EventComponent.TriggerEvent(EventTriggerBaseType.Kill, new() { Parameters = { ["TargetEnemy"] = this } });
        Dead();
    }

    /// <summary>Dies, once; the view then plays the end and takes the unit from the sea.</summary>
    public virtual void Dead()
    {
        if (IsDead) return;
        // Set before any event goes out, so that a skill started by the death cannot bring it
        // about again.
        IsDead = true;
        BattleBaseObjectUnit?.SetMoveStatus(false);
        BattleBaseObjectUnit?.StartHpBarDisappear();
        // Units of other types get no "Dead" trigger and send no news of their death.
        if (mBattleUnitType != BattleUnitType.COMMON) return;

        BattleBaseObjectUnit?.SetCommonTrigger("Dead");
        EventComponent.TriggerEvent(EventTriggerBaseType.Dead);
        // A mate of the dead unit hears SelfDead and then CommonDead; the dead unit itself hears
        // only Dead.
        Tell(CampType, EventTriggerBaseType.SelfDead);
        Tell(BattleManager.Instance.GetEnemyCampType(CampType), EventTriggerBaseType.EnemyDead);
        Tell(BattleObjectCampType.NONE, EventTriggerBaseType.CommonDead);
        if (CampType == BattleObjectCampType.ENEMY) GameFunction.ExecTaskEvent(TaskType.KillEnemyID, 1, "-1");
    }

    /// <summary>
    /// NONE as the camp reaches units of all camps; inactive ones are passed over.
    /// </summary>
    void Tell(BattleObjectCampType camp, EventTriggerBaseType what)
    {
        var all = BattleManager.Instance.mBattleObjectList;
        var count = all.Count; // who is called by the news does not hear it
        for (var i = 0; i < count; i++)
            if (all[i] is BattleUnitObjectData { IsActive: true } other && other != this && (camp == BattleObjectCampType.NONE || other.CampType == camp))
                other.EventComponent.TriggerEvent(what);
    }

    /// <summary>A boss of the damage race stands until the last stage is reached.</summary>
    void CountBossDamage(int damage)
    {
        var manager = BattleManager.Instance;
        manager.mBossDamage += damage;
        // Onhurt checks the health right after this, so 0 leads to Dead within the same hit.
        if (manager.IsMaxDamageState()) Set(AttributeType.Hp, 0);
    }
}
