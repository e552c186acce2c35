namespace Dragonship.Data;

/// <summary>One trade good and the range of its prices.</summary>
public sealed class Static_Trade_t
{
    /// <summary>The item in the hold.</summary>
    [OneOf("Prop.Id")] public string ID;
    [AtLeast(1)] public int UnlockChapter;
    [AtLeast(1)] public int Weight;
    [AtLeast(1), Rising] public long BasePrice;

    /// <summary>Factors of BasePrice.</summary>
    [AtLeast(0.01)] public float MinBuyPrice, MaxBuyPrice, MinSellPrice, MaxSellPrice;

    // A column that the game does not read.
    public string Remark;
}
