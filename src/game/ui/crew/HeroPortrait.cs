namespace Dragonship.UI.Crew;

/// <summary>A crew member in full: the figure in the light of its quality, above its stars.</summary>
public sealed class HeroPortrait : Component
{
    const float BlinkTime = 0.4f;

    HeroUISkeletonCtr mHeroUISkeletonCtr;
    Image mQualityIcon, mQualityLightIcon;
    Text mNameTxt;
    StarRow mStars;

    /// <summary>A light behind each star, for the one that comes next.</summary>
    CanvasGroup[] mStarLightCanvasGs;

    public void Show(Static_Hero_t row)
    {
        mHeroUISkeletonCtr.Init(row.SpineIndex);
        mNameTxt.Value = row.Name;
        EngineHelper.UpdateSprite($"Common/ImageRes/QualityImages/img_tongyong_pinzhizi{row.Quality}.png", mQualityIcon, isSetNativeSize: false);
        EngineHelper.UpdateSprite($"Common/ImageRes/QualityImages/img_tongyong_pinzhiguang{row.Quality}.png", mQualityLightIcon, isSetNativeSize: false);
        mStars.Show(row.Star);
        ShowNextStar(null);
    }

    /// <summary>Lets the place of a coming star blink, or none.</summary>
    public void ShowNextStar(int? star)
    {
        for (var i = 0; i < mStarLightCanvasGs.Length; i++)
        {
            var light = mStarLightCanvasGs[i];
            light.KillTweens();
            light.Object.SetActive(i == (star - 1) % mStarLightCanvasGs.Length);
            if (!light.Object.ActiveSelf) continue;
            light.Alpha = 1;
            light.TweenAlpha(0, BlinkTime).Loops(-1, LoopKind.Yoyo);
        }
    }

    public void Cheer() => mHeroUISkeletonCtr.Cheer();
}
