namespace Dragonship.Data;

/// <summary>One kind of dungeon.</summary>
public sealed class Static_DungeonType_t
{
    public int Type;

    /// <summary>Entries a day; 0 = any number.</summary>
    public int EntryTimes;
    public int UnlockLevelID;
    public string TitleSprite, BgSprite;
    public string SmallIcon;
    public string Name;
    public string Remarks;
}
