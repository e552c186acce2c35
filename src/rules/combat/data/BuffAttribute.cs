namespace Zu.Combat;

/// <summary>Ties a buff extension's settings to their label and to the entity that acts by them.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class BuffAttribute(string type, int order, Type excutionType) : RegistrationAttribute(type, order)
{
    public Type ExcutionType { get; } = excutionType;
}
