namespace Zu.Combat;

/// <summary>Base of all settings that know for which reason they run.</summary>
public class ExcutionReason
{
    public ActionExcutionReason mReason;

    public ExcutionReason() { }
    public ExcutionReason(ActionExcutionReason reason) => mReason = reason;
}
