namespace Zu.Combat;

/// <summary>Ties a kind of action to its label, its number (see <see cref="ActionType"/>) and the execution that runs it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ActionAttribute(string type, int order, Type excutionType) : RegistrationAttribute(type, order)
{
    public Type ExcutionType { get; } = excutionType;
}
