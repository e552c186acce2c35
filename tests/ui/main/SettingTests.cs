/*
 * Works the settings screen through taps and checks what comes of them: the sound switches, the
 * figures shown for the ship, and the deletion of a save. Two tests open the main screen and tap
 * their way in. The third opens the dialog alone, with the GM tools switched on beforehand and an
 * SDK double that answers as the test case says.
 */
using Dragonship.UI.Main;

namespace Dragonship.Tests;

public sealed class SettingTests
{
    [Fact]
    public void Switches_act_at_once_and_are_kept_when_the_dialog_is_closed_by_its_button()
    {
        using var screen = new MainScreen();
        screen.Tap("Settings").Until("音乐").Tap("音乐").Tap("音效");
        // Started after the switches were tapped, so the volume of 0 holds for a new track too.
        AudioManager.Instance.PlayBgMusic("Sound/BattleBgm.mp3");
        Assert.Equal((0, false), (Sounds.MusicVolume, AudioManager.Instance.mSoundEnable));
        Assert.Equal("", PlayerPrefsEx.GetString(AudioManager.SAVE_KEY_GAME_BGM));
        screen.Tap("Main").UntilGone("音乐");
        Assert.Equal("False", PlayerPrefsEx.GetString(AudioManager.SAVE_KEY_GAME_BGM));
    }

    [Fact]
    public void The_ship_shows_what_it_is_worth()
    {
        using var screen = new MainScreen();
        UserModel.Instance.mShipStage = 1;
        // Must be set before the dialog opens. 0.125 is expected as "12.50%" and 0.3 as "+30.0%",
        // with different decimals.
        RunningManager.Instance.mShipFinialAttribute[AttributeType.AvoidInjury] = 0.125f;
        RunningManager.Instance.mShipFinialAttribute[AttributeType.SkillDamage] = 0.3f;
        screen.Tap("Settings").Until("12.50%").Expect($"战力 {(long)RunningManager.Instance.CurFightPower}").Expect("+30.0%").Expect(StaticDataInterface.ShipData.GetShipData(1)!.Name);
        screen.ExpectNot("删除存档").ExpectNot("隐私政策");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_testers_save_is_deleted_only_when_the_platform_has_deleted_its_own(bool isDeleted)
    {
        using var screen = new ScreenAtStop(Constant.SettingDialog, prepare: () =>
            (GameSettings.Instance.GM_TOOL_ENBALE, SDKManager.Instance.mSDKInterface) = (true, new Cloud(isDeleted)));
        MainScreen.Send(Constant.MSG_SAVE_DATA);
        screen.Tap("删除存档").Until("确定要删除吗").Wait(0.5f).Tap("确定");
        // Changed gold and a second save request must not bring a deleted save back. For true the
        // triple is (true, false, false), for false it is (false, true, true).
        TestPlayer.Data.UpdateProps(Constant.Gold_ID, 1);
        MainScreen.Send(Constant.MSG_SAVE_DATA);
        Assert.Equal((isDeleted, !isDeleted, !isDeleted), (AppEvents.IsQuitting, PlayerPrefsEx.HasKey(Constant.KEY_USER_SAVE_DATA), screen.WasTold("删档失败，请稍后再试")));
    }

    sealed class Cloud(bool deletes) : SDKInterfaceDefault
    {
        public override void DeleteGameData(Action<bool>? callback) => callback?.Invoke(deletes);
    }
}
