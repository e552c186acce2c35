namespace Dragonship.Data;

/// <summary>The fights on the routes of one chapter.</summary>
public sealed class Static_SailEventLevel_t
{
    public int Id;
    public string BattleLevelID;
    public string EliteBattleLevelID;
}
