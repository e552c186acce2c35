namespace Zu.Combat;

/// <summary>What listeners learn of a unit's event.</summary>
public class TriggerDataBase
{
    public ActionExcutionReason mReason;
    public ExecData? mExecData;
}
