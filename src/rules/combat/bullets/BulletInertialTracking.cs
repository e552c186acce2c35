using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Turns towards its place only so fast, so it flies curves; hits what it meets on the way.</summary>
public sealed class BulletInertialTracking : BulletBase
{
    /// <summary>Degrees a second.</summary>
    public float mAngelSpeed = 100;
    public float mMaxDestance = 20;

    float mMoveLength;

    protected override void OnStart() => ListenToCollisions();

    protected override void UpdateBullet()
    {
        var way = Way;
        var wanted = MathHelper.FixAngle(MathHelper.GetRotationByDirection(way) + 180);
        var heading = MathHelper.GetRotation(Object);
        var turn = MathHelper.FixAngle(wanted - heading);
        if (turn > 180) turn -= 360;
        var most = mAngelSpeed * BattleContext.Instance.mTimeDelta;
        heading += Math.Clamp(turn, -most, most);
        MathHelper.SetRotation(Object, heading);

        if (way.Length() < Step)
        {
            Land();
            return;
        }
        MoveAlong(MathHelper.GetDirectionByRotation(heading));
        mMoveLength += Step;
        if (mMoveLength > mMaxDestance) Arrived();
    }
}
