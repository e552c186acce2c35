namespace Dragonship.Sea;

/// <summary>What one skill has done in this fight.</summary>
public sealed class BattleStatisticsData
{
    public string mKey = "", mName = "";
    public BattleStatisticsDataType mBattleStatisticsDataType = BattleStatisticsDataType.DPS;
    public BattleObjectCampType mBattleObjectCampType = BattleObjectCampType.NONE;
    public float mUseNum;

    /// <summary>The damage in all.</summary>
    public float mNum;
}
