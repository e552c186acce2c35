namespace Dragonship.UI.Cabins;

/// <summary>A room of the ship. What stands in it depends on the cabin that it belongs to.</summary>
public sealed class CabinBuildItem : Component
{
    SceneObject mProductionPrefab, mNoProductionPrefab;

    /// <summary>The first room of a cabin bears its name.</summary>
    SceneObject mNamePlate;
    Text mNameTxt;

    /// <summary>Where the crew turns back while the next room is closed.</summary>
    public SceneObject mRightTran;

    /// <summary>None for a cabin that the ship does not have yet.</summary>
    BuildPageType mBuildPageType;
    CabinProductionItem? mCabinProductionItem;
    CabinNoProductionItem? mCabinNoProductionItem;

    public ShipBuildType mShipBuildType { get; private set; }
    public int mSlotIndex { get; private set; }

    /// <param name="cabinBuildInterface">Without it the room shows no crew, no signs and no dust.</param>
    public void Init(ShipBuildType cabin, int slotIndex, ICabinBuildInterface? cabinBuildInterface, SceneObject rewardTran)
    {
        (mShipBuildType, mSlotIndex) = (cabin, slotIndex);
        var row = StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)cabin);
        if (row != null && UserModel.Instance.mShipBuildInfos.ContainsKey(cabin)) mBuildPageType = (BuildPageType)row.BuildPageType;
        mNamePlate.SetActive(row != null && slotIndex == 1);
        mNameTxt.Value = row?.Name ?? "";

        var room = (mBuildPageType == BuildPageType.Cabin ? mProductionPrefab : mNoProductionPrefab).Instantiate(Object);
        room.SetAsFirstSibling();
        (mCabinProductionItem, mCabinNoProductionItem) = (room.GetComponent<CabinProductionItem>(), room.GetComponent<CabinNoProductionItem>());
        mCabinProductionItem?.Init(slotIndex, cabin, cabinBuildInterface, rewardTran);
        mCabinNoProductionItem?.Init(slotIndex, cabin, cabinBuildInterface);
    }

    public void RefreshState()
    {
        mCabinProductionItem?.RefreshState();
        mCabinNoProductionItem?.RefreshState();
    }

    /// <summary>Null for a cabin that the ship does not have yet: there is nothing to go to.</summary>
    public SceneObject? GetSlotTran() => mBuildPageType == BuildPageType.None ? null : mCabinProductionItem?.Object ?? mCabinNoProductionItem?.Object;
}
