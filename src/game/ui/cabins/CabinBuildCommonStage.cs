namespace Dragonship.UI.Cabins;

/// <summary>A ship whose cabins share its decks.</summary>
public sealed class CabinBuildCommonStage : CabinBuildStage
{
    CabinBuildLineItem[] mCabinBuildLineItems;

    /// <summary>The keel, and the water in front of it, go below the last line: a place for each number of lines, from none.</summary>
    SceneObject mDownLineTran, mWaterTran;
    SceneObject[] mDownLineTrans, mWaterTrans;

    CabinLines Lines => new(mCabinBuildLineItems, mDownLineTran, mDownLineTrans, mWaterTran, mWaterTrans);

    protected override (string Received, string Placed) Tips => ("全部收取完成", "一键排班完成");

    protected override IEnumerable<CabinRooms> Rooms => Lines.Rooms;

    protected override void Fill(List<ShipBuildType> cabins) => Lines.Fill(cabins, this);
}
