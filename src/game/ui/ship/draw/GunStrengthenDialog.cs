/*
 * Plays the growth of a gun's aptitude from an old value to a new one, both passed in by the
 * opener. Init draws the old state, then PlayChangeAnim moves the bar and the number. Only when
 * the two values fall into different grades does the list of entries appear, and the sequence goes
 * on to the effect, the new badge and ShowDownUI, which rebuilds that list.
 */
namespace Dragonship.UI.Ship;

/// <summary>A better plan of a gun that the player has: its aptitude grows, and with a new grade what it has learnt.</summary>
public sealed class GunStrengthenDialog : BaseDialog
{
    const float Delay = 0.4f, GrowTime = 0.6f, BadgeTime = 0.5f;

    Text mGunNameTxt, mGradeName, mGunAptitudeValue;
    Image mGunIcon, mGunQuality, mQualityLight, mGunAptitudeIdIcon, mGunAptitudeSlider;

    /// <summary>What the gun can learn; only there when the grade changes.</summary>
    SceneObject mDownRootObj, mGunEntrObj, mGunentryRoot;
    Figure mSkeletonG;

    string mGunId = "";
    int mOldGunAptitude, mNewGunAptitue;
    List<SceneObject> mEntryItemObj = [];

    /// <summary>
    /// Both grades are worked out on each read, so the gun id and the two aptitudes must be set
    /// before anything asks for them.
    /// </summary>
    int mOldAptitudeId => GameFunction.GetGunAptitudeScoreID(mGunId, mOldGunAptitude);
    int mNewAptitudeId => GameFunction.GetGunAptitudeScoreID(mGunId, mNewGunAptitue);
    GunAptitude Aptitude => new(mGunAptitudeIdIcon, mGradeName, mGunAptitudeValue, mGunAptitudeSlider);
    GunEntryList Entries => new(mGunEntrObj, mGunentryRoot);

    public override bool IsCelebration => true;

    protected override void OnStart() => Init();

    void Init()
    {
        if (StaticDataInterface.GunType.GetGunTypeData(GetParameter<string>("gunID")) is not { } gun) return;
        mGunNameTxt.Value = gun.Name;
        Icons.Show("GunIcons/" + gun.Icon, mGunIcon);
        GunPictures.ShowQuality(gun.Quality, mGunQuality);
        GunPictures.ShowGlow(gun, mQualityLight);

        (mGunId, mOldGunAptitude, mNewGunAptitue) = (gun.ID, GetParameter<int?>("oldGunAptitude") ?? 0, GetParameter<int?>("newGunAptitude") ?? 0);
        Aptitude.Show(mGunId, mOldGunAptitude);
        mDownRootObj.SetActive(mNewAptitudeId != mOldAptitudeId);
        // Drawn without an old aptitude, so no line lights up yet. The lines are kept because
        // ShowDownUI has to destroy them later.
        if (mDownRootObj.ActiveSelf) mEntryItemObj = Entries.Show(mGunId, mOldGunAptitude);
        PlayChangeAnim();
    }

    void PlayChangeAnim()
    {
        // After 0.4 s the bar and the number run side by side for 0.6 s and arrive together at 1.0
        // s. The cast drops the fraction, so 57.9 still reads 57.
        var change = new Sequence().Interval(Delay).Append(mGunAptitudeSlider.TweenFill(GunAptitude.GetFill(mGunId, mNewGunAptitue), GrowTime))
            .Join(Tween.Value(mOldGunAptitude, mNewGunAptitue, GrowTime, value => mGunAptitudeValue.Value = $"{(int)value}")).EndWith(this);
        if (mNewAptitudeId == mOldAptitudeId) return;
        // Continues the same sequence: effect and sound at 1.0 s, badge and entries 0.5 s later.
        change.Call(() =>
        {
            mSkeletonG.Object.SetActive(true);
            mSkeletonG.Play("animation", false);
            mSkeletonG.OnceCompleted(() => mSkeletonG.Object.SetActive(false));
            AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
        }).Interval(BadgeTime).Call(() => Aptitude.Show(mGunId, mNewGunAptitue)).Call(ShowDownUI);
    }

    void ShowDownUI()
    {
        // The old lines go first, or the new ones would join them under the same root. With the
        // old aptitude given and above 0, going from grade 2 to 4 lights the lines of grades 3 and
        // 4 once.
        foreach (var line in mEntryItemObj) line.Destroy();
        mEntryItemObj = Entries.Show(mGunId, mNewGunAptitue, mOldGunAptitude);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        CloseAndCallBack();
    }
}
