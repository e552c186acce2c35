namespace Dragonship.UI.Cabins;

/// <summary>A place in a cabin, counted from 1, and its room on the screen if that is known.</summary>
public sealed record CabinBuildCommonMsg(ShipBuildType shipBuildType = ShipBuildType.None, int slotIndex = 0, SceneObject? slotTran = null)
{
    /// <summary>Brings the place into view and opens its cabin there.</summary>
    /// <param name="refreshCallBack">Shows the room anew when its cabin has shown who lives there.</param>
    public void Open(Action? refreshCallBack = null)
    {
        Dictionary<string, object> place = slotTran == null ? new() { ["msg"] = this } : new() { ["slotTran"] = slotTran };
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CABINBUILD_CLICK, place);
        var parameters = new Dictionary<string, object> { ["slotIndex"] = slotIndex, ["shipBuildType"] = shipBuildType };
        if (refreshCallBack != null) parameters["refreshCallBack"] = refreshCallBack;
        DialogManager.Instance.CreateDialog(Constant.CollectionBuildDialog, parameters);
    }
}
