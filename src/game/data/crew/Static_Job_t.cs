namespace Dragonship.Data;

/// <summary>Job</summary>
public sealed class Static_Job_t
{
    public int JobId;
    public string JobName;
    public string JobIcon, JobLabelIcon;
    public string NeedAttrType;
    public string NeedAttrDes;
    public string CrucialATT;
    public string Gain;
    public int UseSkill;
    public string Remark;
}
