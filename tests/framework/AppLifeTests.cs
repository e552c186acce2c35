/*
 * Runs the game's saving, play time and change of day in simulated time and checks what they send
 * and store. The constructor listens for the save and new-day messages, whose routes go into heard
 * as they arrive, and touches both singletons so that they exist before time runs. World.Run moves
 * the game's time, while the date in the last test moves only by assignment.
 */
namespace Dragonship.Tests;

/// <summary>When the game saves, counts its time and begins a new day.</summary>
public sealed class AppLifeTests : IMessageHandler, IDisposable
{
    readonly List<string> heard = [];

    public AppLifeTests()
    {
        World.Reset();
        foreach (var route in (string[])[Constant.MSG_SAVE_DATA, CommonEventType.COMMON_EVENT_REFLASH_DATA]) MessageManager.Instance.AddListener(route, this);
        _ = (CommonEvent.Instance, SaveDataManager.Instance);
        World.Step();
    }

    public void Dispose()
    {
        Clock.Use(null);
        World.Reset();
    }

    void IMessageHandler.MessageCallbackHandler(string route, object? msg) => heard.Add(route);

    [Fact]
    public void The_game_saves_every_minute_and_whenever_the_player_turns_away()
    {
        World.Run(59);
        AppEvents.RaiseFocus(false);
        AppEvents.RaiseFocus(true);
        // Losing the focus saves, regaining it does not, and neither restarts the minute: the next
        // save comes by 60.1 seconds.
        Assert.Single(heard);
        World.Run(1.1);
        Assert.Equal(2, heard.Count);
        World.Run(60);
        Assert.Equal(3, heard.Count);
        AppEvents.RaiseQuitting();
        Assert.Equal(4, heard.Count);
    }

    [Fact]
    public void Play_time_adds_up_over_the_runs()
    {
        World.Run(25);
        // The totals fit steps of ten seconds: 25 gives 20, the odd 5 are lost with the object,
        // and 10.1 more give 30.
        Assert.Equal((20, 20), (CommonEvent.Instance.GetTotalGameTime(), PlayerPrefsEx.GetInt(CommonEvent.SaveKey_Total_Game_Time)));
        CommonEvent.Instance.Object.Destroy();
        World.Step();
        _ = CommonEvent.Instance;
        World.Run(10.1);
        Assert.Equal(30, CommonEvent.Instance.GetTotalGameTime());
    }

    [Theory]
    [InlineData("2026-03-04 15:59", "2026-03-04 16:01", true)] // midnight at UTC+8
    [InlineData("2026-03-04 16:01", "2026-03-05 15:59", false)]
    [InlineData("2026-03-04 16:01", "2026-03-03 16:01", false)] // the clock went back
    public void The_facts_of_a_day_are_gone_on_the_next(string before, string after, bool isNewDay)
    {
        var now = DateTime.Parse(before);
        // The lambda reads the variable itself, so the later assignment to now moves the clock.
        Clock.Use(() => now);
        var store = ReflashDataManager.Instance;
        store.Init();
        store.SetBool("reported", true);
        store.SetInt("times", 3);
        now = DateTime.Parse(after);
        World.Run(61);
        Assert.Equal((!isNewDay, isNewDay ? 0 : 3), (store.GetBool("reported"), store.GetInt("times")));
        Assert.Equal(isNewDay, heard.Contains(CommonEventType.COMMON_EVENT_REFLASH_DATA));
    }
}
