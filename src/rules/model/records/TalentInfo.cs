namespace Dragonship.Model;

/// <summary>A talent of a hero.</summary>
public sealed class TalentInfo
{
    public string Id;
    public int level;
}
