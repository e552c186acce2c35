namespace Zu.Combat;

/// <summary>Ties a behaviour to its label and to the execution that runs it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class BehaviorAttribute(string type, Type excutionType) : Attribute
{
    public string Type { get; } = type;
    public Type ExcutionType { get; } = excutionType;
}
