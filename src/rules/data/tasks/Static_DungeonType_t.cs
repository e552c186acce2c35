namespace Dragonship.Data;

/// <summary>One kind of dungeon.</summary>
public sealed class Static_DungeonType_t
{
    [OneOf("Dungeon.Type")] public int Type;

    /// <summary>Entries a day; 0 = any number.</summary>
    public int EntryTimes;
    [OneOf("Level.Id")] public int UnlockLevelID;
    [Picture("Dialog/DungeonsDialog/Res/{}.png")] public string TitleSprite, BgSprite;
    [Picture("Common/ImageRes/UpFunction/{}.png")] public string SmallIcon;
    [Shown] public string Name;

    // A column that the game does not read.
    public string Remarks;
}
