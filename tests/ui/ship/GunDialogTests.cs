namespace Dragonship.Tests;

public sealed class GunDialogTests
{
    const string Iron = "gun_iron", Ice = "gun_ice";

    [Fact]
    public void A_slot_is_built_and_raised_until_the_gold_runs_out()
    {
        using var yard = new Shipyard(Constant.GunDialog);
        yard.Tap("Build").UntilGone("GunDialog");
        Assert.Equal(1, Shipyard.Slot(1).gunLevel);

        DialogManager.Instance.CreateDialog(Constant.GunDialog);
        yard.Until("Build").Wait(0.5f).Tap("Slot0").Tap("UpLevel").Until("Lv.2").Expect("升级成功");
        Shipyard.Give(0);
        yard.Tap("Slot4").Tap("Slot0").Tap("TooDear").Until("GetFunctionDialog").Wait(0.5f).Tap("GetFunctionDialog/Panel/Footer/Back").UntilGone("GetFunctionDialog");
        Assert.Equal(2, Shipyard.Slot(1).gunLevel);
        yard.Tap("Slot3").Until("船只类型达到夜不归解锁");
    }

    [Fact]
    public void Whoever_tests_the_game_need_not_wait()
    {
        using (var yard = new Shipyard(Constant.GunDialog, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true))
        {
            yard.Tap("全部满");
            Assert.All(TestPlayer.Data.mGunSlotInfos.Values, slot => Assert.True(slot.gunLevel > 1 && !GameFunction.GunIsUp(slot.gunSlot, false)));
        }
        using (var yard = new Shipyard(Constant.BuildShipDialog, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true))
        {
            yard.Tap("全部升");
            Assert.All(TestPlayer.Data.mShipBuildInfos.Values, facility => Assert.Equal(3, facility.buildLevel));
        }
    }

    [Fact]
    public void The_player_mounts_a_better_gun_swaps_the_sides_and_takes_it_down_again()
    {
        using var yard = new Shipyard(Constant.GunDialog, prepare: () =>
        {
            TestPlayer.Data.AddMyGunInfo(Ice, 50);
            Shipyard.Slot(1).gunLevel = Shipyard.Slot(2).gunLevel = 3;
        });
        yard.Tap("Change").Wait(0.5f).Expect("冰碴子").Tap("Mount").Wait(0.2f).Expect("OnBoard");
        Assert.Equal((Ice, false), (Shipyard.Slot(1).gunID, TestPlayer.Data.mNewGunRedIds[Ice]));

        yard.Tap("Exchange").Wait(1).Expect("上弦炮、下弦炮交换成功");
        Assert.Equal((Iron, Ice), (Shipyard.Slot(1).gunID, Shipyard.Slot(2).gunID));

        // It may stand on one slot only.
        yard.Tap("Mount").Until("该火炮已达最大上阵数量");
        yard.Tap("Slot4/TakeDown").Wait(0.2f);
        Assert.Equal(Iron, Shipyard.Slot(2).gunID);
        yard.Tap("Done").Wait(0.5f).Expect("炮位属性");
    }
}
