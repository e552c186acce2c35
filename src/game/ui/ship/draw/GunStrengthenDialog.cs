namespace Dragonship.UI.Ship;

/// <summary>A better plan of a gun that the player has: its aptitude grows, and with a new grade what it has learnt.</summary>
public sealed class GunStrengthenDialog : BaseDialog
{
    const float Delay = 0.4f, GrowTime = 0.6f, BadgeTime = 0.5f;

    Text mGunNameTxt;
    Image mGunIcon, mGunQuality, mQualityLight;
    GunAptitude mAptitude;

    /// <summary>What the gun can learn; only there when the grade changes.</summary>
    SceneObject mDownRootObj;
    GunEntryList mGunentryRoot;
    Figure mSkeletonG;

    protected override void OnStart() => Init();

    void Init()
    {
        if (StaticDataInterface.GunType.GetGunTypeData(GetParameter<string>("gunID")) is not { } gun) return;
        mGunNameTxt.Value = gun.Name;
        GunPictures.Show("GunIcons/" + gun.Icon, mGunIcon);
        GunPictures.Show($"QualityImages/txt_pin_{gun.Quality}", mGunQuality);
        GunPictures.ShowGlow(gun, mQualityLight);

        var (old, now) = (GetParameter<int?>("oldGunAptitude") ?? 0, GetParameter<int?>("newGunAptitude") ?? 0);
        var isNewGrade = GameFunction.GetGunAptitudeScoreID(gun.ID, old) != GameFunction.GetGunAptitudeScoreID(gun.ID, now);
        mAptitude.Show(gun.ID, old);
        mDownRootObj.SetActive(isNewGrade);
        if (isNewGrade) mGunentryRoot.Show(gun.ID, old);
        PlayChangeAnim(gun.ID, old, now, isNewGrade);
    }

    void PlayChangeAnim(string gunID, int old, int now, bool isNewGrade)
    {
        var change = new Sequence().Interval(Delay).Append(mAptitude.Grow(gunID, old, now, GrowTime)).EndWith(this);
        if (!isNewGrade) return;
        change.Call(() =>
        {
            mSkeletonG.Object.SetActive(true);
            mSkeletonG.Play("animation", false);
            mSkeletonG.OnceCompleted(() => mSkeletonG.Object.SetActive(false));
            AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
        }).Interval(BadgeTime).Call(() =>
        {
            mAptitude.Show(gunID, now);
            mGunentryRoot.Show(gunID, now, old);
        });
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        CloseAndCallBack();
    }
}
