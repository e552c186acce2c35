namespace Dragonship.Framework;

/// <summary>The device's clock in UTC. Rules of the game ask <see cref="WorldTimeManager"/> instead.</summary>
public static class TimeHelper
{
    public static long ClientNow() => Clock.Milliseconds;
    public static long ClientNowSeconds() => Clock.Milliseconds / 1000;
    public static long Now() => ClientNow();

    /// <summary>"02:05", without the hours.</summary>
    public static string ToTimeFormat(float time) => Utils.GetTimeMS((int)time);
}
