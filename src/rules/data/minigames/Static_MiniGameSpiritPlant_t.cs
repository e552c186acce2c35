namespace Dragonship.Data;

/// <summary>One spirit garden.</summary>
public sealed class Static_MiniGameSpiritPlant_t
{
    [Needed] public int GameID;

    /// <summary>Seconds of play.</summary>
    [AtLeast(5)] public int Time;

    /// <summary>Width and height in cells.</summary>
    [List<int>] public string MapSize;
    [AtLeast(0.1)] public float BaseSpeed, AttackSpeed;

    /// <summary>How many cells the player sees.</summary>
    [AtLeast(2)] public int BaseView;
    [AtLeast(1)] public int Weight;
    [AtLeast(1)] public int SpiritPlantCount;
    [AtLeast(0)] public int PropCount;

    // A column that the game does not read.
    public float AttackDistance;
}
