/*
 * Adds the released skill's record, possibly null, to an event.
 */
namespace Zu.Combat;

public sealed class TriggerDataReleaseSkill : TriggerDataBase
{
    public SkillDataObject? mSkillData;
}
