namespace Dragonship.Data;

/// <summary>An older plan of what fishing pays, which nothing loads.</summary>
public sealed class StaticFishReward() : StaticMap<int, Static_FishReward_t>("FishReward", row => row.ID)
{
    public Static_FishReward_t? GetRandomData(float fishPower) =>
        RandomHelper.RandomItem(Rows.Where(row => row.StarFishPower <= fishPower && fishPower <= row.EndFishPower).ToList());
}
