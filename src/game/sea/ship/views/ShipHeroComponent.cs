namespace Dragonship.Sea;

/// <summary>A spot that a ship may keep for a hero. The crew walks about, so no ship has one.</summary>
public sealed class ShipHeroComponent : CustomBehaviour
{
    public int mId;
    public string mKey = "";
}
