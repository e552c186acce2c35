namespace Dragonship.Battle;

/// <summary>One hit on its way from who strikes to who is struck. A bullet hands the same one to all that it hits.</summary>
public sealed class BattleHurtData
{
    BattleUnitObjectData? mAttacker;
    float mDamage;
    bool mIsCrit;
    AttackType mAttackType;

    public BattleUnitObjectData? Attacker { get => mAttacker; set => mAttacker = value; }

    /// <summary>Each target lowers it by what it takes off, also for those behind it.</summary>
    public float Damage { get => mDamage; set => mDamage = value; }
    public bool IsCrit { get => mIsCrit; set => mIsCrit = value; }
    public AttackType AttackType { get => mAttackType; set => mAttackType = value; }

    /// <summary>Whether the damage is shown as a number.</summary>
    public bool mPrintDamage = true;

    public void Clone(BattleHurtData data)
    {
        Attacker = data.Attacker;
        Damage = data.Damage;
        IsCrit = data.IsCrit;
        AttackType = data.AttackType;
    }
}
