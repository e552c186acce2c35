namespace Zu.Combat;

/// <summary>Something that stays with a unit: a skill that it owns or a buff that lies on it.</summary>
public abstract class AbilityEntity : Entity
{
    public bool mEnable { get; set; } = true;
    public UnitEntity? mOwnerUnit => Parent as UnitEntity;

    /// <summary>The record that it was attached with.</summary>
    public object? mInitData => InitData;

    /// <summary>Called by whoever attached the ability, right after that.</summary>
    public virtual void ActivateAbility() { }

    /// <summary>Takes back what the activation did.</summary>
    public virtual void EndAbility() { }

    public override void OnDestroy() => EndAbility();
}
