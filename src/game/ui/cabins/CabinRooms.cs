namespace Dragonship.UI.Cabins;

/// <summary>Some rooms side by side, with the crew that works in them.</summary>
public abstract class CabinRooms : Component
{
    protected CabinBuildItem[] mCabinBuildItems;

    /// <summary>One for each who can work here: the hooks for their hats, and the places of the level-up signs.</summary>
    protected SceneObject[] mPeopleSignTrans = [];
    protected HeroSignItem[] mHeroSignItems = [];

    /// <summary>How far the crew walks. The right end moves with the rooms that are open.</summary>
    protected SceneObject? mLeftBord, mRightBord;

    protected ShipBuildType mShipBuildType;

    readonly List<PeopleSignClick> mPeopleSignClicks = [];
    CabinCrew? mCrew;
    ICabinBuildInterface? mCabinBuildInterface;

    int CrewPlaces => mCrew == null ? 0 : Math.Min(StaticDataInterface.ShipBuild.GetMaxOnWarHeroCount((int)mShipBuildType), mHeroSignItems.Length);

    /// <summary>The cabins that the player's ship has room for.</summary>
    public static List<ShipBuildType> GetCabins() =>
    [
        .. StaticDataInterface.ShipData.GetUnlockShipBuildIds(UserModel.Instance.mShipStage)
            .Where(id => StaticDataInterface.ShipBuild.GetDefaultShipBuildData(id) is { } row && row.BuildPageType != (int)BuildPageType.Deck).Select(id => (ShipBuildType)id),
    ];

    protected void Begin(ShipBuildType cabin, ICabinBuildInterface? lender)
    {
        (mShipBuildType, mCabinBuildInterface) = (cabin, lender);
        // Rooms of other cabins look after their crew themselves.
        var row = StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)cabin);
        if (lender != null && row?.BuildPageType == (int)BuildPageType.Cabin) mCrew = new(lender, cabin, mLeftBord!, mRightBord!);
    }

    public void RefreshState()
    {
        foreach (var room in mCabinBuildItems) room.RefreshState();
        RefreshHeroSignState();
        RefreshHeroState();
    }

    public void RefreshHeroSignState()
    {
        for (var i = 0; i < mHeroSignItems.Length; i++)
        {
            if (i < CrewPlaces) mHeroSignItems[i].Init(mShipBuildType, i + 1);
            else mHeroSignItems[i].SetActive(false);
        }
    }

    /// <summary>The signs that promise room for one more of the crew, and those who work here.</summary>
    public void RefreshHeroState()
    {
        for (var i = 0; i < CrewPlaces; i++)
        {
            if (mPeopleSignClicks.Count <= i) mPeopleSignClicks.Add(PeopleSignClick.Borrow(mCabinBuildInterface!, mPeopleSignTrans[i]));
            mPeopleSignClicks[i].Init(mShipBuildType, i + 1);
        }
        if (mCrew == null) return;
        var open = Math.Clamp(GameFunction.GetUnLockCabinBuildSlotCount(mShipBuildType), 1, mCabinBuildItems.Count(room => room.mShipBuildType == mShipBuildType));
        mRightBord!.Position = mRightBord.Position with { X = mCabinBuildItems[open - 1].mRightTran.Position.X };
        mCrew.Refresh();
    }

    /// <summary>The room of a place, or null when it is elsewhere or cannot be entered yet.</summary>
    public SceneObject? FindSlot(ShipBuildType cabin, int slotIndex) =>
        mCabinBuildItems.FirstOrDefault(room => room.mShipBuildType == cabin && room.mSlotIndex == slotIndex)?.GetSlotTran();
}
