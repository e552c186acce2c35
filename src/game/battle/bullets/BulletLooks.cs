namespace Dragonship.Battle;

/// <summary>What a bullet's template tells beside its picture.</summary>
public sealed class BulletLooks : Component
{
    /// <summary>The effect where it falls into the sea after hitting nobody.</summary>
    public SceneObject? mMissRes;
}
