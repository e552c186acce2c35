namespace Dragonship.UI.Ship;

/// <summary>A drawn gun. Its plan falls from the rope and shines by its quality.</summary>
public sealed class GunChooseItem : Component
{
    /// <summary>Seconds after which the plan hangs in its place.</summary>
    public const float FallTime = 0.24f;

    /// <summary>One for each grade of aptitude.</summary>
    Color[] mColor32s;
    Text mNameTxt, mGunLabelTxt, mGunPowerTxt, mTextGet;
    Image mGunIcon, mGunQualityImg, mQualityLightImg, mAuraImg, mPowerQualityImg;
    SceneObject mUpPowerSignObj, mSpecialQualityObj, mIsNewSignObj;
    ReadyLook mGetLook;

    GunBaseInfo mGunBaseInfo = new();
    Action<GunBaseInfo>? mBuyCallBack;
    Static_GunType_t? mGun;

    /// <summary>As good as anything that the room gives.</summary>
    public bool IsTreat { get; private set; }

    public void Init(GunBaseInfo gunBaseInfo, int bestQuality, Action<GunBaseInfo> takeCallBack)
    {
        (mGunBaseInfo, mBuyCallBack) = (gunBaseInfo, takeCallBack);
        mGun = StaticDataInterface.GunType.GetGunTypeData(gunBaseInfo.gunId);
        IsTreat = mGun != null && (mGun.Quality <= bestQuality || mGun.GunKind == (int)GunKindType.Special);
        ShowGun();
        // Its light falls on the wall, not on its neighbours.
        if (IsTreat) Object.SetAsFirstSibling();
        GetComponent<Figure>()!.Play(IsTreat ? "fall_treat" : "fall");
    }

    void ShowGun()
    {
        var aptitude = mGunBaseInfo.gunAptitude;
        mGunPowerTxt.Value = GameFunction.GetScienceNumberNormalFont(aptitude);
        if (mGun == null) return;
        mNameTxt.Value = mGun.Name;
        GunPictures.Show("GunIcons/" + mGun.Icon, mGunIcon);
        GunPictures.Show($"QualityImages/txt_pin_{mGun.Quality}", mGunQualityImg);
        foreach (var light in new[] { mQualityLightImg, mAuraImg }) GunPictures.ShowGlow(mGun, light);
        mSpecialQualityObj.SetActive(mGun.GunKind == (int)GunKindType.Special);

        var owned = GameFunction.GetMyGunAptitudeScoreID(mGun.ID);
        mIsNewSignObj.SetActive(owned < 0);
        mUpPowerSignObj.SetActive(owned >= 0 && owned < aptitude);
        mTextGet.Value = owned < aptitude ? "研发" : "已达上限";
        mGetLook.Show(owned < aptitude);

        if (StaticDataInterface.GunAptitudeScore.GetGunAptitudeScoreData(GameFunction.GetGunAptitudeScoreID(mGunBaseInfo)) is not { } grade) return;
        GunPictures.Show("QualityImages/" + grade.Icon, mPowerQualityImg);
        mGunLabelTxt.Value = grade.Name;
        mGunLabelTxt.Color = mGunPowerTxt.Color = mColor32s[Math.Min(grade.ID, mColor32s.Length) - 1];
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "get") mBuyCallBack?.Invoke(mGunBaseInfo);
        else if (name == "look")
        {
            var parameters = new Dictionary<string, object> { ["gunID"] = mGunBaseInfo.gunId, ["newGunAptitude"] = mGunBaseInfo.gunAptitude };
            if (GameFunction.GetMyGunAptitudeScoreID(mGunBaseInfo.gunId) is >= 0 and var owned) parameters["oldGunAptitude"] = owned;
            DialogManager.Instance.CreateDialog(Constant.GunInfoDialog, parameters);
        }
    }
}
