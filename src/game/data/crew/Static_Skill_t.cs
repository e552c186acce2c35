namespace Dragonship.Data;

/// <summary>Skill</summary>
public sealed class Static_Skill_t
{
    public string SkillID;
    public string SkillName;
    public string SkillIcon;
    public int Type;
    public string SkillDes;
    public string SkillModel;
    public int SkillPoint;
    public int Career;
    public int GunType;
    public string AttributeType;
    public string AttributeValue;
    public int NeedAttrType;
    public float AttributeRatio;
    public int FrontCD, CD;
    public string Remark;
}
