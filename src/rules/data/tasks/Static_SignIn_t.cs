/*
 * Holds one day's present as a single type, id and count, with DayIndex declared as a ladder from
 * 1.
 */
namespace Dragonship.Data;

/// <summary>The present of one day.</summary>
[Goods(nameof(GoodsType), nameof(GoodsID), nameof(GoodsCount))]
[Ladder(nameof(DayIndex), 1)]
public sealed class Static_SignIn_t
{
    [Needed] public int DayIndex;
    [Needed] public int GoodsType;
    [Needed] public string GoodsID;
    [AtLeast(1)] public int GoodsCount;
}
