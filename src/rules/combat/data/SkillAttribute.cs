namespace Zu.Combat;

/// <summary>Ties a class of template settings to its name and to the execution that runs it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SkillAttribute(string type, int order, Type excutionType) : RegistrationAttribute(type, order)
{
    public Type ExcutionType { get; } = excutionType;
}
