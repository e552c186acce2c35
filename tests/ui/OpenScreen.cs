namespace Dragonship.Tests;

/// <summary>
/// A player who can pay for everything, with one screen open that needs no voyage. There is no sea, so what is
/// built stands at once.
/// </summary>
sealed class OpenScreen : Driver, IDisposable
{
    readonly TestPlayer player;

    public OpenScreen(string dialog, Dictionary<string, object>? parameters = null, Action? prepare = null)
    {
        player = new(prepare: () => TestPlayer.Unlock());
        Give(100_000);
        prepare?.Invoke();
        DialogManager.Instance.CreateDialog(dialog, parameters);
        Wait(0.5f);
    }

    public static ShipBuildInfo Facility(ShipBuildType type) => TestPlayer.Data.mShipBuildInfos[type];
    public static GunInfo Slot(int slot) => TestPlayer.Data.mGunSlotInfos[slot];

    /// <summary>So many of everything that can be part of a price.</summary>
    public static void Give(long count)
    {
        foreach (var good in StaticDataInterface.Props.Rows) TestPlayer.Data.mProps[good.Id] = count;
        MessageManager.Instance.EmitMessage(Constant.MSG_UPDATE_PROPS);
    }

    /// <summary>Builds all on deck as high as the ship lets it.</summary>
    public static void BuildAll()
    {
        foreach (var (type, facility) in TestPlayer.Data.mShipBuildInfos)
            facility.buildLevel = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)type, TestPlayer.Data.mShipStage);
    }

    public void Dispose() => player.Dispose();
}
