namespace Zu.Combat;

/// <summary>A number of a buff and how it grows with each level.</summary>
public sealed class SkillParameter
{
    public float Value;
    public float Grow;

    // A file may set it; the game does not read it.
    public string Note = "备注";
}
