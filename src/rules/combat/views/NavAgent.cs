using System.Numerics;

namespace Zu.Combat;

/// <summary>Walks its object straight to a destination, in the time of the battle.</summary>
public sealed class NavAgent : Dragonship.Engine.Component
{
    Vector3? destination;

    /// <summary>Units a second.</summary>
    public float Speed = 3.5f;
    public bool IsStopped;

    /// <summary>The room that it needs, and how well it gets out of the way of others: 0 not at all. A straight walk heeds neither.</summary>
    public float Radius = 0.5f;
    public int ObstacleAvoidanceType;

    /// <summary>A new destination is taken up with the next frame.</summary>
    public bool PathPending { get; private set; }

    public Vector3 Velocity { get; private set; }
    public float RemainingDistance => destination is { } end ? Vector3.Distance(Object.Position, end) : 0;

    public void SetDestination(Vector3 place) => (destination, PathPending) = (place, true);

    protected override void OnFrame(float time)
    {
        (Velocity, PathPending) = (default, false);
        if (IsStopped || destination is not { } end || BattleContext.Instance is not { mIsRunning: true, mTimeDelta: > 0 and var step }) return;
        var start = Object.Position;
        var way = end - start;
        Object.Position = way.Length() <= Speed * step ? end : start + Vector3.Normalize(way) * Speed * step;
        Velocity = (Object.Position - start) / step;
    }
}
