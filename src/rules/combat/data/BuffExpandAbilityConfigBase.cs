namespace Zu.Combat;

/// <summary>Settings of a buff's extension.</summary>
public abstract class BuffExpandAbilityConfigBase
{
    /// <summary>The least time between two handled events, in seconds.</summary>
    public float mTriggerIntervalTime;

    public BuffExpandAbilityEntity CreateExecution(UnitEntity excutor, BuffAbilityEntity buffAbility)
    {
        var entity = (BuffExpandAbilityEntity)Entity.CreateWithParent(Registration.Of<BuffAttribute>(this).ExcutionType, excutor, this);
        entity.mBuffAbility = buffAbility;
        return entity;
    }
}
