using System.Numerics;

namespace Dragonship.UI.Ship;

/// <summary>What is built on deck while the ship sails.</summary>
static class BuildingSites
{
    /// <summary>Opens the site of a facility or a gun. Without a deck to show it on, it is built at once.</summary>
    public static void Open(ShipBuildType type)
    {
        if (BattleManager.Instance.mScene?.CreateBuildingEventUnit(Vector3.Zero, 0, 1, (int)type) != null) return;
        if (type is >= ShipBuildType.Turret1 and <= ShipBuildType.Turret8) ApiHelper.UpLevelGunSlot(GetSlot(type), null);
        else ApiHelper.UpLevelShipBuild(type, null);
    }

    /// <summary>For those who test the game: one level more without any work on deck.</summary>
    public static bool RaiseAtOnce(ShipBuildType type)
    {
        var isRaised = false;
        ApiHelper.StartUpLevelShipBuild(type, started =>
        {
            if (started == ApiHelper.Done) ApiHelper.UpLevelShipBuild(type, done => isRaised = done == ApiHelper.Done);
        });
        return isRaised;
    }

    public static int GetSlot(ShipBuildType turret) => turret - ShipBuildType.Turret1 + 1;
    public static ShipBuildType GetTurret(int slot) => ShipBuildType.Turret1 + slot - 1;

    /// <summary>Lets the crew build a gun, if it can be paid; the price is due when it stands.</summary>
    public static bool OpenGun(int slot)
    {
        if (BattleManager.Instance.IsBuilding(GetTurret(slot)))
        {
            DialogManager.Instance.AddTipDialog("船只建造中");
            return false;
        }
        if (!CanRaiseGun(slot)) return false;
        Open(GetTurret(slot));
        return true;
    }

    /// <summary>Whether a gun slot can go up a level; the player hears what is missing.</summary>
    public static bool CanRaiseGun(int slot)
    {
        if (GameFunction.GunIsUp(slot, true)) return true;
        var player = UserModel.Instance;
        if (player.mGunSlotInfos.GetValueOrDefault(slot) is { } info && StaticDataInterface.GunUpLevel.GetGunData(info.gunLevel) is { } row && player.mUnlockChapterID >= row.UnlcokChapterID)
            ApiHelper.PropsCostIsEnough(row.UseGoodsIDs, row.UseGoodsCounts, true);
        return false;
    }
}
