namespace Zu.Combat;

/// <summary>How a bullet looks and flies.</summary>
public sealed class BulletConfig : ToggleClass
{
    /// <summary>The path of the bullet's template.</summary>
    public string? mBulletRes;
    public float mScale = 1;

    /// <summary>Units a second.</summary>
    public float mBulletSpeed = 4;

    /// <summary>Whether it follows its target.</summary>
    public bool mBulletAutoAim = true;

    // A file may set it; the game does not read it.
    public float mBulletCurvature;
}
