namespace Dragonship.Data;

/// <summary>One part of the ship in an older plan of its stages.</summary>
public sealed class Static_Ship_t
{
    public string ID, Model;
    public int Stage, BuildPos;

    // Columns that the game does not read.
    public int Evolution, BuildTypePos, ModeEffectType;
    public string ModeEffectValue;
    public int BuildType;
    public string BuildTypeName, BuildTypeIcon, AgoIcon, AgoName, Icon, Name;
    public float AddProgress;
    public string AttributeTypes, AttributeValues;
    public string UseGoodsTypes, UseGoodsIDs, UseGoodsCounts;
    public string Des, Remark;
}
