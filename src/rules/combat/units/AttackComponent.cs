namespace Zu.Combat;

/// <summary>Counts the time until a unit can attack again; attack speed makes it pass faster.</summary>
public sealed class AttackComponent : Component
{
    const float TotalCoolTime = 2;

    public float mAttackIntervalTime { get; set; }

    public void SetCoolTime(float seconds) => mAttackIntervalTime = seconds;
    public void ResetCoolTime() => mAttackIntervalTime = TotalCoolTime;
    public float GetTotalCoolTime() => TotalCoolTime;
    public void ClearCoolTime() => mAttackIntervalTime = 0;

    public override void Update(float dt)
    {
        if (mAttackIntervalTime > 0) mAttackIntervalTime -= (1 + ((UnitEntity)Entity).mAttributeComponent[AttributeType.AttackSpeed] / 100f) * dt;
    }
}
