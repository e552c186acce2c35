/*
 * Checks the study, where six map pieces start a search and shards make treasures grow. Study sets
 * the pieces, the shards and the levels before the dialog opens, so each test starts from known
 * numbers. A search takes the pieces, offers several things in TreasureChooseOnceDialog, and puts
 * the chosen one into the player's stock.
 */
using Dragonship.UI.Shop;

namespace Dragonship.Tests;

public sealed class TreasureTests
{
    static long Own(string propID) => TestPlayer.Data.mProps.GetValueOrDefault(propID);

    static OpenScreen Study(long pieces, params (string ID, int Level, long Shards)[] treasures) => new(Constant.TreasureDialog, prepare: () =>
    {
        TestPlayer.Data.mProps[Constant.SeaMap_ID] = pieces;
        // All shards start at 0, so whatever a test finds later was either named in treasures or
        // won in the test.
        foreach (var row in StaticDataInterface.Treasure.Rows) TestPlayer.Data.mProps[row.ID] = 0;
        foreach (var (id, level, shards) in treasures)
        {
            TestPlayer.Data.mProps[id] = shards;
            // Level 0 stands for a treasure not yet put together: it may have shards but gets no
            // entry in mTreasureInfos.
            if (level > 0) TestPlayer.Data.mTreasureInfos[id] = new() { ID = id, level = level };
        }
    });

    [Fact]
    public void No_level_of_any_treasure_shows_the_tail_of_a_float()
    {
        using var player = new TestPlayer();
        var treasures = StaticDataInterface.Treasure;
        Assert.Contains("加8.6%", treasures.GetTreasureDes("treasure_dagger", 4));
        // Every treasure is described at each level from 0, not yet owned, up to and including the
        // number of rows in TreasureUpLevel.
        foreach (var row in treasures.Rows)
            for (var level = 0; level <= StaticDataInterface.TreasureUpLevel.GetCount(); level++) Assert.Null(Leftovers.Find(treasures.GetTreasureDes(row.ID, level)));
    }

    [Fact]
    public void Six_pieces_lead_to_a_chest_of_which_one_thing_may_be_kept()
    {
        using var study = Study(pieces: 7);
        // Closing is refused while the search runs, so the offer cannot be lost halfway. The
        // search takes 6 of the 7 pieces.
        study.Wait(1).Expect("7/6").Tap("去寻宝").Tap("TreasureDialog/Close").Until("正在寻宝中").Until("挑一份带走").Wait(1);
        Assert.Equal(1, Own(Constant.SeaMap_ID));
        study.Tap("就要它").Until("未选择");
        // The second offer, index 1, belongs to the button Offer1. It has to be read before the
        // choice closes the dialog.
        var offer = Scenes.Find("TreasureChooseOnceDialog")!.GetComponent<TreasureChooseOnceDialog>()!.GetParameter<List<GoodsInfo>>("goodInfos")![1];
        study.Tap("Offer1").Tap("就要它").Until("收进船舱");
        // Study set the shards to 0, so the stock is exactly the count that was offered.
        Assert.Equal(offer.count, Own(offer.ID));
        study.Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog").Expect("1/6").Tap("去寻宝").Until("碎片不足").Tap("TreasureDialog/Close").UntilGone("TreasureDialog");
    }

    [Fact]
    public void The_last_piece_may_come_while_the_study_is_open()
    {
        using var study = Study(pieces: 5);
        study.Wait(1).Expect("5/6");
        TestPlayer.Data.mProps[Constant.SeaMap_ID]++; // nobody has told the study yet
        // Calls the button's action directly while the counter still reads 5/6. The search must go
        // by the stock, which already holds 6.
        Scenes.Find("TreasureDialog")!.GetComponent<TreasureDialog>()!.ButtonClick("OpenTreasure");
        study.Until("挑一份带走").Wait(0.5f).Tap("TreasureChooseOnceDialog/Close").UntilGone("TreasureChooseOnceDialog").Expect("0/6");
        // Unlike the bare change of the stock above, this call also reaches the open study, and
        // the counter turns to 6/6 without a tap.
        ApiHelper.UpdateProps(Constant.SeaMap_ID, 6, ShowRewardEffectType.None, PropChannelType.None);
        study.Wait(0.1f).Expect("6/6").Tap("去寻宝").Until("挑一份带走");
    }

    [Fact]
    public void A_film_brings_pieces_of_the_map()
    {
        using var study = Study(pieces: 1);
        Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        // One piece from the start and as many as the table grants for a film.
        var pieces = 1 + StaticDataInterface.Configs.GetLongDataById("AdSeaMapGetCount");
        study.Wait(1).Tap("Film").Until("CommonAdGetRewardDialog").Wait(0.5f).Tap("看一段").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        study.Expect($"{pieces}/6");
        Assert.Equal((pieces, 1), (Own(Constant.SeaMap_ID), TestPlayer.Data.mSeaMapAdCount));
    }

    [Fact]
    public void What_can_grow_comes_first()
    {
        var most = 20;
        // The harp has the 5 shards it needs and the frog its 6, so both can grow. The mask is at
        // the highest level, where 99 shards no longer help; the egg and the ring have too few.
        using var study = Study(0, ("treasure_mask", most, 99), ("treasure_frog", 1, 6), ("treasure_egg", 1, 2), ("treasure_harp", 0, 5), ("treasure_ring", 0, 4));
        string[] names = [.. Scenes.Find("Rows")!.GetComponentsInChildren<TreasureUIItem>(false).Select(row => row.Object.FindDeep("Name")!.GetComponent<Text>()!.Value)];
        // First what can be put together, then what can be raised, then the owned ones with the
        // higher level ahead, and last the one not yet owned.
        Assert.Equal(["自弹琴", "招财蛙", "太阳面具", "孵不出的蛋", "红眼戒"], names[..5]);
        // The harp uses its 5 shards and then asks for 6; the frog uses 6, reaches level 2 and
        // asks for 7.
        study.Wait(1).Expect("5/5").Expect(StaticDataInterface.Treasure.GetTreasureDes("treasure_harp", 1)).Tap("拼起来").Until("解锁成功").Expect("0/6").Tap("升级").Until("升级成功").Expect("0/7");
        Assert.Equal((1, 0L, 2), (TestPlayer.Data.mTreasureInfos["treasure_harp"].level, Own("treasure_harp"), TestPlayer.Data.mTreasureInfos["treasure_frog"].level));
        study.Expect("满级");
    }
}
