namespace Dragonship.UI.Cabins;

/// <summary>A deck of the ship with four rooms. Small cabins share one, with a pillar between them.</summary>
public sealed class CabinBuildLineItem : CabinRooms
{
    /// <summary>Each stands between a room and the next one.</summary>
    SceneObject[] mZhuZiObjs;

    /// <summary>A place for each room's harvest bubble; for each of the crew one to come in and one for a level-up sign.</summary>
    SceneObject[] mRewardTrans, mPeopleTrans, mPeopleSignTrans;
    HeroSignItem[] mHeroSignItems;
    SceneObject mLeftBord, mRightBord;

    ShipBuildType[] mShipBuildTypes = [];

    /// <summary>How many rooms a line has.</summary>
    public int RoomCount => mCabinBuildItems.Length;

    protected override CabinCrew Crew => new(mPeopleTrans, mLeftBord, mRightBord);
    protected override HeroSignItem[] Hooks => mHeroSignItems;
    protected override SceneObject[] SignPlaces => mPeopleSignTrans;

    /// <summary>Takes the rooms from this one on, counted from 1 over the whole ship.</summary>
    public void Init(int startSlotIndex, ICabinBuildInterface? cabinBuildInterface)
    {
        mShipBuildTypes = [.. Enumerable.Range(startSlotIndex, RoomCount).Select(GetShipBuildType)];
        Fill(i => new(mShipBuildTypes[i], GetNumberInCabin(startSlotIndex + i)), mRewardTrans, cabinBuildInterface);
        for (var i = 0; i < mZhuZiObjs.Length; i++) mZhuZiObjs[i].SetActive(mShipBuildTypes[i] != mShipBuildTypes[i + 1]);
    }

    // Counts every room that the last ship will have. So a cabin never moves, and the rest of its line shows what is still to come.
    static ShipBuildType GetShipBuildType(int screenSlot)
    {
        var (ships, builds) = (StaticDataInterface.ShipData, StaticDataInterface.ShipBuild);
        var last = ships.GetUnlockShipBuildIds(ships.GetMaxStage());
        return (ShipBuildType)builds.GetAllOneShipCabineBuildData().Keys.Where(last.Contains)
            .SelectMany(id => Enumerable.Repeat(id, builds.GetCollectionMaxSlotCount(id))).ElementAtOrDefault(screenSlot - 1);
    }

    // A cabin may have begun on the line above.
    static int GetNumberInCabin(int screenSlot)
    {
        var cabin = GetShipBuildType(screenSlot);
        return Enumerable.Range(1, screenSlot).Count(slot => GetShipBuildType(slot) == cabin);
    }
}
