/*
 * Describes one announcement card, with its present spread over three text lists that belong
 * together entry by entry.
 */
namespace Dragonship.Data;

/// <summary>The card of one function to come.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts), Most = 2)]
public sealed class Static_PreFunctionReward_t
{
    [Needed] public int Id;
    [Picture("Common/ImageRes/PreGame/{}.png")] public string Icon;
    [Shown(5)] public string Tittle;
    [Shown(18)] public string Des;
    /// <summary>
    /// Must be a Key of the Unlock table, whose row holds the opening condition.
    /// </summary>
    [OneOf("Unlock.Key")] public string UnlockKey;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;
}
