using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// The player's ship: sails the route, runs what happens on its deck, and comes and goes at a fight. Its hit points are the fight's life.
/// </summary>
public sealed partial class BattleShipObjectData : BattleUnitObjectData
{
    const float UsualMaxHp = 500, UsualAcceleration = 100;

    static BattleManager Manager => BattleManager.Instance;

    /// <summary>The places on the ship that is shown now.</summary>
    public ShipComponent mShipComponent = null!;

    // The facilities on deck; missing until their anchor has one.
    public BattleBuildingObjectData? mBuildingHelmData, mBuildingCookData, mBuildingFishingData, mBuildingDecomposingData;
    public BattleBuildingObjectData? mBuildingFishingBoxData, mBuildingSalvageBoxData;
    public BattleBuildingSalvageGunObjectData? mBuildingSalvageData;

    public override void InitAttribute()
    {
        base.InitAttribute();
        AttributeComponent.SetAbilityByType(AttributeType.MaxHp, UsualMaxHp);
        AttributeComponent.SetAbilityByType(AttributeType.Hp, UsualMaxHp);
        AttributeComponent.SetAbilityByType(AttributeType.MoveSpeed, 0);
        AttributeComponent.SetAbilityByType(AttributeType.Acceleration, UsualAcceleration);
        mIsPlayer = true;
    }

    /// <summary>Makes the ship ready for a fight: whole, and as strong as the fight's data says.</summary>
    public void InitByInfo(Dictionary<AttributeType, float> info)
    {
        foreach (var (type, value) in info) AttributeComponent.SetAbilityByType(type, value);
        AttributeComponent.SetAbilityByType(AttributeType.Hp, AttributeComponent.GetAbilityByType(AttributeType.MaxHp));
        AttributeComponent.SetAbilityByType(AttributeType.Mp, AttributeComponent.GetAbilityByType(AttributeType.StartMP));
        if (BattleBaseObjectUnit?.BattleUnitConfig is { } config) BattleBodyComponent.InitByConfig(config);
        Revive();
    }

    /// <summary>A beaten ship sails on: only the fight was lost.</summary>
    public void Revive()
    {
        IsDead = false;
        SetCurBattleUnitState(BattleUnitState.IDLE);
        BattleBaseObjectUnit?.ReBirth();
        if (BattleBaseObjectUnit?.Animator is { State: "dead" } animator) animator.Restart();
    }

    public override void BattleUpdate(float time)
    {
        if (BattleBaseObjectUnit is not { } view) return;
        base.BattleUpdate(time);
        if (mIsEnter) UpdateEnter(time);
        else if (mIsExit) UpdateExit(time);
        else SetPosWithOutZ(Vector3.Zero);
        view.UpdatePos(time);

        var isMoving = IsCrossing || mShipState == ShipState.MOVE && IsBuilt(ShipBuildType.Rudder);
        view.SetMoveStatus(isMoving);
        mShipComponent.mWakeObject.SetActive(isMoving);
        if (mShipState == ShipState.MOVE)
        {
            UpdateSpeed(time);
            UpdateMove(time);
        }
        mShipComponent.mJiaSuObject.SetActive(mIsGotoLand && isMoving);
        UpdateBroken();
        if (mIsEnter || mIsExit) return;
        TellSpeed();
        UpdateAccelerateEvent(time);
        UpdateFoodEvent();
        UpdateFishingEvent(time);
        UpdateDecomposingEvent();
        UpdateAutoFloater();
        UpdateFastBuild(time);
    }

    /// <summary>The crew acts for the ship.</summary>
    public override void UpdateAI(float time) { }

    public override void Onhurt(BattleHurtData hData)
    {
        base.Onhurt(hData);
        BattleBaseObjectUnit?.SetCommonTrigger("Hurt");
    }

    /// <summary>What still burns when the fight is over sinks nobody.</summary>
    public override void Dead()
    {
        if (!Manager.mIsGameFinish) base.Dead();
    }

    public static bool IsBuilt(ShipBuildType type) => UserModel.Instance.mShipBuildInfos.TryGetValue(type, out var facility) && facility.buildLevel > 0;

    // ---- places on deck

    public Vector3 GetShipHelmStandPos() => mShipComponent.mShipHelmComponentList[0].mHelmStandObject.Position;
    public Vector3 GetShipFoodStandPos() => mShipComponent.mShipFoodComponentList[0].mFoodStandObject.Position;
    public Vector3 GetShipCookStandPos() => GetShipFoodStandPos();
    public Vector3 GetShipFishingStandPos() => mShipComponent.mShipFishingComponentList[0].mFishingStandObject.Position;
    public Vector3 GetShipFishingBoxStandPos() => mShipComponent.mShipFishingBoxComponentList[0].mFishingBoxStandObject.Position;
    public Vector3 GetShipSalvageBoxStandPos() => mShipComponent.mShipSalvageBoxComponentList[0].mSalvageBoxStandObject.Position;
    public Vector3 GetShipDecomposingStandPos() => mShipComponent.mShipDecomposingComponentList[0].mDecomposingStandObject.Position;

    /// <summary>Where a hook of the salvage gun is worked, counted from 0.</summary>
    public Vector3 GetShipSalvageGunStandPos(int id) => mShipComponent.mShipSalvageGunComponentList[0].mSalvageGunStandObjectList[id].Position;

    /// <summary>Where trouble on deck appears, counted from 1.</summary>
    public Vector3 GetShipEventPos(int id) => mShipComponent.mShipEventPosList[id - 1].Position;
    public SceneObject GetShipEventStandPos(int id) => mShipComponent.mShipEventStandPosList[id - 1];
}
