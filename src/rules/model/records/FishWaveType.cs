namespace Dragonship.Model;

/// <summary>The fish waves of the fishing game.</summary>
public enum FishWaveType { All, OnlyTreaseure, NoTreasure, FixedEquipment, FixedTreasure, FixedEquipment01 }
