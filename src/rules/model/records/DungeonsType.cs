namespace Dragonship.Model;

/// <summary>Waves pay each stage once a difficulty, damage pays every run.</summary>
public enum DungeonsType { None, WavesType, DemageType }
