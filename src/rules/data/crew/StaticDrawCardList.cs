namespace Dragonship.Data;

/// <summary>The fixed results of the first draws.</summary>
public sealed class StaticDrawCardList() : StaticMap<int, Static_DrawCardList_t>("DrawCardList", row => row.DrawCount)
{
    public Static_DrawCardList_t? GetDrawCardListHeroID(int count) => Find(count);
}
