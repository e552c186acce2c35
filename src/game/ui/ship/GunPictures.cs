namespace Dragonship.UI.Ship;

/// <summary>The pictures by which the player knows a gun, the same on all screens.</summary>
static class GunPictures
{
    /// <summary>The light behind a gun. Like its frame, it has the colour that other goods have one quality higher.</summary>
    public static void ShowGlow(Static_GunType_t gun, Image glow) => Icons.Show($"QualityImages/img_tongyong_pinzhiguang{gun.Quality - 1}", glow);

    public static void ShowQuality(int quality, Image label) => Icons.Show($"QualityImages/txt_pin_{quality}", label);
    public static void ShowTypeIcon(Static_GunType_t gun, Image icon) => Icons.Show($"GunType/img_huopao_leixing_{gun.GunType}", icon);

    /// <summary>The gun's type with its name. The colours go by type, from 1; without any for outlines there is no outline.</summary>
    public static void ShowType(Static_GunType_t gun, Image icon, Text name, Color[] colors, Color[] outlineColors)
    {
        ShowTypeIcon(gun, icon);
        name.Value = GameFunction.GetGunTypeName((GunType)gun.GunType);
        name.Color = colors[gun.GunType - 1];
        name.OutlineColor = outlineColors.ElementAtOrDefault(gun.GunType - 1);
    }

    /// <summary>The gun on the frame of its quality. Only an owned gun has a grade.</summary>
    public static void ShowGun(Static_GunType_t gun, Image frame, Image icon, Image grade)
    {
        Icons.Show($"QualityImages/img_tongyong_daojudi{gun.Quality - 1}", frame);
        Icons.Show("GunIcons/" + gun.Icon, icon);
        var isOwned = UserModel.Instance.mMyGunInfos.TryGetValue(gun.ID, out var owned);
        grade.Object.SetActive(isOwned);
        if (isOwned) Icons.Show($"QualityImages/img_liebiao_zizhidi{GameFunction.GetGunAptitudeScoreID(owned!) - 1}", grade);
    }
}
