namespace Dragonship.UI.Ship;

/// <summary>The pictures by which the player knows a gun, the same on all screens.</summary>
static class GunPictures
{
    public static void Show(string name, Image image) => EngineHelper.UpdateSprite($"Common/ImageRes/{name}.png", image, isSetNativeSize: false);

    /// <summary>The light behind a gun. Like its frame, it has the colour that other goods have one quality higher.</summary>
    public static void ShowGlow(Static_GunType_t gun, Image glow) => Show($"QualityImages/img_tongyong_pinzhiguang{gun.Quality - 1}", glow);

    /// <summary>The gun on the frame of its quality. Only an owned gun has a grade.</summary>
    public static void ShowGun(Static_GunType_t gun, Image frame, Image icon, Image grade)
    {
        Show($"QualityImages/img_tongyong_daojudi{gun.Quality - 1}", frame);
        Show("GunIcons/" + gun.Icon, icon);
        var isOwned = UserModel.Instance.mMyGunInfos.TryGetValue(gun.ID, out var owned);
        grade.Object.SetActive(isOwned);
        if (isOwned) Show($"QualityImages/img_liebiao_zizhidi{GameFunction.GetGunAptitudeScoreID(owned!) - 1}", grade);
    }
}
