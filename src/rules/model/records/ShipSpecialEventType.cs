namespace Dragonship.Model;

/// <summary>Mishaps on board by their rows in the table. The last two names are fixed the wrong way round: row 4 leaks, row 5 is the wind.</summary>
public enum ShipSpecialEventType { None, CatchFire, RatInfestation, WaterPlants, Headwind, ShipLeakage }
