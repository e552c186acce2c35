namespace Dragonship.Data;

/// <summary>The present of one day.</summary>
public sealed class Static_SignIn_t
{
    public int DayIndex;
    public int GoodsType;
    public string GoodsID;
    public int GoodsCount;
}
