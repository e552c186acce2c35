/*
 * Covers the testers' panel and the shortcuts outside it that skip tasks, levels and salvage. Open
 * sets the tester flag before the panel is created, because without the flag the panel does not
 * appear. The tests then tap its buttons or call a widget's handler, and check the clock, the
 * saved slots and the player's data.
 */
namespace Dragonship.Tests;

public sealed class TesterPanelTests
{
    static ScreenAtStop Open() => new(Constant.GMPropsListDialog, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true);

    /// <summary>
    /// Builds the key under which a slot is stored, so a test can read the save without the panel.
    /// </summary>
    static string Key(int slot) => $"{Constant.KEY_USER_SAVE_DATA}Key_{slot}";

    [Fact]
    public void The_panel_does_not_open_for_players()
    {
        using var screen = new ScreenAtStop(Constant.GMPropsListDialog);
        screen.ExpectNot("GMPropsListDialog");
    }

    [Fact]
    public void Testers_skip_tasks_and_fights_and_read_who_did_the_damage()
    {
        using var game = new SeaGame();
        var (screen, data) = (new Driver(), TestPlayer.Data);
        GameSettings.Instance.GM_TOOL_ENBALE = true;
        SeaGame.Enter();
        screen.Wait(1).Tap("隐身");
        Assert.Equal(0, Scenes.Find("MainDialog")!.GetComponent<CanvasGroup>()!.Alpha);
        // The main screen is transparent now, so the same button is tapped by its place to bring
        // the screen back before the task is touched.
        screen.Tap(Scenes.Find("DebugButtons")!.Find("Hide")!.Rect!.WorldCenter).Tap("MainTask").Wait(0.5f).Tap("Finish").Until("领取");

        var level = data.mUnlcokLevelID;
        data.mSailExplore = 100;
        DialogManager.Instance.CreateDialog(Constant.SeaMapDialog);
        screen.Wait(1).Tap("直通").Until($"GM通过{level}");
        Assert.Equal(level + 1, data.mUnlcokLevelID);

        DialogManager.Instance.CreateDialog(Constant.SailEventEntryDialog, new() { ["eventID"] = 12 });
        screen.Wait(1).Tap("快捞").Until("开启GM快速打捞");

        DialogManager.Instance.DestroyAllDialog();
        SeaGame.Fight(data.mUnlcokLevelID);
        // The table of damage is empty until somebody hits, and Keys.First() below would throw on
        // it.
        SeaGame.Until(() => SeaGame.Manager.mDpsParameters.Count > 0);
        screen.Tap("统计").Until("用时：").Expect(SeaGame.Manager.mDpsParameters.Keys.First() + ":");
    }

    [Fact]
    public void Time_passes_at_a_touch()
    {
        using var screen = Open();
        var before = WorldTimeManager.Instance.TimestampNow();
        screen.Tap("+1时").Tap("+1时").Tap("+1时").Expect("03:00:00");
        // Three taps add 3 × 3,600,000 ms. The equality is exact, so the clock must not move by
        // itself between the two readings.
        Assert.Equal(before + 3 * 3_600_000, WorldTimeManager.Instance.TimestampNow());
    }

    [Fact]
    public void A_slot_keeps_the_whole_player_under_its_words()
    {
        using var screen = Open();
        screen.Tap("Slot1/Save").Until("请输入存档描述").Tap("Slot1/Clear").Until("该档位没有数据 ! ! !");
        // Saving was refused while this field was empty, so the words have to come first.
        Scenes.Find("Slot1")!.GetComponentsInChildren<InputField>(false)[0].Value = "第三片海之前";
        TestPlayer.Data.mProps[Constant.Diamond_ID] = 77;
        screen.Tap("Slot1/Save").Until("存档成功");
        Assert.Equal(77, PlayerPrefsEx.GetObject<UserModel>(Key(1))!.mProps[Constant.Diamond_ID]);

        // Cancelling must leave the slot as it was. The panel is then closed and made anew, so the
        // words found next come from the save and not from the old input field.
        screen.Tap("Slot1/Save").Until("确定要覆盖此档位吗?").Wait(0.5f).Tap("取消").UntilGone("取消").Tap("Back").UntilGone("GMPropsListDialog");
        DialogManager.Instance.CreateDialog(Constant.GMPropsListDialog);
        screen.Wait(0.5f).Expect("第三片海之前").Tap("Slot1/Clear").Until("确定要清除当前存档吗?").Wait(0.5f).Tap("确定").Until("当前存档已清除").ExpectNot("第三片海之前");
        Assert.False(PlayerPrefsEx.HasKey(Key(1)));
    }

    [Fact]
    public void A_sailor_comes_aboard_once_and_then_brings_cards()
    {
        using var screen = Open();
        var newcomer = StaticDataInterface.Hero.GetAllDatas().First(hero => !GameFunction.IsAlreadyHasHero(hero.HeroTypeID)).HeroTypeID;
        // The widgets under Heroes follow the order of the table, so the index of a row is also
        // the index of its child.
        var index = StaticDataInterface.Hero.GetAllDatas().FindIndex(hero => hero.HeroTypeID == newcomer);
        var widget = Scenes.Find("Heroes")!.Children[index].GetComponent<UI.Testing.GMPropWidget>()!;
        widget.GMButtonClick("addHero");
        Assert.True(GameFunction.IsAlreadyHasHero(newcomer));
        var cards = TestPlayer.Data.mProps.GetValueOrDefault(newcomer);
        widget.GMButtonClick("addHero");
        Assert.Equal(cards + 100, TestPlayer.Data.mProps[newcomer]);
    }
}
