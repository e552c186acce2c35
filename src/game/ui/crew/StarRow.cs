namespace Dragonship.UI.Crew;

/// <summary>The stars of a crew member. Each five of them give the whole row the next colour.</summary>
public sealed class StarRow : Component
{
    Image[] mStars;

    public void Show(int star)
    {
        for (var i = 0; i < mStars.Length; i++)
            EngineHelper.UpdateSprite($"Common/ImageRes/Stars/img_chuanyuan_xing{GetPicture(star, i)}.png", mStars[i], isSetNativeSize: false);
    }

    public static int GetPicture(int star, int place) => star / 5 + (place < star % 5 ? 2 : 1);
}
