namespace Dragonship.Data;

/// <summary>The damage family of a gun.</summary>
public enum GunType
{
    None = 0,
    KineticEnergy = 1,
    Elemental = 2,
    Explosive = 3,
    Auxiliary = 4,
}
