using System.Numerics;

namespace Dragonship.Sea;

// From one scene to the next, and from one island to the next.
public partial class BattleManager
{
    public readonly MapMsg mMapMsg = new();

    /// <summary>The cells from one to another.</summary>
    public Stack<Mapnode> GetMapRoad(Vector2 startPoint, Vector2 endPoint) => mMapMsg.FindRoad(startPoint, endPoint);

    /// <summary>Closes the cells on which units stand or are about to. Until it is asked for, ways lead straight through everybody.</summary>
    public void UpdateMapMsg(float time)
    {
        mMapMsg.ResetMapNode();
        foreach (var data in mBattleObjectList)
        {
            if (data is not BattleUnitObjectData { IsActive: true } unit) continue;
            mMapMsg.ChangeMapNodeSign(unit.GetCurMapNodePos(), MapSign.BAN);
            mMapMsg.ChangeMapNodeSign(unit.GetTarMapNodePos(), MapSign.BAN);
        }
    }

    /// <summary>Prepares for a new scene: nobody is there yet.</summary>
    public void Init()
    {
        ClearStatistics();
        mTotalTime = mUnusualFightTimer = 0;
        mIsPause = mIsNeedResume = mIsGameOver = mIsInitFinish = false;
        mTimeScale = 1;
        mBossData = null;
        mBattleShipObjectData = null;
        mBattlefieldExecutionList.Clear();
        mBattlefieldEffectDataList.Clear();
        mBattleObjectList.Clear();
        mEnemyUseSkillList.Clear();
        mEnemyUsePrefabList.Clear();
        uniqueObjectKey = uniqueSkillKey = 1;
        InitBattleProcessData();
        InitBattleStart();
        mScene.LookAtVoyage();

        var route = RunningManager.Instance.mSailRouteInfo;
        if (route.isArrived) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
        mSailState = route.isArrived ? SailState.STOP : SailState.COMMON;
        mIsNeedGotoIsland = IsStopAhead;
        mIsGameFinish = false;
        InitFloaters();
        mMapMsg.ResetMapNode();
        mIsInitFinish = true;
    }

    /// <summary>Fights and drifting goods have no island to look at.</summary>
    public static bool IsIslandAhead(SailRouteInfo route) =>
        route.eventInfos.ElementAtOrDefault(route.eventIndex)?.eventType is not (null or SailRouteEventType.Battle or SailRouteEventType.DriftingGroup);

    /// <summary>The ship follows its route again.</summary>
    public void SailStart()
    {
        mIsSail = true;
        mSailState = SailState.COMMON;
        mIsNeedGotoIsland = IsStopAhead; // whoever was on the way to a stop still is
        if (mScene.IsAlive()) mScene.SetCommonCameraMsg();
    }

    /// <summary>The ship has stopped.</summary>
    public void SailEnd()
    {
        mSailState = SailState.STOP;
        mScene.HideSceneObject(RunningManager.Instance.mSailRouteInfo.eventIndex - 1);
    }

    public void OpenBattleScene() => SceneHelper.Instance.LoadSceneAsync(Constant.MainScene, []);
}
