namespace Dragonship.Model;

/// <summary>Mishaps on board.</summary>
public enum ShipSpecialEventType { None, CatchFire, RatInfestation, WaterPlants, Headwind, ShipLeakage }
