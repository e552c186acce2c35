namespace Dragonship.Data;

/// <summary>The bonus for wearing three parts of one suit.</summary>
public sealed class StaticShipPartSuit() : StaticMap<string, Static_ShipPartSuit_t>("ShipPartSuit", row => row.SuitID)
{
    public Static_ShipPartSuit_t? ShipPartSuitData(string? suitID) => Find(suitID);
    public List<Static_ShipPartSuit_t> GetAllData() => [.. Rows];

    /// <summary>The bonus text with the value that holds now in green, such as "航速:(5%/10%/15%)".</summary>
    public string GetShipPartSuitDataDes(string? suitID, float attrValue)
    {
        if (Find(suitID) is not { } suit) return "";
        var active = Math.Max(0, Utils.ParseFloatStrings(suit.AttributeValue).IndexOf(attrValue));
        var parts = suit.Des.Split(':');
        var values = parts[1].Replace("(", "").Replace(")", "").Split('/').Select((value, i) => i == active ? $"<color=#0cb608>{value}</color>" : value);
        return $"{parts[0]}:({string.Join('/', values)})";
    }
}
