namespace Dragonship.Data;

/// <summary>Trade</summary>
public sealed class Static_Trade_t
{
    public string ID;
    public int UnlockChapter;
    public int Weight;
    public long BasePrice;
    public float MinBuyPrice, MaxBuyPrice, MinSellPrice, MaxSellPrice;
    public string Remark;
}
