namespace Dragonship.UI.Main;

/// <summary>The accessories of the ship. So far only the one that makes the salvage gun faster works.</summary>
public sealed class ShipAccessoryCtrl : BaseDialog, IMessageHandler
{
    /// <summary>The light behind its button.</summary>
    SceneObject mWarSalvageActiveRoot;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_UPDATE_SALVAGE, this);
        RefreshSalvage();
        StartScheduler(RefreshSalvage, 1, -1);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => RefreshSalvage();

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name != "Salvage") return;
        ApiHelper.ActivateShipBuildBuf(ShipBuildType.SalvageGun, null);
        RefreshSalvage();
    }

    public void RefreshSalvage() => mWarSalvageActiveRoot.SetActive(UserModel.Instance.IsShipBuildSpedUp(ShipBuildType.SalvageGun));
}
