/*
 * Fills one place per icon with the good at the same index, writing its picture, its count and its
 * rate per minute. Goods beyond the last icon are not shown.
 */
using System.Globalization;

namespace Dragonship.UI.Cabins;

/// <summary>What a collectible gives: each of its goods, how many, and how many a minute.</summary>
/// <param name="RateIcons">None where count and rate share one line.</param>
readonly record struct CollectionOutputs(Image[] Icons, Text[] Counts, Image[] RateIcons, Text[] Rates)
{
    const float LongRate = 10_000;

    public void RefresPropImgAndCount(List<GoodsInfo> goods, long seconds)
    {
        for (var i = 0; i < Icons.Length; i++)
        {
            // Null both past the end of the goods and for an ID without a prop row; either way the
            // icon's parent is hidden.
            var row = i < goods.Count ? StaticDataInterface.Props.GetProps(goods[i].ID) : null;
            Icons[i].Object.Parent!.SetActive(row != null);
            if (row == null) continue;
            var icon = $"Common/ImageRes/PropIcons/{row.SmallIcon}.png";
            EngineHelper.UpdateSprite(icon, Icons[i], isSetNativeSize: false);
            if (i < RateIcons.Length) EngineHelper.UpdateSprite(icon, RateIcons[i], isSetNativeSize: false);
            Counts[i].Value = GameFunction.GetScienceNumberNormalFont(goods[i].count);
            // At least one second, so a zero time cannot divide by zero: 5 goods in 40 seconds
            // give 7.5.
            Rates[i].Value = $"({GetNumberStr(goods[i].count * 60f / Math.Max(1, seconds))}/分)";
        }
    }

    static string GetNumberStr(float rate) =>
        rate == MathF.Truncate(rate) || rate > LongRate ? GameFunction.GetScienceNumberNormalFont((long)rate) : rate.ToString("0.0", CultureInfo.InvariantCulture);
}
