namespace Dragonship.UI.Crew;

/// <summary>How the screens picture a crew member in full: the figure in the light of its quality, above its stars.</summary>
public static class HeroPortrait
{
    public static void Show(Static_Hero_t row, HeroUISkeletonCtr figure, Text name, Image qualityLabel, Image qualityLight, Image[] stars)
    {
        figure.Init(row.SpineIndex);
        name.Value = row.Name;
        Icons.Show($"QualityImages/img_tongyong_pinzhizi{row.Quality}", qualityLabel);
        Icons.Show($"QualityImages/img_tongyong_pinzhiguang{row.Quality}", qualityLight);
        for (var i = 0; i < stars.Length; i++) Icons.Show($"Stars/img_chuanyuan_xing{GetStarPicture(row.Star, i)}", stars[i]);
    }

    /// <summary>Each five stars give the whole row the next colour.</summary>
    public static int GetStarPicture(int star, int place) => star / 5 + (place < star % 5 ? 2 : 1);
}
