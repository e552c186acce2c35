namespace Dragonship.UI.Ship;

/// <summary>A room of the gun workshop: the gun that only it has, and how good its plans are.</summary>
public sealed class GunBookItem : Component
{
    const float UnlitScale = 0.9f, LightTime = 0.2f;

    Text mNameTxt, mGunNameTxt;
    Image mGunImg, mGunLight, mMinQualityImg, mMaxQualityImg;
    SceneObject mContentObj, mOtherObj, mQualitSpcialSignObj, mMarkObj, mLockObj;
    Figure mUnLockSkeletonG;

    /// <summary>For a sign that has a lamp of its own.</summary>
    SceneObject? mLightObj;

    Static_GunCardPool_t? mStatic_GunCardPool_T1;
    int mCurUnlockMaxQuality;

    public int GunCardID => mStatic_GunCardPool_T1?.ID ?? 0;

    bool mIsLock => mCurUnlockMaxQuality < GunCardID;
    Static_GunType_t? ExclusiveGun => StaticDataInterface.GunType.GetGunTypeData(CellLists.Texts(mStatic_GunCardPool_T1?.ExclusiveGunId).FirstOrDefault());

    public void Init(Static_GunCardPool_t static_GunCardPool_T, int unlockMaxQuality)
    {
        (mStatic_GunCardPool_T1, mCurUnlockMaxQuality) = (static_GunCardPool_T, unlockMaxQuality);
        CommonInit();
        SetLightObj(unlockMaxQuality);
        mLockObj.SetActive(mIsLock);
        if (unlockMaxQuality == GunCardID && !UserModel.Instance.mGunTechnologyUnlockQualitys.Contains(GunCardID)) PlayUnlock();
    }

    void CommonInit()
    {
        var room = mStatic_GunCardPool_T1!;
        mNameTxt.Value = room.Name;
        GunPictures.ShowQuality(room.MinQuality, mMinQualityImg);
        GunPictures.ShowQuality(room.MaxQuality, mMaxQualityImg);
        if (ExclusiveGun is not { } gun) return;
        mGunNameTxt.Value = gun.Name;
        Icons.Show("GunIcons/" + gun.Icon, mGunImg);
        GunPictures.ShowGlow(gun, mGunLight);
        mQualitSpcialSignObj.SetActive(gun.GunKind == (int)GunKindType.Special);
    }

    /// <summary>Shows or hides the sign and its pegs; it keeps its place on the rope.</summary>
    public void SetActive(bool isShow)
    {
        mContentObj.SetActive(isShow);
        mOtherObj.SetActive(isShow);
    }

    /// <summary>The room in the middle is lit, the others stand back.</summary>
    public void SetLightObj(int selectGunCardIndex) => SetLightObj(selectGunCardIndex == GunCardID);

    public void SetLightObj(bool isLightObj)
    {
        mLightObj?.SetActive(isLightObj);
        mContentObj.KillTweens();
        mContentObj.TweenScale(isLightObj ? 1 : UnlitScale, LightTime).With(Ease.OutBack);
        mMarkObj.SetActive(!isLightObj && !mIsLock);
    }

    // Once in the whole game.
    void PlayUnlock()
    {
        ApiHelper.AddPlayUnlockAnimGun(GunCardID, null);
        mLockObj.SetActive(true);
        mUnLockSkeletonG.Play("jiesuo", false);
        mUnLockSkeletonG.OnceCompleted(() => mLockObj.SetActive(false));
        AudioManager.Instance.PlaySound("Sound/NewChapterProp1.mp3");
    }

    [ButtonCall]
    public void GunClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (ExclusiveGun is { } gun) DialogManager.Instance.ReplaceDialog(Constant.GunInfoDialog, new() { ["gunID"] = gun.ID });
    }
}
