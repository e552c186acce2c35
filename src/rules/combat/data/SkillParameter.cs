namespace Zu.Combat;

/// <summary>A number of a buff and how it grows with each level.</summary>
public sealed class SkillParameter
{
    public string Note = "备注";
    public float Value;
    public float Grow;
}
