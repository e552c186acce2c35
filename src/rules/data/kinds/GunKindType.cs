namespace Dragonship.Data;

/// <summary>Special guns only come as the exclusive gun of a card pool.</summary>
public enum GunKindType
{
    Normal = 0,
    Special = 1,
}
