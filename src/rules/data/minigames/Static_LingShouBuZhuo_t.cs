namespace Dragonship.Data;

/// <summary>The rules of the animal catch in an older plan.</summary>
public sealed class Static_LingShouBuZhuo_t
{
    public string RewardTypes, RewardIDs, RewardCounts;
    public float SallSpeed;
    public int GameTime;
    public float Reply, Consume, ShellPower, PowderKegPower, CapacityMax;
    public float CrazyTime, CrazyKeepTime, AssemblyTime, AssemblyKeepTime, PowderTime;
}
