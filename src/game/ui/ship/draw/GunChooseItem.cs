using System.Numerics;

namespace Dragonship.UI.Ship;

/// <summary>A drawn gun. Its plan falls from the rope and shines by its quality.</summary>
public sealed class GunChooseItem : Component
{
    /// <summary>Seconds after which the plan hangs in its place.</summary>
    public const float FallTime = 0.24f;
    const float Breath = 0.04f, FadeTime = 0.2f, FallHeight = 800;

    /// <summary>One for each grade of aptitude.</summary>
    Color[] mColor32s;
    Text mNameTxt, mGunLabelTxt, mGunPowerTxt, mTextGet;
    Image mGunIcon, mGunQualityImg, mQualityLightImg, mAuraImg, mPowerQualityImg;
    SceneObject mUpPowerSignObj, mSpecialQualityObj, mIsNewSignObj;
    ReadyLook mGetLook;

    /// <summary>The signs on the plan, which come once it hangs.</summary>
    CanvasGroup mAllCanMarkCanvasG;

    /// <summary>Never shown: a worse plan says so on its button.</summary>
    SceneObject? mDownPowerSignObj;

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

    /// <summary>Draws the plan up from its place, ready to fall.</summary>
    public void SetDefaultState()
    {
        mAllCanMarkCanvasG.Alpha = 0;
        Object.Rect!.AnchoredPosition += new Vector2(0, FallHeight);
    }

    public Tween DoMoveTweener(SceneObject endTran) => new Sequence().Interval(Breath)
        .Append(Object.TweenAnchored(endTran.Rect!.AnchoredPosition, FallTime - Breath).With(Ease.Linear)).Append(mAllCanMarkCanvasG.TweenAlpha(1, FadeTime));

    void ShowGun()
    {
        var aptitude = mGunBaseInfo.gunAptitude;
        mGunPowerTxt.Value = GameFunction.GetScienceNumberNormalFont(aptitude);
        if (mGun == null) return;
        mNameTxt.Value = mGun.Name;
        Icons.Show("GunIcons/" + mGun.Icon, mGunIcon);
        GunPictures.ShowQuality(mGun.Quality, mGunQualityImg);
        foreach (var light in new[] { mQualityLightImg, mAuraImg }) GunPictures.ShowGlow(mGun, light);
        mSpecialQualityObj.SetActive(mGun.GunKind == (int)GunKindType.Special);

        var owned = GameFunction.GetMyGunAptitudeScoreID(mGun.ID);
        mIsNewSignObj.SetActive(owned < 0);
        mUpPowerSignObj.SetActive(owned >= 0 && owned < aptitude);
        mDownPowerSignObj?.SetActive(false);
        mTextGet.Value = owned < aptitude ? "研发" : "已达上限";
        mGetLook.Show(owned < aptitude);

        if (StaticDataInterface.GunAptitudeScore.GetGunAptitudeScoreData(GameFunction.GetGunAptitudeScoreID(mGunBaseInfo)) is not { } grade) return;
        Icons.Show("QualityImages/" + grade.Icon, mPowerQualityImg);
        mGunLabelTxt.Value = grade.Name;
        mGunLabelTxt.Color = mGunPowerTxt.Color = mColor32s[Math.Min(grade.ID, mColor32s.Length) - 1];
    }

    [ButtonCall]
    public void ButtonClick(string parn)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (parn == "get") mBuyCallBack?.Invoke(mGunBaseInfo);
        else if (parn == "look")
        {
            var parameters = new Dictionary<string, object> { ["gunID"] = mGunBaseInfo.gunId, ["newGunAptitude"] = mGunBaseInfo.gunAptitude };
            if (GameFunction.GetMyGunAptitudeScoreID(mGunBaseInfo.gunId) is >= 0 and var owned) parameters["oldGunAptitude"] = owned;
            DialogManager.Instance.ReplaceDialog(Constant.GunInfoDialog, parameters);
        }
    }
}
