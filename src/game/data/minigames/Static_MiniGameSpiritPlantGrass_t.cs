namespace Dragonship.Data;

/// <summary>MiniGameSpiritPlantGrass</summary>
public sealed class Static_MiniGameSpiritPlantGrass_t
{
    public string GrassId;
    public string Res;
    public int GrassType;
    public int Weights;
    public string RewardIDs;
    public string RewardCounts;
    public int SpineIndex;
}
