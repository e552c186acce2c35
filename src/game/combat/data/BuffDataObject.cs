/*
 * Holds the settings of one buff as plain fields with start values, and buffs can nest through
 * ChildBuffList. Each new object gets its own empty lists and its own EffectConfig, so filling one
 * leaves the others alone.
 */
namespace Zu.Combat;

/// <summary>A buff of the combat framework.</summary>
[ConfigType("Buff")]
public sealed class BuffDataObject : CustomSerializedDataObject
{
    public string Description = "描述未设置";

    /// <summary>Seconds; -1 = without end.</summary>
    public float DefaultContinueTime = -1;
    public bool IsEnableHeap;
    /// <summary>
    /// Starts at 5 even while IsEnableHeap is still false.
    /// </summary>
    public int MaxHeapCount = 5;
    public List<SkillParameter> ParameterList = [];
    public List<BuffDataObject> ChildBuffList = [];
    public List<AttributeModify> AttributeModifyList = [];
    public StatusType StatusType;
    public EffectConfig TargetEffect = new();
    public List<EventData> EventDataList = [];
    public List<BuffExpandAbilityConfigBase> BuffExpandAbilityList = [];
    public string TypeName = "(添加Buff)";
}
