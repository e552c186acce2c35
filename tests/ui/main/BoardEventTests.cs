/*
 * Plays the events on board from the main screen and follows their cost in the player's data.
 * Events and points are put into that data directly, the dialog comes up by itself, and each
 * answer is checked against the number of events left and the points left. Agreeing takes a point
 * or, without one, a film seen to its end.
 */
using Dragonship.Platform;

namespace Dragonship.Tests;

public sealed class BoardEventTests
{
    [Fact]
    public void Events_come_up_one_after_another_and_agreeing_costs_a_point()
    {
        using var screen = new MainScreen();
        var data = TestPlayer.Data;
        data.AddTrainEvent();
        data.AddTrainEvent();
        (data.mTrainEventPointCount, data.mTrainEventPointDownTime) = (2, 125);
        // 125 seconds read as 02:05 and go on falling, so the last digit is left out of the text.
        screen.Until("EventDialog").Wait(0.5f).Expect("02:0").Expect("Agree/Free").ExpectNot("Agree/Ad").Tap("Agree");
        Assert.Equal((1, 1L), (data.mTrainEventInfos.Count, data.mTrainEventPointCount));
        // The second event has to come up without a call. Declining it removes the event but
        // leaves the point: 1 before and 1 after.
        screen.Wait(1.2f).Tap("Decline").UntilGone("EventDialog");
        Assert.Equal((0, 1L), (data.mTrainEventInfos.Count, data.mTrainEventPointCount));
        screen.Wait(1).ExpectNot("船上的事");
    }

    [Fact]
    public void Without_a_point_it_takes_a_video_that_was_seen_to_the_end()
    {
        using var screen = new MainScreen();
        var data = TestPlayer.Data;
        data.AddTrainEvent();
        data.mTrainEventPointCount = 0;
        var ending = AdCloseType.CLOSE;
        // The film asks this function each time it ends, so changing the variable later is enough
        // to let the second film finish. The broken-off one must leave the event open.
        TestFilms.End(() => ending);
        screen.Until("EventDialog").Wait(0.5f).Expect("Agree/Ad").Tap("Agree").Wait(1).Expect("EventDialog");
        ending = AdCloseType.FINISHED;
        screen.Tap("Agree").UntilGone("EventDialog");
        Assert.Equal((0, 0L), (data.mTrainEventInfos.Count, data.mTrainEventPointCount));
    }
}
