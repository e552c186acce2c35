namespace Dragonship.Data;

/// <summary>One field of the gold miner.</summary>
public sealed class Static_HuangJinKuangGong_t
{
    [Needed] public int ID;

    /// <summary>How many boxes there are, and the places where they may stand.</summary>
    [AtLeast(0)] public int Box1Num;
    [List<int>] public string Box1Position;

    /// <summary>The same for the second kind.</summary>
    [AtLeast(0)] public int Box4Num;
    [List<int>] public string Box4Position;
    [List<string>, OneOf("HuangJinKuangGongSundries.ID")] public string Sundries;
    [List<int>, SameLength(nameof(Sundries))] public string SundriesWeight;

    /// <summary>How many sundries there can be.</summary>
    [List<int>] public string SundriesNum;
    [List<int>, SameLength(nameof(SundriesNum))] public string SundriesNumWeight;

    // Columns that the game does not read.
    public string Name, Icon;
    public int UnlockLevel;
    public string Des;
    public string PreformRoute;
}
