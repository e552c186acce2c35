namespace Dragonship.UI.Ship;

/// <summary>A gun in short: its picture, quality and kind, the grade of its aptitude, and the level of the slot that it stands on.</summary>
public sealed class NewGunItemMsg : Component
{
    Image mFrameImg, mGunIcon, mGunQualityImg, mGunTypeImg, mGunAptitudeIDIcon;
    Text mGunName, mGunLVTxt, mGunTypeTxt;

    /// <summary>By gun type, from 1.</summary>
    Color[] mGunTypeTxtColor32s;
    Color[] mGunTypeOutlineColor32s = [];

    string mGunID = "";

    public void Init(int soltIndex, string gunID)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun) return;
        mGunID = gunID;
        mGunName.Value = gun.Name;
        mGunLVTxt.Value = $"Lv.{UserModel.Instance.mGunSlotInfos.GetValueOrDefault(soltIndex)?.gunLevel ?? 0}";
        GunPictures.ShowGun(gun, mFrameImg, mGunIcon, mGunAptitudeIDIcon);
        GunPictures.ShowQuality(gun.Quality, mGunQualityImg);
        GunPictures.ShowType(gun, mGunTypeImg, mGunTypeTxt, mGunTypeTxtColor32s, mGunTypeOutlineColor32s);
    }

    /// <summary>Tells more about a gun that the player owns.</summary>
    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (UserModel.Instance.mMyGunInfos.TryGetValue(mGunID, out var gun))
            DialogManager.Instance.ReplaceDialog(Constant.GunInfoDialog, new() { ["gunID"] = mGunID, ["newGunAptitude"] = gun.gunAptitude });
    }
}
