namespace Dragonship.Data;

/// <summary>One spirit garden.</summary>
public sealed class Static_MiniGameSpiritPlant_t
{
    public int GameID;

    /// <summary>Seconds of play.</summary>
    public int Time;

    /// <summary>Width and height in cells.</summary>
    public string MapSize;
    public float BaseSpeed, AttackSpeed;
    public float AttackDistance;

    /// <summary>How many cells the player sees.</summary>
    public int BaseView;
    public int Weight;
    public int SpiritPlantCount, PropCount;
}
