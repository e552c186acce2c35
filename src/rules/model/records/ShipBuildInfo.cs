namespace Dragonship.Model;

/// <summary>A deck facility or a cabin.</summary>
public sealed class ShipBuildInfo
{
    public ShipBuildType buildTypeID;

    /// <summary>0 until it is built.</summary>
    public int buildLevel;

    /// <summary>Pending while it is being built on.</summary>
    public TaskStatus buildStatus;

    /// <summary>The crew at work here, first come first; on the deck the crew that fights.</summary>
    public List<long> heroUIDs = [];

    public OrderedDictionary<int, CollectiblesSlotInfo> collectiblesSlotInfos = [];

    /// <summary>The table's row for the level that it has.</summary>
    public Static_ShipBuild_t? GetRow() => StaticDataInterface.ShipBuild.GetShipBuildData((int)buildTypeID, buildLevel);
}
