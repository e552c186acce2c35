namespace Dragonship.Data;

/// <summary>One trade good and the range of its prices.</summary>
public sealed class Static_Trade_t
{
    /// <summary>The item in the hold.</summary>
    public string ID;
    public int UnlockChapter;
    public int Weight;
    public long BasePrice;

    /// <summary>Factors of BasePrice.</summary>
    public float MinBuyPrice, MaxBuyPrice, MinSellPrice, MaxSellPrice;
    public string Remark;
}
