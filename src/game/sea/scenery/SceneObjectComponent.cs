namespace Dragonship.Sea;

/// <summary>Tells how far something in the scene reaches.</summary>
public sealed class SceneObjectComponent : Component
{
    public float mRange = 2;
}
