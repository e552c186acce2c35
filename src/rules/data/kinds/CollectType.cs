namespace Dragonship.Data;

/// <summary>The families of collectibles.</summary>
public enum CollectType : byte
{
    None = 0,
    RareAnimals = 1,
    SpiritPlant = 2,
    Qizhen = 3,
}
