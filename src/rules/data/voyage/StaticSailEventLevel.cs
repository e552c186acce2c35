namespace Dragonship.Data;

/// <summary>The fights that can wait on the route of a chapter.</summary>
public sealed class StaticSailEventLevel() : StaticMap<int, Static_SailEventLevel_t>("SailEventLevel", row => row.Id)
{
    /// <summary>Draws an ordinary (1) or elite fight; 0 when the chapter has none.</summary>
    public int GetBattleLevel(int chapterID, int battleType)
    {
        if (StaticDataInterface.Chapter.GetChapter(chapterID) is not { } chapter || Find(chapter.Id) is not { } row) return 0;
        return Utils.GetRandomIntByString(battleType == 1 ? row.BattleLevelID : row.EliteBattleLevelID);
    }
}
