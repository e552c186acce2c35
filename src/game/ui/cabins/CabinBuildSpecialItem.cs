namespace Dragonship.UI.Cabins;

/// <summary>All rooms of one cabin, on ships that give each cabin a place of its own.</summary>
public sealed class CabinBuildSpecialItem : CabinRooms
{
    /// <summary>A place for each room's harvest bubble.</summary>
    SceneObject[] mRewardSignTrans;

    /// <summary>One of each will do; a whole deck has one for each of its crew, a room that shows its own crew has none.</summary>
    SceneObject[] mPeopleTran = [], mPeopleSignTran = [];
    HeroSignItem[] mHeroSignItem = [];
    SceneObject? mLeftBordTran, mRightBordTran;

    protected override CabinCrew Crew => new(mPeopleTran, mLeftBordTran!, mRightBordTran!);
    protected override HeroSignItem[] Hooks => mHeroSignItem;
    protected override SceneObject[] SignPlaces => mPeopleSignTran;

    public void Init(ShipBuildType cabin, ICabinBuildInterface cabinBuildInterface) => Fill(i => new(cabin, i + 1), mRewardSignTrans, cabinBuildInterface);
}
