namespace Dragonship.Data;

/// <summary>What route events give.</summary>
public sealed class StaticGift() : StaticMap<string, Static_Gift_t>("Gift", row => row.ID)
{
    public Static_Gift_t? GetGift(string giftID) => Find(giftID);

    /// <summary>Draws a gift. After the last sea is passed its gifts go on; null when there is none at all.</summary>
    public Static_Gift_t? GetRandomGift(int type, int unlcokChapter)
    {
        var chapter = StaticDataInterface.Chapter.GetChapter(unlcokChapter)?.Id ?? unlcokChapter;
        var gifts = Rows.Where(row => row.Type == type && row.StartChapter <= chapter && chapter <= row.EndChapter).ToList();
        return gifts.Count == 0 ? null : gifts[RandomHelper.RandomWeightsIndex(gifts.ConvertAll(row => row.Weight))];
    }
}
