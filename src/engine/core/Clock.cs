namespace Dragonship.Engine;

/// <summary>The machine's clock, the only place that reads it. Tests and the bot set their own.</summary>
public static class Clock
{
    static Func<DateTime> source = () => DateTime.UtcNow;

    public static DateTime UtcNow => source();

    /// <summary>Milliseconds since 1970 in UTC.</summary>
    public static long Milliseconds => (long)(UtcNow - DateTime.UnixEpoch).TotalMilliseconds;

    /// <summary>Replaces the clock; null brings the machine's back.</summary>
    public static void Use(Func<DateTime>? utcNow) => source = utcNow ?? (() => DateTime.UtcNow);
}
