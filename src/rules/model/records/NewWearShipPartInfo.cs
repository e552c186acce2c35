namespace Dragonship.Model;

/// <summary>What the ship wears in one place.</summary>
public sealed class NewWearShipPartInfo
{
    public ShipPartType shipPartType;

    /// <summary>"" when nothing is worn.</summary>
    public string partID;

    /// <summary>The player has switched off its looks.</summary>
    public bool isHide;
}
