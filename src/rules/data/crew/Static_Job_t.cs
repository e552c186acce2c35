namespace Dragonship.Data;

/// <summary>One job on board.</summary>
public sealed class Static_Job_t
{
    [AtLeast(1)] public int JobId;
    [Shown] public string JobName;

    /// <summary>The JobNeedAttrTypes that help.</summary>
    [List<int>, Between(1, 3), OrNone] public string NeedAttrType;

    /// <summary>Two labels for each talent: its own and its effect's.</summary>
    [List<string>, Shown, OrNone] public string NeedAttrDes;

    /// <summary>The attribute that each talent raises, by talent × Gain.</summary>
    [List<int>, SameLength(nameof(NeedAttrType)), AttributePart, OrNone] public string CrucialATT;
    [List<float>, SameLength(nameof(NeedAttrType)), OrNone] public string Gain;

    // Columns that the game does not read.
    public string JobIcon, JobLabelIcon;
    public int UseSkill;
    public string Remark;
}
