namespace Dragonship.UI.Cabins;

/// <summary>A place in a cabin, counted from 1.</summary>
public sealed record CabinBuildCommonMsg(ShipBuildType shipBuildType, int slotIndex)
{
    /// <summary>Brings the place into view and opens its cabin there.</summary>
    public void Open()
    {
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CABINBUILD_CLICK, new Dictionary<string, object> { ["msg"] = this });
        DialogManager.Instance.CreateDialog(Constant.CollectionBuildDialog, new() { ["slotIndex"] = slotIndex, ["shipBuildType"] = shipBuildType });
    }
}
