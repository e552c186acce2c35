using System.Numerics;

namespace Zu.Combat;

/// <summary>Lets its object drift, in the time of the battle. No force acts on it.</summary>
public sealed class RigidBody : Dragonship.Engine.Component
{
    /// <summary>Units a second.</summary>
    public Vector3 Velocity;

    protected override void OnFrame(float time)
    {
        if (Velocity != default && BattleContext.Instance is { mIsRunning: true } battle) Object.Position += Velocity * battle.mFixedDeltaTime;
    }
}
