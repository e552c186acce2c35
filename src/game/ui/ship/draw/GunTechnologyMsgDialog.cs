namespace Dragonship.UI.Ship;

/// <summary>The frame for one thing that a gun can learn. No screen leads here, and it only knows which thing was meant.</summary>
public sealed class GunTechnologyMsgDialog : NoticeDialog
{
    public object? mGunTechnologyId { get; private set; }

    protected override void OnStart() => mGunTechnologyId = GetParameter("gunTechnologyID");
}
