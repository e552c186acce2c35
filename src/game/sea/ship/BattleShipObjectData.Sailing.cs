namespace Dragonship.Sea;

// The way along the route.
public sealed partial class BattleShipObjectData
{
    const float RushFactor = 10, IslandInSight = 1;

    object shownSpeed = 0f;

    public ShipState mShipState = ShipState.IDLE;

    /// <summary>The distance sailed in this scene.</summary>
    public float mWorldPos;

    /// <summary>Trouble on deck slows the ship down.</summary>
    public bool mIsEventSlow;

    /// <summary>The ship rushes to the next stop.</summary>
    public bool mIsGotoLand;

    public void StartMove() => mShipState = ShipState.MOVE;

    public void EndMove()
    {
        mIsGotoLand = false;
        AttributeComponent.SetAbilityByType(AttributeType.MoveSpeed, 0);
        mShipState = ShipState.IDLE;
        Manager.SailEnd();
    }

    /// <summary>How fast the route goes by: without a rudder not at all.</summary>
    public override float GetMoveSpeed() => IsBuilt(ShipBuildType.Rudder) ? 1 : 0;

    /// <summary>The speed that the player reads. The route goes its own pace.</summary>
    void UpdateSpeed(float time)
    {
        var most = RunningManager.Instance.GetShipAttribute(AttributeType.ShipSpeed) * (mIsEventSlow ? 0.5f : 1);
        var speed = AttributeComponent.GetAbilityByType(AttributeType.MoveSpeed) + AttributeComponent.GetAbilityByType(AttributeType.Acceleration) * time;
        AttributeComponent.SetAbilityByType(AttributeType.MoveSpeed, Math.Min(speed, most));
    }

    void UpdateMove(float time)
    {
        if (Manager.mIsNeedGotoIsland)
        {
            mIsGotoLand = true;
            Manager.mIsNeedGotoIsland = false;
        }
        var way = GetMoveSpeed() * time * (mIsGotoLand ? RushFactor : 1);
        mWorldPos += way;
        RunningManager.Instance.UpdteSailRouteDistance(way);
        Manager.mScene.UpdateBackground(way);

        var route = RunningManager.Instance.mSailRouteInfo;
        if (route.eventIndex >= 0 && route.eventIndex < route.eventInfos.Count)
        {
            var stop = route.eventInfos[route.eventIndex];
            var isSeenFromFar = stop.eventType is SailRouteEventType.Battle or SailRouteEventType.DriftingGroup;
            if (!isSeenFromFar && stop.distance - route.distance < IslandInSight) Manager.mScene.SetIslandCameraMsg();
        }
        if (!route.isArrived) return;
        EndMove();
        foreach (var one in Manager.GetCrewData()) one.BattleBaseObjectUnit?.Hush(); // from this close a bubble would fill the screen
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
    }

    // The number is boxed only when it changes, for this goes out with every frame.
    void TellSpeed()
    {
        var speed = AttributeComponent.GetAbilityByType(AttributeType.MoveSpeed);
        if ((float)shownSpeed != speed) shownSpeed = speed;
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_SHIPSAILSPEED, shownSpeed);
    }
}
