using System.Numerics;

namespace Dragonship.Sea;

// What is in the gun. A crew member brings energy; enough of it makes a shell.
public sealed partial class BattleTurretObjectData
{
    public int GetCurBulletNum() => (int)AttributeComponent.GetAbilityByType(AttributeType.CurRage);
    public int GetMaxBulletNum() => (int)AttributeComponent.GetAbilityByType(AttributeType.MaxRage);
    public float GetAmmoPct() => AttributeComponent.GetAbilityByType(AttributeType.CurRage) / AttributeComponent.GetAbilityByType(AttributeType.MaxRage);
    public bool IsHaveReloadCrewData() => mCurControllCrewData is { IsActive: true };
    public Vector3 GetReloadPos() => mWaitPosObject.Position;

    public void ConsumeAmmo(float num)
    {
        mShipTurretComponent.UseBullet(GetCurBulletNum() - 1);
        AttributeComponent.ChangeAbilityByType(AttributeType.CurRage, -num);
    }

    /// <summary>Takes a load. What is not enough for a shell waits for the next one; what finds no room is lost.</summary>
    public void ReoladAmmo(float num)
    {
        var (shells, most) = (AttributeComponent.GetAbilityByType(AttributeType.CurRage), AttributeComponent.GetAbilityByType(AttributeType.MaxRage));
        if (shells >= most) return;
        var needed = AttributeComponent.GetAbilityByType(AttributeType.GunBulletEnergy);
        var energy = AttributeComponent.GetAbilityByType(AttributeType.CurBulletEnergy) + num;
        var more = (int)(energy / needed);
        AttributeComponent.SetAbilityByType(AttributeType.CurBulletEnergy, energy % needed);
        for (var i = 0; i < more; i++) mShipTurretComponent.ReloadBullet((int)shells + i);
        AttributeComponent.SetAbilityByType(AttributeType.CurRage, Math.Min(shells + more, most));
    }
}
