namespace Dragonship.Data;

/// <summary>One skill of a hero.</summary>
public sealed class Static_Skill_t
{
    public string SkillID;
    public string SkillName;
    public string SkillIcon;

    /// <summary>1 = used in fights, 2 = works on the hero's post.</summary>
    public int Type;
    public string SkillDes;

    /// <summary>The skill in Common/Data/Skill.</summary>
    public string SkillModel;

    /// <summary>Its worth in the hero's power.</summary>
    public int SkillPoint;

    /// <summary>The HeroJobType of the post on which it works.</summary>
    public int Career;

    /// <summary>0 = helps the ship, -1 = every gun, else the guns of that GunType.</summary>
    public int GunType;
    public string AttributeType;
    public string AttributeValue;
    public int NeedAttrType;
    public float AttributeRatio;

    /// <summary>Seconds before the first use and between two.</summary>
    public int FrontCD, CD;
    public string Remark;
}
