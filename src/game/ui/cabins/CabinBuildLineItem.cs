namespace Dragonship.UI.Cabins;

/// <summary>A deck of the ship with four rooms. Small cabins share one, with a pillar between them.</summary>
public sealed class CabinBuildLineItem : CabinRooms
{
    /// <summary>Each stands between a room and the next one.</summary>
    SceneObject[] mZhuZiObjs;

    /// <summary>How many rooms a line has.</summary>
    public int RoomCount => mCabinBuildItems.Length;

    /// <summary>Takes the next rooms of the ship, given in order with the place that each is in its cabin.</summary>
    public void Init(IEnumerable<CabinBuildCommonMsg> places, ICabinBuildInterface? lender)
    {
        var own = places.ToArray();
        Begin(own[0].shipBuildType, lender);
        for (var i = 0; i < mCabinBuildItems.Length; i++)
        {
            mCabinBuildItems[i].Init(own[i].shipBuildType, own[i].slotIndex, lender);
            if (i > 0) mZhuZiObjs[i - 1].SetActive(own[i].shipBuildType != own[i - 1].shipBuildType);
        }
    }
}
