using System.Globalization;

namespace Dragonship.UI.Ship;

/// <summary>All about one gun at one aptitude, compared with another one if there is any.</summary>
public sealed class GunInfoDialog : BaseDialog
{
    const float StripeAlpha = 58 / 255f;

    Image mGunIcon, mGunQuality, mQualityLabel, mGunTypeImg;
    Text mGunName, mGunTypeTxt;

    /// <summary>By gun type, from 1.</summary>
    Color[] mGunTypeTxtColor32s;
    Color[] mGunTypeOutlineColor32s = [];
    SceneObject mGunStage;

    /// <summary>For a template that shows the type a second time.</summary>
    Image? mGunTechnologyType;

    /// <summary>How much better or worse the aptitude is than the old one; the looks for no gain, and for a gain.</summary>
    Image mChangPowerSign;
    Text mChangePowerTxt;
    Sprite[] mChangePowerSignSprites;
    Color[] mChangePowerColor32s;

    Image mGunAptitudeIdIcon, mGunAptitudeSlider;
    Text mGradeName, mGunAptitudeValue;

    Text m_GunHurtRatio, mGunHrutRatioPct, m_GunStartBullet, m_GunMaxBullet, m_GunConsome, m_GunSpeed, m_GunCharacteristic, mGunAddKey, mGunAddValue;
    SceneObject mGunAddObj, mGunEntrObj, mGunentryRoot, mGMRoot;

    /// <summary>Where the values stand in one column, every second one gets a stripe.</summary>
    Image[] mAttributeBgs = [];

    protected override void OnStart() => Init();

    void Init()
    {
        if (StaticDataInterface.GunType.GetGunTypeData(GetParameter<string>("gunID")) is not { } gun) return;
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/GunSample/DebugButtons.prefab", mGMRoot);
        mGunName.Value = gun.Name;
        Icons.Show("GunIcons/" + gun.Icon, mGunIcon);
        Icons.Show($"QualityImages/img_tongyong_daojudi{gun.Quality - 1}", mGunQuality);
        GunPictures.ShowQuality(gun.Quality, mQualityLabel);
        GunPictures.ShowType(gun, mGunTypeImg, mGunTypeTxt, mGunTypeTxtColor32s, mGunTypeOutlineColor32s);
        if (mGunTechnologyType != null) GunPictures.ShowTypeIcon(gun, mGunTechnologyType);
        mGunStage.SetActive(gun.GunKind == (int)GunKindType.Special);

        var aptitude = GetParameter<int?>("newGunAptitude") ?? gun.MaxAptitude;
        var old = GetParameter<int?>("oldGunAptitude") ?? -1;
        new GunAptitude(mGunAptitudeIdIcon, mGradeName, mGunAptitudeValue, mGunAptitudeSlider).Show(gun.ID, aptitude);
        ShowChange(old < 0 ? null : aptitude - old);
        ShowValues(gun, aptitude);
        new GunEntryList(mGunEntrObj, mGunentryRoot).Show(gun.ID, aptitude, old, GetParameter<bool>("isAdd") ? 1 : -1);
    }

    void ShowChange(int? change)
    {
        var look = change > 0 ? 1 : 0;
        mChangPowerSign.Object.Parent!.SetActive(change != null);
        (mChangPowerSign.Sprite, mChangePowerTxt.Color) = (mChangePowerSignSprites[look], mChangePowerColor32s[look]);
        mChangePowerTxt.Value = $"{Math.Abs(change ?? 0)}";
    }

    void ShowValues(Static_GunType_t gun, int aptitude)
    {
        // The key says slot, but it holds the slot's level. Without one only the gun's own share is known.
        var level = GetParameter<int?>("gunSlotIndex");
        var attack = GameFunction.GetGunAttack(gun.ID, level ?? 0, aptitude, true);
        m_GunHurtRatio.Object.Parent!.SetActive(level != null);
        mGunHrutRatioPct.Object.Parent!.SetActive(level == null);
        if (level != null) m_GunHurtRatio.Value = GameFunction.GetScienceNumberNormalFont((long)attack);
        else mGunHrutRatioPct.Value = $"{GameFunction.GetPercent(attack)}%";
        m_GunStartBullet.Value = $"{gun.StartBulletCount}";
        m_GunMaxBullet.Value = $"{gun.MaxBulletCount}";
        m_GunConsome.Value = gun.Energy.ToString(CultureInfo.InvariantCulture);
        m_GunSpeed.Value = GameFunction.GetHeroAttackSpeedDes(Utils.IntParseByString(gun.Feature));
        m_GunCharacteristic.Value = gun.Describes;
        var special = GameFunction.GetGunSpecailAttrName(gun.ID);
        mGunAddObj.SetActive(special.Count > 0);
        foreach (var (label, attribute) in special.Take(1)) (mGunAddKey.Value, mGunAddValue.Value) = (label.Replace(":", ""), attribute.showValue);
        for (var i = 0; i < mAttributeBgs.Length; i++) mAttributeBgs[i].Color = Color.White.WithAlpha(i % 2 * StripeAlpha);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") CloseAndCallBack();
    }

    /// <summary>Gives the gun to those who test the game, as a draw would or as good as it gets.</summary>
    [ButtonCall("GMAddGun")]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || GameFunction.GetGunBaseInfoByGunId(GetParameter<string>("gunID") ?? "", false, name == "GMAddSuperGun") is not { } gun) return;
        ApiHelper.AddMyGunInfo(gun.gunId, gun.gunAptitude, code =>
        {
            if (code == ApiHelper.Done) DialogManager.Instance.AddTipDialog("GM 获得新的火炮");
        });
    }
}
