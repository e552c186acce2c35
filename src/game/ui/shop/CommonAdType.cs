namespace Dragonship.UI.Shop;

/// <summary>What a video earns.</summary>
public enum CommonAdType { None, MultSpeed, SeaMap }
