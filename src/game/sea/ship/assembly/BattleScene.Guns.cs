/*
 * Puts a gun on each slot that has both a gun row and a place on the ship, and changes its picture
 * when the row names another. InitTurret makes new guns, ChangeTurret updates existing ones, and
 * both go through BindGun, which ties the gun to the present ship's places.
 */
namespace Dragonship.Sea;

// The guns on both rails.
public partial class BattleScene
{
    // Guns on the upper rail stand behind the crew, those on the lower one in front of it.
    const float UpperDepth = 1, LowerDepth = -2;

    public void InitTurret()
    {
        foreach (var (place, row) in GetGunSlots()) InitTurret(place, row);
    }

    /// <summary>Shows the gun of every slot that the ship has, new slots too.</summary>
    public void RefreshTurret()
    {
        foreach (var (place, row) in GetGunSlots())
        {
            if (BattleManager.Instance.GetTurretDataBySlot(place.mId) is { } gun) ChangeTurret(gun, row);
            else InitTurret(place, row);
        }
    }

    /// <summary>A gun was exchanged.</summary>
    public void ChangeTurret()
    {
        foreach (var gun in BattleManager.Instance.GetTurretData())
            if (GetGunRow(gun.mSlot) is { } row) ChangeTurret(gun, row);
    }

    /// <summary>
    /// Slots count from 1 to GunCount inclusive; one without a gun or without a place is left out,
    /// not yielded as null.
    /// </summary>
    static IEnumerable<(ShipPosComponent Place, Static_GunType_t Row)> GetGunSlots()
    {
        for (var slot = 1; slot <= ShipRow.GunCount; slot++)
            if (GetGunRow(slot) is { } row && Places.GetShipPosComponentById(slot) is { } place) yield return (place, row);
    }

    static Static_GunType_t? GetGunRow(int slot) =>
        UserModel.Instance.mGunSlotInfos.TryGetValue(slot, out var info) ? StaticDataInterface.GunType.GetGunTypeData(info.gunID) : null;

    void InitTurret(ShipPosComponent place, Static_GunType_t row)
    {
        var gun = BattleManager.Instance.CreateTurretData();
        gun.mSlot = gun.mPosId = place.mId;
        gun.mTurretDir = place.mBattleObjectDirectionType;
        gun.AdditionalPosZ = gun.mTurretDir == BattleObjectDirectionType.UP ? UpperDepth : LowerDepth;
        if (ShowUnit(gun, GetGunTemplate(gun, row)) == null) return;
        gun.ChangeBaseAttackSkillById(row.SkillMod);
        TakeGun(gun, row);
        gun.ResetInitialAngle();
    }

    void ChangeTurret(BattleTurretObjectData gun, Static_GunType_t row)
    {
        // UnitMod keeps Res without the rail suffix, so it compares directly with the row. If the
        // template fails to load, UnitMod stays as it was and the next call tries again.
        if (gun.UnitMod != row.Res && Templates.Create(string.Format(TemplatePath, GetGunTemplate(gun, row)), null, this) is { } picture)
        {
            gun.BattleBaseObjectUnit!.UpdateMode(picture);
            TakeGun(gun, row);
        }
        // Needed even with the same picture, because after a change of ship the places belong to
        // the new one.
        BindGun(gun);
    }

    static string GetGunTemplate(BattleTurretObjectData gun, Static_GunType_t row) =>
        row.Res + (gun.mTurretDir == BattleObjectDirectionType.UP ? "_Up" : "_Down");

    static void TakeGun(BattleTurretObjectData gun, Static_GunType_t row)
    {
        gun.UnitMod = row.Res;
        // The component belongs to the picture, so a new picture needs a new lookup.
        gun.mShipTurretComponent = gun.BattleBaseObjectUnit!.mObj.GetComponentInChildren<ShipTurretComponent>()!;
        gun.mShipTurretComponent.Init(gun);
        BindGun(gun);
    }

    static void BindGun(BattleTurretObjectData gun)
    {
        if (Places.GetShipPosComponentById(gun.mSlot) is not { } place) return;
        gun.SetBindingObject(place.mPosObject);
        gun.mWaitPosObject = place.mWaitPosObject;
    }
}
