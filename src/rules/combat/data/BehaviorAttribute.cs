namespace Zu.Combat;

/// <summary>Ties a behaviour to its label and to the execution that runs it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class BehaviorAttribute(string type, Type excutionType) : RegistrationAttribute(type, 0)
{
    public Type ExcutionType { get; } = excutionType;
}
