namespace Dragonship.Model;

/// <summary>What the gold miner's hook can catch.</summary>
public enum SalvageType { None, Box, Sundries }
