namespace Dragonship.Data;

/// <summary>DungeonType</summary>
public sealed class Static_DungeonType_t
{
    public int Type;
    public int EntryTimes;
    public int UnlockLevelID;
    public string TitleSprite, BgSprite;
    public string SmallIcon;
    public string Name;
    public string Remarks;
}
