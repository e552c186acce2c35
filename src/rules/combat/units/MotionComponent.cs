/*
 * Keeps the one motion execution that drives the unit and steers its optional navigation agent.
 * ApplyMove takes an execution in, UnApplyMove drops it without ending it, and StopMove ends it
 * and halts the agent. The agent is fetched from the view on first need and then kept, while
 * direct moves go straight to the view.
 */
using System.Numerics;

namespace Zu.Combat;

/// <summary>Moves a unit: by its agent, or by at most one execution at a time.</summary>
public sealed class MotionComponent : Component
{
    /// <summary>
    /// Compared with a squared speed, so it stands for 0.00001 units a second.
    /// </summary>
    const float Standstill = 1e-10f;

    NavAgent? _navMeshAgent;

    public ActionMotionExecutionEntity? mCurMoveExecution { get; private set; }
    public bool mIsMoveLocked { get; set; }
    public NavAgent? mNavMeshAgent => _navMeshAgent ??= View.GetNavMeshAgent();
    public bool IsEnableNav => mNavMeshAgent != null;

    UnitViewComponent View => ((UnitEntity)Entity).mUnitViewComponent;

    public bool ApplyMove(ActionMotionExecutionEntity execution)
    {
        // The old execution ends before the new one is stored, so an UnApplyMove called during
        // that ending cannot clear the new one.
        if (mCurMoveExecution != null)
        {
            Log.Warning("正在执行其他移动操作");
            mCurMoveExecution.EndExecute();
        }
        mCurMoveExecution = execution;
        return true;
    }

    public void UnApplyMove() => mCurMoveExecution = null;

    public void StopMove()
    {
        mCurMoveExecution?.EndExecute();
        SetNavStop(true);
    }

    /// <summary>Halts the agent or lets it go on, if the unit ever used one.</summary>
    public void SetNavStop(bool isStopped)
    {
        if (_navMeshAgent != null) _navMeshAgent.IsStopped = isStopped;
    }

    public void SetObstacleAvoidanceEnable(bool isOn)
    {
        if (mNavMeshAgent is { } agent) agent.ObstacleAvoidanceType = isOn ? 1 : 0;
    }

    /// <summary>
    /// A unit without an agent counts as finished. A fresh destination does not, because
    /// PathPending holds until the agent's next frame. The exact 0 can be reached because
    /// NavAgent's last step lands on the end point itself.
    /// </summary>
    public bool IsNavFinished() =>
        mNavMeshAgent is not { } agent || agent.Velocity.LengthSquared() < Standstill && !agent.PathPending && agent.RemainingDistance == 0;
    public void Move(Vector3 offset) => View.SetPosition(View.GetPosition() + offset);
    public void MovePosition(Vector3 position) => View.SetPosition(position);
}
