namespace Zu.Combat;

/// <summary>An area that does something to those who enter and leave it.</summary>
public sealed class ColliderConfig
{
    public EffectConfig mColliderEffect = new(), mAttackedUnitEffect = new();
    public BuffDataObject? mBuffData;
    public EventData mEventDataEnter = new(ActionExcutionReason.SkillRelease), mEventDataExit = new(ActionExcutionReason.SkillRelease);
}
