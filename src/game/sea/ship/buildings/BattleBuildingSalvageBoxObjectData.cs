namespace Dragonship.Sea;

/// <summary>Holds a find until somebody carries it to the table where it is taken apart, with which the box comes on board.</summary>
public sealed class BattleBuildingSalvageBoxObjectData : BattleBoxObjectData
{
    protected override ShipBuildType Owner => ShipBuildType.Decomposing;
    protected override string Item => Ship.mSalvageBoxId;
}
