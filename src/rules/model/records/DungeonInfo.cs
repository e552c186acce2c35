namespace Dragonship.Model;

/// <summary>How far the player is with one kind of dungeon.</summary>
public sealed class DungeonInfo
{
    /// <summary>The highest difficulty that is open.</summary>
    public int unlockDiff;

    /// <summary>Entries today.</summary>
    public int entryTimes;

    /// <summary>Reward stages reached at the open difficulty.</summary>
    public int waveTimes;

    public int maxWaveTimes;

    // Kept in saves; the game does not read it.
    public int typeID;
}
