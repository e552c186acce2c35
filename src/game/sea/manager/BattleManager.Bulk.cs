namespace Dragonship.Sea;

// Changes to many objects at once. They only set flags; the objects leave at the end of the frame.
public partial class BattleManager
{
    /// <summary>Takes an object from the sea with its view.</summary>
    public static void Clear(BattleBaseObjectData data)
    {
        data.IsActive = false;
        if (data.BattleBaseObjectUnit != null) data.BattleBaseObjectUnit.NeedDestroy = true;
    }

    public void ClearAllEnemy() => Clear(data => data.CampType == BattleObjectCampType.ENEMY);
    public void ClearAllBullet() => Clear(data => data.BaseType == BattleBaseObjectType.BULLET);
    public void ClearAllPlayerSummon() => Clear(data => data is BattleUnitObjectData { mIsSummon: true, CampType: BattleObjectCampType.PLAYER });
    public void ClearAllPlayer() => Clear(data => data is BattleUnitObjectData { CampType: BattleObjectCampType.PLAYER });
    public void DestroyUnitByKey(int key) => Clear(data => data.UniqueKey == key);

    /// <summary>
    /// Leaves nothing of a fight. A skill under way would still call or shoot something, and a buff would take its value back from
    /// attributes that the next fight has set anew.
    /// </summary>
    public void ClearFight()
    {
        foreach (var unit in Select(static _ => true))
        {
            unit.BreakAllSkill();
            unit.RemoveAllBuff();
        }
        ClearAllEnemy();
        ClearAllPlayerSummon();
        ClearAllBullet();
    }

    public void KillAllEnemy()
    {
        for (var i = 0; i < mBattleObjectList.Count; i++)
            if (mBattleObjectList[i] is BattleUnitObjectData { CampType: BattleObjectCampType.ENEMY } unit) unit.Dead();
    }

    public void HideAllUnit(BattleBaseObjectData? notData) => Each(data => data != notData, data => data.BattleBaseObjectUnit?.Hide());
    public void CancelHideAllUnit() => Each(_ => true, data => data.BattleBaseObjectUnit?.Display());

    public void SetAllUnitEnterStaticStateExceptPlayer() =>
        Each(data => data is not BattleUnitObjectData { CampType: BattleObjectCampType.PLAYER }, data => data.EnterStaticState());

    public void SetTargetCampUnitEnterStaticStateExceptPlayer(BattleObjectCampType cType) => Each(data => data.CampType == cType, data => data.EnterStaticState());
    public void SetAllUnitEnterStaticExceptTarget(BattleBaseObjectData target) => Each(data => data != target, data => data.EnterStaticState());
    public void SetUnitEnterStaticState(BattleBaseObjectData unit) => unit.EnterStaticState();
    public void SetAllUnitCancelStaticState() => Each(_ => true, data => data.CancelStaticState());
    public void SetTargetCampUnitCancelStaticState(BattleObjectCampType cType) => Each(data => data.CampType == cType, data => data.CancelStaticState());

    public void ResetAllTurretAngle()
    {
        foreach (var turret in GetTurretData()) turret.ResetInitialAngle();
    }

    void Clear(Func<BattleBaseObjectData, bool> isMeant) => Each(isMeant, Clear);

    void Each(Func<BattleBaseObjectData, bool> isMeant, Action<BattleBaseObjectData> change)
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (isMeant(mBattleObjectList[i])) change(mBattleObjectList[i]);
    }
}
