/*
 * Covers the gun slots of the ship: building and raising them, choosing, swapping and taking down
 * guns, and the place of the gunner. Each test opens a dialog with a prepared player, acts through
 * taps on texts or object names, and compares the screen with the player's data. A few call
 * ButtonClick or a component directly, where the template offers no button or the item is hidden.
 * Many waits matter, since the panels are animated and a tap can come before its target is in
 * place.
 */
using Dragonship.UI.Ship;

namespace Dragonship.Tests;

public sealed class GunDialogTests
{
    const string Iron = "gun_iron", Ice = "gun_ice";

    [Fact]
    public void A_slot_is_built_and_raised_until_the_gold_runs_out()
    {
        using var yard = new OpenScreen(Constant.GunDialog);
        // An unbuilt slot answers "Change" with a hint only. Building closes the dialog, which is
        // why it is created again below.
        yard.Tap("Change").Until("请先建造该火炮").Tap("Build").UntilGone("GunDialog");
        Assert.Equal(1, OpenScreen.Slot(1).gunLevel);

        DialogManager.Instance.CreateDialog(Constant.GunDialog);
        yard.Until("UpLevel").Wait(1);
        var damage = Damage();
        yard.Tap("UpLevel").Until("Lv.2").Expect("升级成功").Wait(1);
        Assert.True(Damage() > damage);
        OpenScreen.Give(0);
        // Going to another slot and back shows the buttons for the gold that is left. "TooDear"
        // then leads to the ways of getting more and must not raise the level.
        yard.Tap("Slot4").Tap("Slot0").Tap("TooDear").Until("GetFunctionDialog").Wait(0.5f).Tap("GetFunctionDialog/Panel/Footer/Back").UntilGone("GetFunctionDialog");
        Assert.Equal(2, OpenScreen.Slot(1).gunLevel);
        yard.Tap("Slot3").Until("船只类型达到夜不归解锁");

        // Expects exactly one damage value on the screen, written as a plain whole number. A
        // shortened figure would make the parsing throw.
        static int Damage() => int.Parse(ScreenReader.Find("Damage/Value").Single().GetComponent<Text>()!.Value);
    }

    [Fact]
    public void Whoever_tests_the_game_need_not_wait()
    {
        // The switch is set in the prepare step, before the dialog opens. Each block disposes its
        // screen before the next one begins.
        using (var yard = new OpenScreen(Constant.GunDialog, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true))
        {
            yard.Tap("全部满");
            // Filled up means that no slot can be raised any further, whatever level each of them
            // has reached.
            Assert.All(TestPlayer.Data.mGunSlotInfos.Values, slot => Assert.True(slot.gunLevel > 1 && !GameFunction.GunIsUp(slot.gunSlot, false)));
        }
        using (var yard = new OpenScreen(Constant.BuildShipDialog, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true))
        {
            yard.Tap("升一级").Until("GM 升级成功").Tap("全部升");
            Assert.All(TestPlayer.Data.mShipBuildInfos.Values, facility => Assert.Equal(3, facility.buildLevel));
        }
        using (var yard = new OpenScreen(Constant.BuyGunDialog, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true))
        {
            yard.Tap("+科技点");
            Assert.Equal(1_099_999, TestPlayer.Data.mProps[Constant.TechnologyPoint]);
            DialogManager.Instance.CreateDialog(Constant.GunInfoDialog, new() { ["gunID"] = Ice });
            yard.Wait(0.5f).Tap("+传家");
            Assert.Equal(StaticDataInterface.GunType.GetGunTypeData(Ice)!.MaxAptitude, TestPlayer.Data.mMyGunInfos[Ice].gunAptitude);
        }
    }

    [Fact]
    public void The_player_mounts_a_better_gun_swaps_the_sides_and_takes_it_down_again()
    {
        using var yard = new OpenScreen(Constant.GunDialog, prepare: () =>
        {
            TestPlayer.Data.AddMyGunInfo(Ice, 50);
            OpenScreen.Slot(1).gunLevel = OpenScreen.Slot(2).gunLevel = 3;
        });
        // Whether a gun can be changed depends on a better one being owned: the ice gun beats the
        // iron one, and nothing beats the ice gun.
        Assert.Equal((true, false), (GunItem.IsCanChange(Iron), GunItem.IsCanChange(Ice)));
        yard.Expect("Slot0/Red").Tap("Change").Wait(0.5f).Expect("冰碴子").ExpectNot("Slot0/Red"); // there is no button for another level here

        // The pages end with the worst guns that there are. Back on its page, the new gun is picked by hand.
        yard.Tap("Worse").Tap("Worse").Tap("Worse").Expect("6/8").ExpectNot("冰碴子");
        yard.Tap("Better").Tap("Better").Tap(ScreenReader.Reach(ScreenReader.Find("Page").Single().Children[0])!.Value).Expect("转不停");
        yard.Tap("1/1").ExpectNot("转不停").Tap("Mount").Wait(0.2f).Tap("OnBoard").Until("火炮已上阵");
        // Mounting the gun also clears its mark as new.
        Assert.Equal((Ice, false), (OpenScreen.Slot(1).gunID, TestPlayer.Data.mNewGunRedIds[Ice]));

        yard.Tap("Exchange").Wait(1).Expect("上弦炮、下弦炮交换成功");
        // Slots 1 and 2 are opposite each other, so the exchange moves the ice gun from 1 to 2 and
        // brings the iron one back.
        Assert.Equal((Iron, Ice), (OpenScreen.Slot(1).gunID, OpenScreen.Slot(2).gunID));

        // It may stand on one slot only.
        yard.Tap("Mount").Until("该火炮已达最大上阵数量");
        // On the screen Slot0 is the slot with number 1 and Slot4 the one with number 2. Taking a
        // gun down does not leave the slot empty; the iron gun returns.
        yard.Tap("Slot4/TakeDown").Wait(0.2f);
        Assert.Equal(Iron, OpenScreen.Slot(2).gunID);
        yard.Tap("Done").Wait(0.5f).Expect("炮位属性").Expect("Slot0/Red");

        // A template may tell more in the place of the values; "Back" brings them again.
        ScreenReader.Find("Detail/Values").Single().SetActive(false);
        Scenes.Find("GunDialog")!.GetComponent<GunDialog>()!.ButtonClick("Back");
        yard.Expect("装弹耗能");
    }

    [Fact]
    public void A_guns_details_are_its_own_though_another_guns_were_left_open_under_the_screen()
    {
        // The details of the ice gun are opened first and stay below the gun dialog. Asking for
        // the chosen gun must then show the iron one, and in a single dialog, as Single throws on
        // two.
        using var yard = new OpenScreen(Constant.GunInfoDialog, new() { ["gunID"] = Ice }, () => OpenScreen.Slot(1).gunLevel = 3);
        DialogManager.Instance.CreateDialog(Constant.GunDialog);
        yard.Wait(0.5f).Tap("Chosen").Wait(0.5f);
        Assert.Equal("老实铁炮", ScreenReader.Find("GunInfoDialog/Panel/Detail/Name").Single().GetComponent<Text>()!.Value);
    }

    [Fact]
    public void A_gun_that_was_only_looked_at_leaves_the_slots_damage_alone()
    {
        using var yard = new OpenScreen(Constant.GunDialog, prepare: () =>
        {
            TestPlayer.Data.AddMyGunInfo(Ice, 50);
            OpenScreen.Slot(1).gunLevel = 20;
        });
        var damage = ScreenReader.Find("Damage/Value").Single().GetComponent<Text>()!;
        var before = damage.Value;
        // The better gun is looked at and left with "Done", without being mounted, so the text
        // must be the same as before.
        yard.Tap("Change").Wait(1).Expect("冰碴子").Tap("Done").Wait(0.3f);
        Assert.Equal(before, damage.Value);
    }

    [Fact]
    public void The_parchment_rolls_up_before_the_choice_shows_and_a_hasty_finger_does_not_undo_it()
    {
        using var yard = new OpenScreen(Constant.GunDialog, prepare: () => OpenScreen.Slot(1).gunLevel = 3);
        var parchment = ScreenReader.Find("Parchment").Single().Rect!;
        // Remembered to check that the parchment rolls up from below: its upper edge stays, and
        // its full height comes back at the end.
        var (top, height) = (parchment.OffsetMax.Y, parchment.Height);
        var button = ScreenReader.Find("Change").Single().Rect!.WorldCenter;

        yard.Tap(button).Wait(0.1f).ExpectNot("OnBoard");
        // Caught in the middle of the movement: already shorter than before, but not yet at its
        // final height.
        Assert.InRange(parchment.Height, 269, height - 1);
        // The second tap hits the old place of the button while the change is under way, and must
        // not lead back.
        yard.Wait(0.2f).Tap(button).Wait(1).Expect("换好了");
        Assert.Equal((top, ScreenReader.Find("Compare").Single().Rect!.Height), (MathF.Round(parchment.OffsetMax.Y), MathF.Round(parchment.Height)));

        var list = ScreenReader.Find("Changing/Guns").Single();
        // Closing moves the list below the bottom edge, hence the negative height. After opening
        // again its buttons have to work as before.
        list.GetComponent<ChangeGunDialog>()!.CloseAnim();
        yard.Wait(0.3f);
        Assert.True(list.Position.Y < 0);
        list.GetComponent<ChangeGunDialog>()!.OpenAnim();
        yard.Wait(0.3f).Tap("Worse").Tap("Done").Wait(0.6f).Expect("炮位属性").ExpectNot("换好了");
        Assert.Equal(height, parchment.Height, 0.1f);
    }

    /// <summary>
    /// The gold is changed while the crew is at work. With 1000 left the slot reaches level 1 and
    /// offers the next raise; with 0 it stays at level 0 and offers the building again. So the gold
    /// at the moment of finishing decides.
    /// </summary>
    [Theory]
    [InlineData(Constant.GunDialog, 1000, "升级", 1)]
    [InlineData(Constant.GunDialog, 0, "建造", 0)]
    [InlineData(Constant.QuickBuildDialog, 1000, "升级", 1)]
    [InlineData(Constant.QuickBuildDialog, 0, "建造", 0)]
    public void A_screen_that_is_open_while_the_crew_finishes_a_gun_shows_what_came_of_it(string dialog, int goldLeft, string button, int level)
    {
        using var sea = new SeaGame();
        (OpenScreen.Slot(1).gunLevel, TestPlayer.Data.mProps[Constant.Gold_ID]) = (0, 1000);
        DialogManager.Instance.CreateDialog(Constant.GunDialog);
        var hand = new Driver().Wait(0.5f).Tap("Build").UntilGone("GunDialog");
        DialogManager.Instance.CreateDialog(dialog, new() { ["buildType"] = ShipBuildType.Turret1 });
        hand.Until("施工中，去甲板敲两下");
        TestPlayer.Data.mProps[Constant.Gold_ID] = goldLeft;
        SeaGame.Until(() => !SeaGame.Manager.IsBuilding(ShipBuildType.Turret1));

        // The constant is a path, while the object in the scene bears the bare file name. Hidden
        // texts are left out, as they may still hold old values.
        var texts = Scenes.Find(Path.GetFileNameWithoutExtension(dialog))!.GetComponentsInChildren<Text>(includeInactive: false).ConvertAll(text => text.Value);
        Assert.Equal(level, OpenScreen.Slot(1).gunLevel);
        Assert.Contains(button, texts);
        // The other level must not show: for level 1 no "Lv.0", for level 0 no text beginning with
        // "Lv.1".
        Assert.DoesNotContain(texts, text => text.StartsWith($"Lv.{1 - level}"));
    }

    /// <summary>
    /// The user group decides the answer to the same click: group 1 gets a message, group 2 the
    /// dialog with the ways to get gold.
    /// </summary>
    [Theory]
    [InlineData(1, "材料不足")]
    [InlineData(2, "GetFunctionDialog")]
    public void Who_is_short_of_gold_hears_it_or_is_shown_the_way(int group, string answer)
    {
        using var yard = new OpenScreen(Constant.GunDialog, prepare: () => RunningManager.Instance.UserGroup = group);
        Scenes.Find("GunDialog")!.GetComponent<GunDialog>()!.ButtonClick("noEnough");
        yard.Until(answer);
    }

    [Fact]
    public void The_place_of_a_gunner_is_free_taken_or_locked()
    {
        using var yard = new OpenScreen(Constant.GunDialog);
        // The place is hidden in the dialog, so it is searched among inactive objects too, then
        // switched on and initialised by hand.
        var place = Scenes.Find("GunDialog")!.GetComponentsInChildren<OnWarItem>(includeInactive: true).Single();
        place.Object.SetActive(true);
        place.Init();
        yard.Expect("Gunner/Add").ExpectNot("Gunner/Face");

        var gunner = TestPlayer.Data.AddMyHero("gunner_1");
        place.GunUIDCallBack(gunner);
        TestPlayer.Data.mMyHeroInfos[gunner].level = 7;
        // The level was changed in the data alone, and this message makes the place show it.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_UPHEROLV);
        yard.Expect("Gunner/Face").Expect("Lv.7").ExpectNot("Gunner/Add").Tap("Gunner").Wait(0.2f).ExpectNot("船只类型达到翻身号解锁");

        // Only now does the place count as locked. The gunner's level disappears, and the same tap
        // that gave no hint before now names the ship that is needed.
        place.UpdateUnLockInfo();
        yard.ExpectNot("Lv.7").Tap("Gunner").Until("船只类型达到翻身号解锁");
    }
}
