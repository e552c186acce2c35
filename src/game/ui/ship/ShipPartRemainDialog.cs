namespace Dragonship.UI.Ship;

/// <summary>When the ship will wear its first parts.</summary>
public sealed class ShipPartRemainDialog : NoticeDialog
{
    Text mDesTxt;

    protected override void OnStart() => mDesTxt.Value = GameFunction.UnlockCondition("FunctionShipSuit");
}
