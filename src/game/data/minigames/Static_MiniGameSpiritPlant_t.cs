namespace Dragonship.Data;

/// <summary>MiniGameSpiritPlant</summary>
public sealed class Static_MiniGameSpiritPlant_t
{
    public int GameID;
    public int Time;
    public string MapSize;
    public float BaseSpeed, AttackSpeed;
    public float AttackDistance;
    public int BaseView;
    public int Weight;
    public int SpiritPlantCount, PropCount;
}
