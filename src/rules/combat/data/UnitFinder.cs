namespace Zu.Combat;

/// <summary>Picks one of the units that take part in a piece of work; only the choice for its own reason counts.</summary>
public sealed class UnitFinder : ExcutionReason
{
    /// <summary>Set while the game runs, it is always the answer.</summary>
    public UnitEntity? mSpecifyUnit;
    public BehaviorSelectUnitType mBehaviorSelectUnitType;
    public SkillReleaseSelectUnitType mSkillReleaseSelectUnitType;
    public BuffSelectUnitType mBuffSelectUnitType;

    public UnitFinder() { }
    public UnitFinder(ActionExcutionReason reason) : base(reason) { }
}
