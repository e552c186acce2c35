namespace Dragonship.Data;

/// <summary>The class of an enemy; a boss has its own health bar.</summary>
public enum EnemyBaseType
{
    None = 0,
    Common = 1,
    Elite = 2,
    Boss = 3,
}
