namespace Dragonship.Data;

/// <summary>Hero</summary>
public sealed class Static_Hero_t
{
    public string ID;
    public string HeroTypeID;
    public string Name;
    public string Icon;
    public string Res;
    public int SpineIndex;
    public int Quality;
    public int Star;
    public float AttributeRatio;
    public string Des;
    public float Gunnery, GunneryUp, Craft, CraftUp, Wisdom, WisdomUp;
    public int MainAttrType;
    public string UsePropIDs;
    public string UsePropCounts;
    public string Skill1;
    public string Skill2;
    public string StarText;
    public string NextID;
    public string Remark;
}
