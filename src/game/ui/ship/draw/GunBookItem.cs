namespace Dragonship.UI.Ship;

/// <summary>A room of the gun workshop: the gun that only it has, and how good its plans are.</summary>
public sealed class GunBookItem : Component
{
    const float UnlitScale = 0.9f, LightTime = 0.2f;

    Text mNameTxt, mGunNameTxt;
    Image mGunImg, mGunLight, mMinQualityImg, mMaxQualityImg;
    SceneObject mContentObj, mQualitSpcialSignObj, mMarkObj;
    Figure mUnLockSkeletonG;

    Static_GunCardPool_t? mRoom;
    bool mIsLock;

    public int GunCardID => mRoom?.ID ?? 0;

    public void Init(Static_GunCardPool_t room, int unlockMaxQuality)
    {
        (mRoom, mIsLock) = (room, unlockMaxQuality < room.ID);
        mNameTxt.Value = room.Name;
        GunPictures.Show($"QualityImages/txt_pin_{room.MinQuality}", mMinQualityImg);
        GunPictures.Show($"QualityImages/txt_pin_{room.MaxQuality}", mMaxQualityImg);
        if (ExclusiveGun is { } gun)
        {
            mGunNameTxt.Value = gun.Name;
            GunPictures.Show("GunIcons/" + gun.Icon, mGunImg);
            GunPictures.ShowGlow(gun, mGunLight);
            mQualitSpcialSignObj.SetActive(gun.GunKind == (int)GunKindType.Special);
        }
        SetLightObj(unlockMaxQuality == room.ID);
        mUnLockSkeletonG.Object.SetActive(mIsLock);
        if (unlockMaxQuality == room.ID && !UserModel.Instance.mGunTechnologyUnlockQualitys.Contains(room.ID)) PlayUnlock(room.ID);
    }

    Static_GunType_t? ExclusiveGun => StaticDataInterface.GunType.GetGunTypeData(CellLists.Texts(mRoom?.ExclusiveGunId).FirstOrDefault());

    /// <summary>The room in the middle is lit, the others stand back.</summary>
    public void SetLightObj(bool isLightObj)
    {
        mContentObj.KillTweens();
        mContentObj.TweenScale(isLightObj ? 1 : UnlitScale, LightTime).With(Ease.OutBack);
        mMarkObj.SetActive(!isLightObj && !mIsLock);
    }

    // Once in the whole game.
    void PlayUnlock(int room)
    {
        ApiHelper.AddPlayUnlockAnimGun(room, null);
        mUnLockSkeletonG.Object.SetActive(true);
        mUnLockSkeletonG.Play("jiesuo", false);
        mUnLockSkeletonG.OnceCompleted(() => mUnLockSkeletonG.Object.SetActive(false));
        AudioManager.Instance.PlaySound("Sound/NewChapterProp1.mp3");
    }

    [ButtonCall]
    public void GunClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (ExclusiveGun is { } gun) DialogManager.Instance.CreateDialog(Constant.GunInfoDialog, new() { ["gunID"] = gun.ID });
    }
}
