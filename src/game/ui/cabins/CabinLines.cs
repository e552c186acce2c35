namespace Dragonship.UI.Cabins;

/// <summary>Decks with four rooms each, as many as the ship's cabins need.</summary>
public sealed class CabinLines : Component
{
    CabinBuildLineItem[] mCabinBuildLineItems;

    /// <summary>The keel, and the water in front of it, go below the last line: a place for each number of lines, from none.</summary>
    SceneObject mDownLineTran, mWaterTran;
    SceneObject[] mDownLineTrans, mWaterTrans;

    public IEnumerable<CabinRooms> Rooms => mCabinBuildLineItems.Where(line => line.Object.ActiveSelf);

    public void Fill(List<ShipBuildType> cabins, ICabinBuildInterface? lender)
    {
        var perLine = mCabinBuildLineItems[0].RoomCount;
        var lines = (cabins.Sum(GetRoomCount) + perLine - 1) / perLine;
        var places = GetPlaces().ToList();
        for (var i = 0; i < mCabinBuildLineItems.Length; i++)
        {
            mCabinBuildLineItems[i].Object.SetActive(i < lines);
            if (i < lines) mCabinBuildLineItems[i].Init(Enumerable.Range(i * perLine, perLine).Select(at => places.ElementAtOrDefault(at) ?? new(ShipBuildType.None, 0)), lender);
        }
        Stand(mDownLineTran, mDownLineTrans[Math.Min(lines, mDownLineTrans.Length - 1)]);
        Stand(mWaterTran, mWaterTrans[Math.Min(lines, mWaterTrans.Length - 1)]);
    }

    static void Stand(SceneObject thing, SceneObject place)
    {
        thing.SetParent(place);
        thing.Rect!.AnchoredPosition = default;
    }

    static int GetRoomCount(ShipBuildType cabin) => StaticDataInterface.ShipBuild.GetCollectionMaxSlotCount((int)cabin);

    // Every room that the last ship will have. So a cabin never moves, and the rest of its line shows what is still to come.
    static IEnumerable<CabinBuildCommonMsg> GetPlaces()
    {
        var ships = StaticDataInterface.ShipData;
        var last = ships.GetUnlockShipBuildIds(ships.GetMaxStage());
        foreach (var id in StaticDataInterface.ShipBuild.GetAllOneShipCabineBuildData().Keys.Where(last.Contains))
            for (var slot = 1; slot <= GetRoomCount((ShipBuildType)id); slot++) yield return new((ShipBuildType)id, slot);
    }
}
