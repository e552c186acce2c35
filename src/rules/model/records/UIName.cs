namespace Dragonship.Model;

/// <summary>The tabs of the main screen's bottom bar.</summary>
public enum UIName { None, ShipRole, Treasure, Deck, Cabin, Shop }
