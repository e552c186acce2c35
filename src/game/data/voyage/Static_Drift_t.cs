namespace Dragonship.Data;

/// <summary>Something that floats by or bites.</summary>
public sealed class Static_Drift_t
{
    public string ID;
    public string Name;
    public string Icon;
    public int Quality;
    public string Des;

    /// <summary>1 goes into the hold, 2 is paid at once, 3 is taken apart on deck first.</summary>
    public int AddType;

    /// <summary>Its template at sea.</summary>
    public string Res;

    /// <summary>Its picture in the hands of the crew.</summary>
    public string DeckRes;
    public int Weight;

    /// <summary>One of these is drawn.</summary>
    public string RewardTypes, RewardIDs, RewardCounts;
    public string RewardWeight;
    public string Remark;
}
