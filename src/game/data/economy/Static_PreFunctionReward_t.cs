namespace Dragonship.Data;

/// <summary>The card of one function to come.</summary>
public sealed class Static_PreFunctionReward_t
{
    public int Id;
    public string Icon;
    public string Tittle, Des;
    public string UnlockKey;
    public string RewardTypes, RewardIDs, RewardCounts;
}
