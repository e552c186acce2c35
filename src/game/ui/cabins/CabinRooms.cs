namespace Dragonship.UI.Cabins;

/// <summary>Some rooms side by side, with the crew that works in them.</summary>
public abstract class CabinRooms : Component
{
    protected CabinBuildItem[] mCabinBuildItems;

    readonly List<CabinBuildCommonMsg> mCabinBuildCommonMsgs = [];
    readonly List<CabinHeroItem> mCabinHeroItems = [];
    readonly List<PeopleSignClick> mPeopleSignClicks = [];
    ShipBuildType mShipBuildType;
    ICabinBuildInterface? mCabinBuildInterface;

    /// <summary>The right end of their walk moves with the rooms that are open.</summary>
    protected abstract CabinCrew Crew { get; }

    /// <summary>One for each who can work here: the hooks for their hats, and the places of the level-up signs.</summary>
    protected abstract HeroSignItem[] Hooks { get; }
    protected abstract SceneObject[] SignPlaces { get; }

    // Rooms of other cabins look after their crew themselves.
    bool HasCrew => mCabinBuildInterface != null && StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)mShipBuildType)?.BuildPageType == (int)BuildPageType.Cabin;
    int CrewPlaces => HasCrew ? Math.Min(StaticDataInterface.ShipBuild.GetMaxOnWarHeroCount((int)mShipBuildType), Hooks.Length) : 0;

    /// <summary>The cabins that the player's ship has room for.</summary>
    public static List<ShipBuildType> GetCabins() =>
    [
        .. StaticDataInterface.ShipData.GetUnlockShipBuildIds(UserModel.Instance.mShipStage)
            .Where(id => StaticDataInterface.ShipBuild.GetDefaultShipBuildData(id) is { } row && row.BuildPageType != (int)BuildPageType.Deck).Select(id => (ShipBuildType)id),
    ];

    public IReadOnlyList<CabinBuildCommonMsg> GetCabinBuildCommonMsgs() => mCabinBuildCommonMsgs;

    /// <summary>Gives each room its place in a cabin. The crew that shows is that of the first one.</summary>
    protected void Fill(Func<int, CabinBuildCommonMsg> getPlace, SceneObject[] rewardPlaces, ICabinBuildInterface? lender)
    {
        for (var i = 0; i < mCabinBuildItems.Length; i++)
        {
            var place = getPlace(i);
            mCabinBuildItems[i].Init(place.shipBuildType, place.slotIndex, lender, rewardPlaces[i]);
            mCabinBuildCommonMsgs.Add(place with { slotTran = mCabinBuildItems[i].GetSlotTran() });
        }
        (mShipBuildType, mCabinBuildInterface) = (mCabinBuildCommonMsgs[0].shipBuildType, lender);
    }

    public void RefreshState()
    {
        foreach (var room in mCabinBuildItems) room.RefreshState();
        RefreshHeroSignState();
        RefreshHeroState();
        if (HasCrew) InitHeroState();
    }

    public void RefreshHeroSignState()
    {
        for (var i = 0; i < Hooks.Length; i++)
        {
            if (i < CrewPlaces) Hooks[i].Init(mShipBuildType, i + 1);
            else Hooks[i].SetActive(false);
        }
    }

    /// <summary>The signs that promise room for one more of the crew.</summary>
    public void RefreshHeroState()
    {
        for (var i = 0; i < CrewPlaces; i++)
        {
            if (mPeopleSignClicks.Count <= i) mPeopleSignClicks.Add(PeopleSignClick.Borrow(mCabinBuildInterface!, SignPlaces[i]));
            mPeopleSignClicks[i].Init(mShipBuildType, i + 1);
        }
    }

    /// <summary>Those who work here.</summary>
    void InitHeroState()
    {
        var crew = Crew;
        var open = Math.Clamp(GameFunction.GetUnLockCabinBuildSlotCount(mShipBuildType), 1, mCabinBuildCommonMsgs.Count(place => place.shipBuildType == mShipBuildType));
        crew.Right.Position = crew.Right.Position with { X = mCabinBuildItems[open - 1].mRightTran.Position.X };
        crew.Refresh(mCabinHeroItems, mShipBuildType, mCabinBuildInterface!);
    }
}
