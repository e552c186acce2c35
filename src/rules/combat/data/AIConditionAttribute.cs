namespace Zu.Combat;

/// <summary>Ties a condition to its label and its number, see <see cref="AIConditionType"/>.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AIConditionAttribute(string type, int order) : RegistrationAttribute(type, order);
