namespace Dragonship.UI.Cabins;

/// <summary>A ship whose cabins share its decks.</summary>
public sealed class CabinBuildCommonStage : CabinBuildStage
{
    CabinLines mLines;

    public override (string Received, string Placed) Tips => ("全部收取完成", "一键排班完成");

    protected override IEnumerable<CabinRooms> Rooms => mLines.Rooms;

    protected override void Fill(List<ShipBuildType> cabins) => mLines.Fill(cabins, this);
}
