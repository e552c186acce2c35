/*
 * Holds the settings of a unit; DataFileReader fills the public fields by name, and those that a
 * file leaves out keep the defaults given here.
 */
namespace Zu.Combat;

/// <summary>A unit of the combat framework.</summary>
[ConfigType("Unit")]
public sealed class UnitDataObject : CustomSerializedDataObject
{
    public float UnitModeScale = 1;
    /// <summary>
    /// A list in a file replaces this one whole: a file that names only MaxHPBase loses the other
    /// five entries.
    /// </summary>
    public List<AttributeValue> mUnitAttributeList =
    [
        new() { AttributeType = AttributeType.MaxHPBase, Value = 100 },
        new() { AttributeType = AttributeType.AttackPowerBase, Value = 10 },
        new() { AttributeType = AttributeType.MoveSpeedBase, Value = 5 },
        new() { AttributeType = AttributeType.AttackSpeedBase, Value = 10 },
        new() { AttributeType = AttributeType.CritProbabilityBase, Value = 5 },
        new() { AttributeType = AttributeType.CritMultiplierBase, Value = 50 },
    ];
    /// <summary>
    /// A file gives this as the path of a skill file, which is read along with it.
    /// </summary>
    public SkillDataObject? DefaultNormalAttack;
    public List<SkillDataObject> SkillList = [];
    public List<BuffDataObject> BuffList = [];
    public UnitAIDataConfig AIData = new();

    // A file may set these; the game does not read them.
    public string? UnitMode;
    public bool IsHideHp;
}
