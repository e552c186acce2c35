namespace Zu.Combat;

/// <summary>Follows its target up to its border and hits nobody else.</summary>
public sealed class BulletNormal : BulletBase
{
    protected override void UpdateBullet()
    {
        var follows = mBulletConfig.mBulletAutoAim;
        if (follows && mTargetUnit != null) mTargetPosition = mTargetUnit.mPosition;
        var way = Way;
        if (way.Length() - (mTargetUnit?.mUnitViewComponent.GetRaduis() ?? 0) < Step)
        {
            Land();
            return;
        }
        MoveAlong(way);
        if (follows && mIsDirection) UpdateDirection();
    }
}
