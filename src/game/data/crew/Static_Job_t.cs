namespace Dragonship.Data;

/// <summary>One job on board.</summary>
public sealed class Static_Job_t
{
    public int JobId;
    public string JobName;
    public string JobIcon, JobLabelIcon;

    /// <summary>The JobNeedAttrTypes that help.</summary>
    public string NeedAttrType;

    /// <summary>Two labels for each talent: its own and its effect's.</summary>
    public string NeedAttrDes;

    /// <summary>The attribute that each talent raises, by talent × Gain.</summary>
    public string CrucialATT;
    public string Gain;
    public int UseSkill;
    public string Remark;
}
