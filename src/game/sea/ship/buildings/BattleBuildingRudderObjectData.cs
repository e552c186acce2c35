namespace Dragonship.Sea;

/// <summary>The helm: turning it makes the compass ready sooner.</summary>
public sealed class BattleBuildingRudderObjectData : BattleBuildingObjectData
{
    protected override DeckEvent Work => Ship.HelmEvent;
}
