using System.Numerics;

namespace Dragonship.Battle;

/// <summary>What a bullet's template tells beside its picture.</summary>
public sealed class BulletLooks : Component
{
    /// <summary>The flash where a unit shoots it.</summary>
    public SceneObject? mMuzzleRes;

    /// <summary>The splash where it falls into the sea after hitting nobody.</summary>
    public SceneObject? mMissRes;

    /// <summary>The part that rises when the bullet is lobbed at a place, and its shadow on the water.</summary>
    public SceneObject? mLift, mShadow;

    /// <summary>How high it rises on each unit of its way.</summary>
    public float mRise = 0.22f;

    /// <summary>Lifts the picture over the bullet's place, straight up whichever way the bullet is turned.</summary>
    public void ShowHeight(float height)
    {
        if (mLift == null) return;
        var (sin, cos) = MathF.SinCos(Object.LocalRotation * (MathF.PI / 180));
        var scale = Object.LocalScale;
        mLift.LocalPosition = new(sin * height / scale.X, cos * height / scale.Y, 0);
        if (mShadow == null) return;
        mShadow.SetActive(height > 0);
        mShadow.LocalRotation = -Object.LocalRotation;
    }
}
