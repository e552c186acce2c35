namespace Dragonship.Sea;

/// <summary>
/// A facility on deck: shows itself once it is built, looks as its level says, and carries the marker of the work that is done there.
/// </summary>
public class BattleBuildingObjectData : BattleUnitObjectData
{
    static readonly Dictionary<ShipBuildType, string[]> slots = new()
    {
        [ShipBuildType.OowderKeg] = ["huoyaotong"],
        [ShipBuildType.SalvageGun] = ["shitou", "shishen"],
        [ShipBuildType.Rudder] = ["2chuanduo", "3chuanduo", "4chuanduo"],
        [ShipBuildType.RepairKits] = ["xiulixiang"],
        [ShipBuildType.Food] = ["huolu"],
        [ShipBuildType.WarDurm] = ["zhangu"],
        [ShipBuildType.Warehouse] = ["huocang"],
        [ShipBuildType.Fishing] = ["yugan", "zhuanlun", "lun", "yupiao"],
        [ShipBuildType.Decomposing] = ["fenjietai"],
    };

    public ShipBuildType mShipBuildType;

    protected static BattleShipObjectData Ship => BattleManager.Instance.mBattleShipObjectData!;
    protected ShipEventComponent? Marker => BattleBaseObjectUnit?.BattleUnitConfig?.mShipEventComponent;

    /// <summary>The facility that must be built for this to stand here.</summary>
    protected virtual ShipBuildType Owner => mShipBuildType;

    /// <summary>How far the work here has come, 0 to 1; null while there is none.</summary>
    protected virtual float? Progress => null;

    public override void InitAttribute()
    {
        base.InitAttribute();
        mBattleUnitType = BattleUnitType.BUILD;
    }

    /// <summary>Lets taps on the marker count as work.</summary>
    public virtual void InitEvent()
    {
        Marker?.SetClickCallBack(ClickEvent);
        Marker?.SetEventTimeObjectActive(false);
        Marker?.SetEventValueObjectActive(true);
    }

    public virtual void ClickEvent(int id) { }

    public override void BattleUpdate(float time)
    {
        base.BattleUpdate(time);
        if (BattleManager.Instance.mIsWaitFightStart) UpdateAI(time); // markers go while the ship comes in
    }

    public override void UpdateAI(float time)
    {
        if (IsHide) return;
        var isBuilt = BattleShipObjectData.IsBuilt(Owner);
        if (BattleBaseObjectUnit is { } view) view.mObj.LocalScale = new(isBuilt ? 1 : 0);
        if (isBuilt) UpdateWork();
    }

    protected virtual void UpdateWork()
    {
        if (Marker is not { } marker) return;
        marker.Object.SetActive(Progress != null);
        if (Progress is { } done) marker.SetEventValueNum(done);
    }

    /// <summary>Looks as the facility's level says.</summary>
    public void RefreshPaint()
    {
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(mShipBuildType, out var facility) || facility is not { buildLevel: > 0 }) return;
        if (BattleBaseObjectUnit?.BattleUnitConfig?.mSkeletonMecanim is not { } figure || !slots.TryGetValue(mShipBuildType, out var names)) return;
        if (int.TryParse(facility.GetRow()?.Res, out var look)) ShipLooks.Show(figure, names, look);
    }
}
