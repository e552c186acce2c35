namespace Dragonship.Data;

/// <summary>A bonus for the stars of the whole crew.</summary>
public sealed class Static_HeroStarAttribute_t
{
    [Needed] public int StarLevel;

    // Columns that the game does not read.
    [List<int>, OrNone] public string AttributeTypes;
    [List<float>, OrNone] public string AttributeValues;
    public int NextStartLevel;
    public string Des, Remark;
}
