namespace Dragonship.Data;

/// <summary>The fights on the routes of one chapter.</summary>
public sealed class Static_SailEventLevel_t
{
    [OneOf("Chapter.Id")] public int Id;
    [List<int>, OneOf("Level.Id")] public string BattleLevelID;
    [List<int>, OneOf("Level.Id")] public string EliteBattleLevelID;
}
