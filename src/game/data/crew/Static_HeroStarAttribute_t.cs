namespace Dragonship.Data;

/// <summary>A bonus for the stars of the whole crew.</summary>
public sealed class Static_HeroStarAttribute_t
{
    public int StarLevel;
    public string AttributeTypes, AttributeValues;
    public int NextStartLevel;
    public string Des, Remark;
}
