/*
 * Fills the settings screen and passes the player's choices on to the managers. OnStart reads the
 * two sound flags from AudioManager and the visibility of the buttons from GameSettings, then
 * ShowShip writes the ship's figures; LookAgain runs that last part again. Taps arrive in
 * ButtonClick by name. isSoundChoose and isMusicChoose hold what the marks show, and each toggle
 * writes its flag back to AudioManager at once, so closing has no choice left to save.
 */
using System.Globalization;
using System.Numerics;

namespace Dragonship.UI.Main;

/// <summary>Sound and music, the player's number, and what the ship is worth.</summary>
public sealed class SettingDialog : BaseDialog
{
    const float LinksHeight = 128;

    SceneObject mPanel, obj_mSoundChoose, obj_mMusicChoose, mYinSiButton, mXieYiButton, mDeletSaveDataButton;
    Text mUserID, mShipName, mShipFightPower;
    Image mShipIcon;
    Text[] mAttrTxts;

    bool isSoundChoose, isMusicChoose;

    protected override void OnStart()
    {
        var (settings, audio) = (GameSettings.Instance, AudioManager.Instance);
        mDeletSaveDataButton.SetActive(settings.GM_TOOL_ENBALE);
        mYinSiButton.SetActive(settings.SHOW_PERSONALPRIVACY);
        mXieYiButton.SetActive(settings.SHOW_PERSONALPRIVACY);
        // The panel grows by 128 only when the two link buttons are shown. The height is added,
        // not set, so running this twice on one dialog would make the panel too tall.
        if (settings.SHOW_PERSONALPRIVACY) mPanel.Rect!.Size += new Vector2(0, LinksHeight);
        mUserID.Value = SDKManager.Instance.GetUserID();
        obj_mSoundChoose.SetActive(isSoundChoose = audio.mSoundEnable);
        obj_mMusicChoose.SetActive(isMusicChoose = audio.mBgmEnable);
        ShowShip();
    }

    /// <summary>
    /// Only the ship's figures are read again; the marks, the player's number and the panel keep
    /// what OnStart gave them.
    /// </summary>
    protected override void LookAgain(bool isNewDay) => ShowShip();

    void ShowShip()
    {
        // A stage without a row leaves the name, picture, power and attributes as they were.
        if (StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage) is not { } stage) return;
        mShipName.Value = stage.Name;
        Icons.Show("CabinOutShipBuild/" + stage.Icon, mShipIcon);
        mShipFightPower.Value = "战力 " + GameFunction.GetScienceNumberNormalFont((long)RunningManager.Instance.CurFightPower);
        // The order here is the order of the text fields: value i goes into mAttrTxts[i]. A new
        // value needs its own field at the same place, and the ten here need at least ten fields.
        string[] values =
        [
            Whole(AttributeType.MaxHp), Whole(AttributeType.RecoveHP), Percent(Ship(AttributeType.AvoidInjury), "0.00"),
            Bonus(Ship(AttributeType.SkillDamage)), Bonus(Ship(AttributeType.GunDamage)), Whole(AttributeType.CarryGunPower),
            Bonus(GameFunction.GetAOnWarCabinHeroEffectAttribute(ShipBuildType.Deck, JobNeedAttrType.Intelligence)),
            Bonus(Ship(AttributeType.SalvageGain)), Whole(AttributeType.FoodProduction), Whole(AttributeType.FishPower),
        ];
        for (var i = 0; i < values.Length; i++) mAttrTxts[i].Value = values[i];

        static float Ship(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);
        // The cast drops the fraction before formatting, so 99.9 is shown as 99.
        static string Whole(AttributeType type) => GameFunction.GetScienceNumberNormalFont((long)Ship(type));
        // Takes a fraction, not a percentage: 0.125 with "0.00" gives "12.50%", and Bonus makes
        // "+12.5%" of it.
        static string Percent(float part, string format) => (part * 100).ToString(format, CultureInfo.InvariantCulture) + "%";
        static string Bonus(float part) => "+" + Percent(part, "0.0");
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "close":
                // Called after the last toggle, so it runs with the final choices.
                AudioManager.Instance.SetMusicVoice();
                DialogManager.Instance.DestroyDialog(this);
                break;
            case "soundChoose": SoundButton(); break;
            case "musicChoose": MusicButton(); break;
            case "privacySetting": SDKManager.Instance.OpenPersonalPrivacySettingWindow(); break;
            case "userProtocol": SDKManager.Instance.OpenUserProtocol(); break;
            case "copyUserID":
                PlatformHelper.CopyText(mUserID.Value);
                DialogManager.Instance.AddTipDialog("已复制到剪切板");
                break;
            case "deleteRemoteData":
                // Nothing is deleted by the tap itself; the request goes out only from the first
                // callback, and the second one does nothing.
                DialogManager.Instance.AddPopDialog("删除存档会丢失所有数据，确定要删除吗？", () => SDKManager.Instance.DeleteGameDdata(OnDeleted), () => { });
                break;
        }
    }

    public void SoundButton()
    {
        isSoundChoose = !isSoundChoose;
        obj_mSoundChoose.SetActive(isSoundChoose);
        AudioManager.Instance.mSoundEnable = isSoundChoose;
    }

    public void MusicButton()
    {
        isMusicChoose = !isMusicChoose;
        obj_mMusicChoose.SetActive(isMusicChoose);
        AudioManager.Instance.mBgmEnable = isMusicChoose;
    }

    /// <summary>
    /// Local data is wiped only after the deletion is reported as done. On failure the player gets
    /// a tip and the game goes on with everything still in place.
    /// </summary>
    static void OnDeleted(bool isDeleted)
    {
        if (!isDeleted)
        {
            DialogManager.Instance.AddTipDialog("删档失败，请稍后再试");
            return;
        }
        RunningManager.Instance.IsDeleteSaveData = true;
        PlayerPrefsEx.DeleteAll();
        SDKManager.Instance.QuitGame();
    }
}
