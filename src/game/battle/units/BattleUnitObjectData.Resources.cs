namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    public float GetCurHp() => Whole(AttributeType.Hp);
    public float GetMaxHp() => Whole(AttributeType.MaxHp);
    public float GetCurMp() => Whole(AttributeType.Mp);
    public float GetMaxMp() => Whole(AttributeType.MaxMp);
    public float GetCurRage() => Whole(AttributeType.CurRage);
    public float GetMaxRage() => Whole(AttributeType.MaxRage);
    public float GetRagePercent() => GetCurRage() / GetMaxRage();
    public bool isFullRage() => GetCurRage() == GetMaxRage();

    /// <summary>Heals, unless the fight is lost already.</summary>
    public void RecoveryHp(float num)
    {
        if (!BattleManager.Instance.mIsGameOver) Recover(AttributeType.Hp, AttributeType.MaxHp, num);
    }

    public void RecoveryMp(float num) => Recover(AttributeType.Mp, AttributeType.MaxMp, num);
    public void RecoveryRage(float num) => Recover(AttributeType.CurRage, AttributeType.MaxRage, num);
    public void RecoveryRageByKill() => RecoveryRage(Whole(AttributeType.RageRecoveryKill));

    /// <summary>A stroke earns no rage; it only cuts off what is above the most.</summary>
    public void RecoveryRageByLineAttack() => RecoveryRage(0);

    /// <summary>May go below 0.</summary>
    public void ConsumeMp(float num) => AttributeComponent.ChangeAbilityByType(AttributeType.Mp, -num);
    public void UseAllRage() => Set(AttributeType.CurRage, 0);

    /// <summary>Changes an attribute; more or fewer hit points at most are more or fewer hit points now.</summary>
    public void ChangeAttributeByType(AttributeType type, float num)
    {
        if (type == 0) return;
        var before = AttributeComponent.GetAbilityByType(AttributeType.MaxHp);
        AttributeComponent.ChangeAbilityByType(type, num);
        if ((int)type / 100 == (int)AttributeType.MaxHp)
            AttributeComponent.ChangeAbilityByType(AttributeType.Hp, AttributeComponent.GetAbilityByType(AttributeType.MaxHp) - before);
    }

    float Whole(AttributeType type) => MathF.Ceiling(AttributeComponent.GetAbilityByType(type));

    void Recover(AttributeType type, AttributeType most, float num)
    {
        AttributeComponent.ChangeAbilityByType(type, num);
        if (Whole(type) > Whole(most)) Set(type, Whole(most));
    }
}
