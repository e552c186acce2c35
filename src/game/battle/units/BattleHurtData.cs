namespace Dragonship.Battle;

/// <summary>One hit on its way from who strikes to who is struck. A bullet hands the same one to all that it hits.</summary>
public sealed class BattleHurtData
{
    public BattleUnitObjectData? Attacker { get; set; }

    /// <summary>Each target lowers it by what it takes off, also for those behind it.</summary>
    public float Damage { get; set; }
    public bool IsCrit { get; set; }
    public AttackType AttackType { get; set; }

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
