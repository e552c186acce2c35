namespace Dragonship.Model;

/// <summary>What grows in the spirit garden.</summary>
public enum SpiritPlantType { None, Spirit, Grass, Prop }
