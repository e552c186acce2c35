namespace Dragonship.Data;

/// <summary>The three talents of a hero.</summary>
public enum JobNeedAttrType
{
    Gun = 1,
    Craft = 2,
    Intelligence = 3,
}
