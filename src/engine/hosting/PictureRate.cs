namespace Dragonship.Engine;

/// <summary>How many of the world's steps are shown.</summary>
public static class PictureRate
{
    const int StepsInSecond = 60;

    // In sixtieths of a picture.
    static int owed;

    static PictureRate() => World.OnReset(() => (Most, owed) = (StepsInSecond, 0));

    /// <summary>Pictures a second; 0 and less, like 60 and more, show every step.</summary>
    public static int Most { get; set; } = StepsInSecond;

    /// <summary>Pictures since the program began.</summary>
    public static long Drawn { get; internal set; }

    /// <summary>Whether a picture follows these steps. Those that a hitch swallowed are not made up for.</summary>
    internal static bool IsDue(int steps)
    {
        if (Most is <= 0 or >= StepsInSecond) return true;
        owed += steps * Most;
        if (owed < StepsInSecond) return false;
        owed %= StepsInSecond;
        return true;
    }
}
