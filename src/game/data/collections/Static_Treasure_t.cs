namespace Dragonship.Data;

/// <summary>Treasure</summary>
public sealed class Static_Treasure_t
{
    public string ID;
    public string Name;
    public int Quality;
    public string Icon;
    public string Des;
    public string AttributeTypes;
    public string AttributeBaseValues;
    public string AttributeAddValue;
    public string IsPercentage;
    public string Remark;
}
