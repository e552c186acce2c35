namespace Dragonship.Data;

/// <summary>SailEventLevel</summary>
public sealed class Static_SailEventLevel_t
{
    public int Id;
    public string BattleLevelID;
    public string EliteBattleLevelID;
}
