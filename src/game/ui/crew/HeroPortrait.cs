namespace Dragonship.UI.Crew;

/// <summary>How the screens picture a crew member in full: the figure in the light of its quality, above its stars.</summary>
public static class HeroPortrait
{
    const string Pictures = "Common/ImageRes/";

    public static void Show(Static_Hero_t row, HeroUISkeletonCtr figure, Text name, Image qualityLabel, Image qualityLight, Image[] stars)
    {
        figure.Init(row.SpineIndex);
        name.Value = row.Name;
        EngineHelper.UpdateSprite($"{Pictures}QualityImages/img_tongyong_pinzhizi{row.Quality}.png", qualityLabel, isSetNativeSize: false);
        EngineHelper.UpdateSprite($"{Pictures}QualityImages/img_tongyong_pinzhiguang{row.Quality}.png", qualityLight, isSetNativeSize: false);
        for (var i = 0; i < stars.Length; i++) EngineHelper.UpdateSprite($"{Pictures}Stars/img_chuanyuan_xing{GetStarPicture(row.Star, i)}.png", stars[i], isSetNativeSize: false);
    }

    /// <summary>Each five stars give the whole row the next colour.</summary>
    public static int GetStarPicture(int star, int place) => star / 5 + (place < star % 5 ? 2 : 1);
}
