namespace Zu.Combat;

/// <summary>Tags for what units, walls and bullets consist of.</summary>
public static class LayerType
{
    public const string LayerUnitSelf = nameof(LayerUnitSelf);
    public const string LayerUnitEnemy = nameof(LayerUnitEnemy);
    public const string LayerWall = nameof(LayerWall);
    public const string LayerFence = nameof(LayerFence);
    public const string LayerBullet = nameof(LayerBullet);
}
