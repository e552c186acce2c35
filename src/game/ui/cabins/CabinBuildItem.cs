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

    [SetByCode] ICabinRoom mRoom;

    public ShipBuildType mShipBuildType { get; private set; }
    public int mSlotIndex { get; private set; }

    public void Init(ShipBuildType cabin, int slotIndex, ICabinBuildInterface? lender)
    {
        (mShipBuildType, mSlotIndex) = (cabin, slotIndex);
        var row = StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)cabin);
        var room = (IsOnShip && row?.BuildPageType == (int)BuildPageType.Cabin ? mProductionPrefab : mNoProductionPrefab).Instantiate(Object);
        room.SetAsFirstSibling();
        mNamePlate.SetActive(row != null && slotIndex == 1);
        mNameTxt.Value = row?.Name ?? "";
        mRoom = room.GetComponent<ICabinRoom>()!;
        mRoom.Init(slotIndex, cabin, lender);
    }

    bool IsOnShip => UserModel.Instance.mShipBuildInfos.ContainsKey(mShipBuildType);

    public void RefreshState() => mRoom.RefreshState();

    /// <summary>Null for a cabin that the ship does not have yet: there is nothing to go to.</summary>
    public SceneObject? GetSlotTran() => IsOnShip ? Object : null;
}
