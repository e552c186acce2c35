/*
 * Turns a hero, a level and a talent index into a number, a growth grade and a place on a bar.
 * SetDefaultValue does all of it and has to run before the marker's position is read, as HeroChart
 * does when it draws lines from one marker to the next. The bar's scale belongs to the hero and
 * not to the talent, so the markers of one hero can be compared.
 */
using System.Numerics;

namespace Dragonship.UI.Crew;

/// <summary>One attribute of a crew member: its value, how well it grows, and a marker on a bar.</summary>
public sealed class HeroAttrItem : Component
{
    SceneObject? mLightObj;
    Text mAttrText, mQualityLabelTxt;
    Image mQualityBgImg;

    /// <summary>The marker and the two ends of its bar.</summary>
    SceneObject mCircleTran, mMinValueTran, mMaxValueTran;
    float mMaxValue = 9999;

    /// <summary>0 gunnery, 1 craft, 2 intelligence.</summary>
    public int mIndex { get; private set; }

    public void SetDefaultValue(string heroId, int level, int index)
    {
        if (StaticDataInterface.Hero.GetData(heroId) is not { } row)
        {
            Log.Error("不存在的" + heroId);
            return;
        }
        mIndex = index;
        var best = StaticDataInterface.HeroUpLevel.GetMaxLv();
        // The largest of the three talents at the highest level is the full bar. With best values
        // of 120, 200 and 80, each item of this hero gets 200, and a present value of 50 sits a
        // quarter of the way along.
        mMaxValue = Enumerable.Range(0, 3).Max(i => GetValue(heroId, best, i));
        if (index is < 0 or > 2) return;
        var value = GetValue(heroId, level, index);
        mAttrText.Value = $"{MathF.Floor(value)}";
        if (StaticDataInterface.HeroQuality.GetHeroQualityByUpLevel(index switch { 0 => row.GunneryUp, 1 => row.CraftUp, _ => row.WisdomUp }) is { } band)
        {
            mQualityLabelTxt.Value = band.QualityName ?? "";
            Icons.Show($"QualityImages/img_chuanyuan_shuxingfangdi{band.Quality}", mQualityBgImg);
        }
        // The ends are read anew at each call, since these are scene positions and move with the
        // screen.
        var (from, to) = (mMinValueTran.Position.X, mMaxValueTran.Position.X);
        mCircleTran.Position = new(from + CalculationCoefficient(value) * (to - from), mCircleTran.Position.Y, 0);
    }

    static float GetValue(string heroId, int level, int index) => index switch
    {
        0 => GameFunction.GetHeroGunnery(heroId, level),
        1 => GameFunction.GetHeroCraft(heroId, level),
        _ => GameFunction.GetHeroIntelligence(heroId, level),
    };

    public void SetLight(bool isLit) => mLightObj?.SetActive(isLit);
    public Vector2 GetCirclePos() => new(mCircleTran.Position.X, mCircleTran.Position.Y);
    public Vector2 GetCircleArchPos() => mCircleTran.Rect!.AnchoredPosition;
    /// <summary>
    /// Without a positive scale the marker stays at the low end, which also avoids a division by
    /// zero.
    /// </summary>
    public float CalculationCoefficient(float value) => mMaxValue > 0 ? value / mMaxValue : 0;
}
