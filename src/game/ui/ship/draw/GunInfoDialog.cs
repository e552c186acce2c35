using System.Globalization;

namespace Dragonship.UI.Ship;

/// <summary>All about one gun at one aptitude, compared with another one if there is any.</summary>
public sealed class GunInfoDialog : BaseDialog
{
    Image mGunIcon, mGunQuality, mQualityLabel, mGunTypeImg;
    Text mGunName, mGunTypeTxt;

    /// <summary>By gun type, from 1.</summary>
    Color[] mGunTypeTxtColor32s;
    Color[] mGunTypeOutlineColor32s = [];
    SceneObject mGunStage;

    /// <summary>How much better or worse the aptitude is than the old one.</summary>
    SceneObject mChangePowerObj, mPowerUpObj, mPowerDownObj;
    Text mChangePowerTxt;
    Color mPowerUpColor, mPowerDownColor;
    GunAptitude mAptitude;

    Text m_GunHurtRatio, m_GunStartBullet, m_GunMaxBullet, m_GunConsome, m_GunSpeed, m_GunCharacteristic, mGunAddKey, mGunAddValue;
    SceneObject mGunAddObj;
    GunEntryList mGunentryRoot;

    protected override void OnStart() => Init();

    void Init()
    {
        if (StaticDataInterface.GunType.GetGunTypeData(GetParameter<string>("gunID")) is not { } gun) return;
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/GunSample/DebugButtons.prefab", Object);
        mGunName.Value = gun.Name;
        GunPictures.Show("GunIcons/" + gun.Icon, mGunIcon);
        GunPictures.Show($"QualityImages/img_tongyong_daojudi{gun.Quality - 1}", mGunQuality);
        GunPictures.Show($"QualityImages/txt_pin_{gun.Quality}", mQualityLabel);
        GunPictures.Show($"GunType/img_huopao_leixing_{gun.GunType}", mGunTypeImg);
        mGunTypeTxt.Value = GameFunction.GetGunTypeName((GunType)gun.GunType);
        mGunTypeTxt.Color = mGunTypeTxtColor32s[gun.GunType - 1];
        mGunTypeTxt.OutlineColor = mGunTypeOutlineColor32s.ElementAtOrDefault(gun.GunType - 1);
        mGunStage.SetActive(gun.GunKind == (int)GunKindType.Special);

        var aptitude = GetParameter<int?>("newGunAptitude") ?? gun.MaxAptitude;
        var old = GetParameter<int?>("oldGunAptitude") ?? -1;
        mAptitude.Show(gun.ID, aptitude);
        ShowChange(old < 0 ? null : aptitude - old);
        ShowValues(gun, aptitude);
        mGunentryRoot.Show(gun.ID, aptitude, old, GetParameter<bool>("isAdd") ? 1 : -1);
    }

    void ShowChange(int? change)
    {
        mChangePowerObj.SetActive(change != null);
        mPowerUpObj.SetActive(change > 0);
        mPowerDownObj.SetActive(change <= 0);
        mChangePowerTxt.Color = change > 0 ? mPowerUpColor : mPowerDownColor;
        mChangePowerTxt.Value = $"{Math.Abs(change ?? 0)}";
    }

    void ShowValues(Static_GunType_t gun, int aptitude)
    {
        // The key says slot, but it holds the slot's level. Without one only the gun's own share is known.
        m_GunHurtRatio.Value = GetParameter<int?>("gunSlotIndex") is { } level
            ? GameFunction.GetScienceNumberNormalFont((long)GameFunction.GetGunAttack(gun.ID, level, aptitude, true))
            : $"{(int)(GameFunction.GetGunAttack(gun.ID, 0, aptitude, true) * 100)}%";
        m_GunStartBullet.Value = $"{gun.StartBulletCount}";
        m_GunMaxBullet.Value = $"{gun.MaxBulletCount}";
        m_GunConsome.Value = gun.Energy.ToString(CultureInfo.InvariantCulture);
        m_GunSpeed.Value = GameFunction.GetHeroAttackSpeedDes(Utils.IntParseByString(gun.Feature));
        m_GunCharacteristic.Value = gun.Describes;
        var special = GameFunction.GetGunSpecailAttrName(gun.ID);
        mGunAddObj.SetActive(special.Count > 0);
        foreach (var (label, attribute) in special.Take(1)) (mGunAddKey.Value, mGunAddValue.Value) = (label.Replace(":", ""), attribute.showValue);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") CloseAndCallBack();
    }

    /// <summary>Gives the gun to those who test the game, as a draw would or as good as it gets.</summary>
    [ButtonCall]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || GameFunction.GetGunBaseInfoByGunId(GetParameter<string>("gunID") ?? "", false, name == "GMAddSuperGun") is not { } gun) return;
        ApiHelper.AddMyGunInfo(gun.gunId, gun.gunAptitude, code =>
        {
            if (code == ApiHelper.Done) DialogManager.Instance.AddTipDialog("GM 获得新的火炮");
        });
    }
}
