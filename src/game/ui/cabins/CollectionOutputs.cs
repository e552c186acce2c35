using System.Globalization;

namespace Dragonship.UI.Cabins;

/// <summary>What a collectible gives: each of its goods, how many, and how many a minute.</summary>
public sealed class CollectionOutputs : Component
{
    const float LongRate = 10_000;

    Image[] mPropImgs;
    Text[] mPropTxts, mMinPropTxts;

    public void RefresPropImgAndCount(List<GoodsInfo> goods, long seconds)
    {
        for (var i = 0; i < mPropImgs.Length; i++)
        {
            var row = i < goods.Count ? StaticDataInterface.Props.GetProps(goods[i].ID) : null;
            mPropImgs[i].Object.Parent!.SetActive(row != null);
            if (row == null) continue;
            EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{row.SmallIcon}.png", mPropImgs[i], isSetNativeSize: false);
            mPropTxts[i].Value = GameFunction.GetScienceNumberNormalFont(goods[i].count);
            mMinPropTxts[i].Value = $"({GetNumberStr(goods[i].count * 60f / Math.Max(1, seconds))}/分)";
        }
    }

    static string GetNumberStr(float rate) =>
        rate == MathF.Truncate(rate) || rate > LongRate ? GameFunction.GetScienceNumberNormalFont((long)rate) : rate.ToString("0.0", CultureInfo.InvariantCulture);
}
