/*
 * Checks three dialogs that pay for films: the common reward, the compass, and the presents for
 * many films. Each test sets the counters in TestPlayer before the dialog opens, decides through
 * TestFilms or Outside.ShowRewardAd how a film ends, and then compares the words on the screen
 * with the counters. A film pays only if it ends with FINISHED and the day's limit is not yet
 * reached.
 */
using Dragonship.UI.Shop;

namespace Dragonship.Tests;

/// <summary>What a player gets for watching films.</summary>
public sealed class FilmTests
{
    /// <summary>
    /// A mark is grey when the path of its picture contains "_off". The mark must be found exactly
    /// once, or Single throws. ShopTests uses this as well.
    /// </summary>
    internal static bool IsGrey(string mark) => ScreenReader.Find(mark).Single().GetComponent<Image>()!.Sprite!.Path.Contains("_off");

    /// <summary>
    /// Three films a day: after 2 one is left, and it pays only when finished; after 3 none is
    /// left, and even a finished film pays nothing.
    /// </summary>
    [Theory]
    [InlineData(2, AdCloseType.FINISHED, "1/3", 1)]
    [InlineData(2, AdCloseType.CLOSE, "1/3", 0)]
    [InlineData(3, AdCloseType.FINISHED, "0/3", 0)]
    public void Only_a_film_seen_to_its_end_pays_and_only_some_times_a_day(int seen, AdCloseType ending, string left, int paid)
    {
        var payments = 0;
        Dictionary<string, object> offer = new() { ["adType"] = CommonAdType.SeaMap, ["callBack"] = () => { payments++; } };
        using var screen = new OpenScreen(Constant.CommonAdGetRewardDialog, offer, () => TestPlayer.Data.mSeaMapAdCount = seen);
        TestFilms.End(() => ending);
        Assert.Equal(seen == 3, IsGrey("Film/Mark"));
        screen.Expect(left).Tap("Film").Wait(0.5f);
        Assert.Equal(paid, payments);
        if (paid > 0) screen.ExpectNot("CommonAdGetRewardDialog");
        else screen.Expect("CommonAdGetRewardDialog");
        if (seen == 3) screen.Tap("Film").Until("广告次数不足");
    }

    [Fact]
    public void A_film_wakes_the_compass()
    {
        // The compass has no uses left and 4 of 5 films are seen, so 1/5 is still open. That film
        // gives 3 uses and closes the dialog.
        using var screen = new OpenScreen(Constant.CompassAdDialog, prepare: () => (TestPlayer.Data.mShipCompassTimes, TestPlayer.Data.mShipCompassAdCount) = (0, 4));
        Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        screen.Expect("1/5").Tap("Film").UntilGone("CompassAdDialog");
        Assert.Equal(3, TestPlayer.Data.mShipCompassTimes);
        DialogManager.Instance.CreateDialog(Constant.CompassAdDialog);
        // The fifth film is used up, so the tap brings only words and the uses stay at 3.
        screen.Wait(0.5f).Expect("0/5").Tap("Film").Until("今日次数已上限");
        Assert.True(IsGrey("Film/Mark"));
        Assert.Equal(3, TestPlayer.Data.mShipCompassTimes);
    }

    [Fact]
    public void Films_add_up_to_presents()
    {
        // Five films seen and presents taken up to the second film, so the one for the fourth is
        // due. Taking it moves the mark from 2 to 4: it holds the film number of the present, not
        // how many were taken.
        using var screen = new OpenScreen(Constant.AdsAssistanceDialog, prepare: () => (TestPlayer.Data.mAdsAsstanceTimes, TestPlayer.Data.mReceiveAdsAsstanceTimes) = (5, 2));
        screen.Expect("第4次").Tap("领取").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal(4, TestPlayer.Data.mReceiveAdsAsstanceTimes);
        screen.ExpectNot("第4次").Expect("第9次").ExpectNot("领取");
        Assert.Equal("1", ScreenReader.Find("Ahead/Number").Single().GetComponent<Text>()!.Value);

        // With the last row's number as the mark, no present is left. The dialog is opened anew to
        // show it.
        TestPlayer.Data.mReceiveAdsAsstanceTimes = StaticDataInterface.AdsAssistance.Rows[^1].AdsID;
        screen.Tap("Back").UntilGone("AdsAssistanceDialog");
        DialogManager.Instance.CreateDialog(Constant.AdsAssistanceDialog);
        screen.Wait(0.5f).Expect("礼都搬上船了，多谢捧场！").ExpectNot("Step0");
    }
}
