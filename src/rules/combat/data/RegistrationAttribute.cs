namespace Zu.Combat;

/// <summary>Makes a class of settings known: designers can choose it by its label, and files can name it.</summary>
public abstract class RegistrationAttribute(string type, int order) : Attribute
{
    /// <summary>The label.</summary>
    public string Type { get; } = type;
    public int Order { get; } = order;
}
