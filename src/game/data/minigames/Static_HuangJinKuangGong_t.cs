namespace Dragonship.Data;

/// <summary>One field of the gold miner.</summary>
public sealed class Static_HuangJinKuangGong_t
{
    public int ID;
    public string Name, Icon;
    public int UnlockLevel;
    public string Des;

    /// <summary>How many boxes there are, and the places where they may stand.</summary>
    public int Box1Num;
    public string Box1Position;

    /// <summary>The same for the second kind.</summary>
    public int Box4Num;
    public string Box4Position;
    public string Sundries;
    public string SundriesWeight;

    /// <summary>How many sundries there can be.</summary>
    public string SundriesNum;
    public string SundriesNumWeight;
    public string PreformRoute;
}
