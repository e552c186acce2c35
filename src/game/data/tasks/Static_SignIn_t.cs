namespace Dragonship.Data;

/// <summary>SignIn</summary>
public sealed class Static_SignIn_t
{
    public int DayIndex;
    public int GoodsType;
    public string GoodsID;
    public int GoodsCount;
}
