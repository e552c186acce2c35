/*
 * Adds a hit's units, damage and critical flag to an event.
 */
namespace Zu.Combat;

public sealed class TriggerDataReceiveDamage : TriggerDataBase
{
    public UnitEntity? mAttackUnit, mAttackedUnit;
    public int mDamage;
    public bool mIsCrit;
}
