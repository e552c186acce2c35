namespace Dragonship.Sea;

/// <summary>Where a facility stands on a ship. Each kind also knows where those stand who work on it.</summary>
public abstract class ShipPlace : Component
{
    /// <summary>What the facility is bound to.</summary>
    public abstract SceneObject Foot { get; }
}
