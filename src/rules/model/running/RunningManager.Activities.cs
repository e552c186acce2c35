namespace Dragonship.Model;

// The limited activities, which come and go on a clock that starts when they are unlocked.
public sealed partial class RunningManager
{
    internal const long Day = 86_400_000;

    public void UpdateFunctionActiveIsOpen()
    {
        FunctionActiveIsOpen = GameFunction.IsUnlockFunction("FunctionActive", false);
        if (FunctionActiveIsOpen && !UserModel.Instance.mActiveIsStart) UserModel.Instance.InitActiveInfo();
    }

    // If the clock was ahead when they were unlocked, they would stay away until that date has come. One that is slow for a single start
    // is known by the last login, which lies behind their beginning.
    static void RestartActivitiesFromFuture()
    {
        var player = UserModel.Instance;
        if (player.mActiveIsStart && player.mActiveStartTimestampNow > Math.Max(WorldTimeManager.Instance.TimestampNow(), player.mLashLoginTime)) player.InitActiveInfo();
    }

    /// <summary>The round of an activity that is open now, else -1.</summary>
    public long IsDuringLimitActive(string activeID)
    {
        if (GetActivityTime(activeID) is not (var row, var round, var position)) return -1;
        return row.StartCD * Day <= position && position <= (row.StartCD + row.KeepTime) * Day ? round : -1;
    }

    /// <summary>Whether a round is still to open. If the player has played it, the clock was set back.</summary>
    internal bool IsBeforeLimitActive(string activeID, long round) =>
        GetActivityTime(activeID) is (var row, var now, var position) && (now < round || now == round && position < row.StartCD * Day);

    /// <summary>The round of an activity and how far it is in milliseconds; null while the activity cannot be there at all.</summary>
    internal (Static_LimitActive_t Row, long Round, long Position)? GetActivityTime(string activeID)
    {
        var player = UserModel.Instance;
        if (!FunctionActiveIsOpen || !player.mActiveIsStart || StaticDataInterface.LimitActive.GetActiveData(activeID) is not { } row) return null;
        var elapsed = WorldTimeManager.Instance.TimestampNow() - player.mActiveStartTimestampNow;
        var period = (row.StartCD + row.KeepTime + row.EndCD) * Day;
        var round = period == 0 ? 0 : elapsed / period;
        return (row, round, elapsed - round * period);
    }
}
