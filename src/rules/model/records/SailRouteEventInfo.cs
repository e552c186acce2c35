namespace Dragonship.Model;

/// <summary>A point of the route. Only the record of its own kind is filled.</summary>
public sealed class SailRouteEventInfo
{
    /// <summary>Where on the route the point lies.</summary>
    public float distance;

    public float avageProgress;
    public int sailEventID;
    public SailRouteEventType eventType;
    public bool isReceivedSettlement;

    /// <summary>The coins for finding it are paid.</summary>
    public bool isDiscovered;

    /// <summary>Its harvest or its salvage run was had.</summary>
    public bool isPlayed;
    public LevelInfo? levelInfo;
    public PubInfo? pubInfo;
    public TradeInfo? tradeInfo;
    public MarketInfo? marketInfo;
    public TribeInfo? tribeInfo;
    public IslandInfo? islandInfo;
    public AltarInfo? altarInfo;
    public BoxIslandInfo? boxIslandInfo;
    public FoodField? foodFieldInfo;
    public DiamondField? diamondFieldInfo;
    public WoodField? woodFieldInfo;

    /// <summary>The sea shows the point already.</summary>
    public bool isAlreadyCreate;
}
