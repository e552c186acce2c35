namespace Zu.Combat;

/// <summary>A buff of the combat framework.</summary>
[ConfigType("Buff")]
public sealed class BuffDataObject : CustomSerializedDataObject
{
    const string NoChoice = "(添加Buff)";

    /// <summary>Seconds; -1 = without end.</summary>
    public float DefaultContinueTime = -1;
    public List<SkillParameter> ParameterList = [];
    public List<BuffDataObject> ChildBuffList = [];
    public List<AttributeModify> AttributeModifyList = [];
    public StatusType StatusType;
    public List<EventData> EventDataList = [];
    public List<BuffExpandAbilityConfigBase> BuffExpandAbilityList = [];
    public string TypeName = NoChoice;

    // A file may set these; the game does not read them.
    public string Description = "描述未设置";
    public bool IsEnableHeap;
    public int MaxHeapCount = 5;
    public EffectConfig TargetEffect = new();

    /// <summary>The labels of all kinds of extension.</summary>
    public static List<string> TypeSelect() => Registration.Labels<BuffExpandAbilityConfigBase>();

    /// <summary>Adds an extension of the chosen label.</summary>
    public void Add()
    {
        if (Registration.Find<BuffExpandAbilityConfigBase>(TypeName) is not { } chosen) return;
        BuffExpandAbilityList.Add((BuffExpandAbilityConfigBase)Activator.CreateInstance(chosen)!);
        TypeName = NoChoice;
    }

    public void AddEventData() => EventDataList.Add(new(ActionExcutionReason.Buff) { IsEventTrigger = true });
}
