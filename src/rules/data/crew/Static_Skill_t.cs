namespace Dragonship.Data;

/// <summary>One skill of a hero.</summary>
public sealed class Static_Skill_t
{
    [Needed] public string SkillID;
    [Shown(7)] public string SkillName;
    [Picture("Common/ImageRes/Skill/{}.png")] public string SkillIcon;

    /// <summary>1 = used in fights, 2 = works on the hero's post.</summary>
    [Between(1, 2)] public int Type;
    [Shown(34)] public string SkillDes;

    /// <summary>The skill in Common/Data/Skill.</summary>
    [FileNamed("Common/Data/Skill/Skill_{}.asset"), OrNone] public string SkillModel;

    /// <summary>Its worth in the hero's power.</summary>
    [AtLeast(1)] public int SkillPoint;

    /// <summary>The HeroJobType of the post on which it works.</summary>
    [OneOf("Job.JobId"), OrNone] public int Career;

    /// <summary>0 = helps the ship, -1 = every gun, else the guns of that GunType.</summary>
    [Between(-1, 4)] public int GunType;
    [List<int>, OrNone] public string AttributeType;
    [List<float>, SameLength(nameof(AttributeType)), OrNone] public string AttributeValue;

    /// <summary>Seconds before the first use and between two.</summary>
    [AtLeast(0)] public int FrontCD, CD;

    // Columns that the game does not read.
    public int NeedAttrType;
    public float AttributeRatio;
    public string Remark;
}
