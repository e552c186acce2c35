namespace Dragonship.UI.Crew;

/// <summary>A place in a cabin. Higher levels of the cabin have more of them.</summary>
public sealed class CabinHeroOnWarItem : DutyPlace
{
    ShipBuildType mShipBuildType;

    protected override int OpenCount => GetOpenCount(mShipBuildType);
    protected override IReadOnlyList<long> Crew => GameFunction.GetShipBuildOnWarHeroUIDs(mShipBuildType);

    /// <summary>How many of the crew can work in a cabin.</summary>
    public static int GetOpenCount(ShipBuildType cabin) => StaticDataInterface.ShipBuild
        .GetShipBuildData((int)cabin, UserModel.Instance.mShipBuildInfos.GetValueOrDefault(cabin)?.buildLevel ?? 1)?.HeroSlotCount ?? 0;

    public void Init(int slotIndex, ShipBuildType shipBuildType, Action? refreshAttrCallBack, Action<long>? refreshDownWarCallBack)
    {
        mShipBuildType = shipBuildType;
        Init(slotIndex, refreshAttrCallBack, refreshDownWarCallBack);
    }

    protected override void Notify(long heroUid) => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD, heroUid);
}
