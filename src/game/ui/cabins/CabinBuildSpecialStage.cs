/*
 * Fills the groups with the cabins in list order and hides those left over, which Rooms then
 * passes over by the same active flag.
 */
namespace Dragonship.UI.Cabins;

/// <summary>A ship that gives each cabin a place of its own.</summary>
public sealed class CabinBuildSpecialStage : CabinBuildStage
{
    CabinBuildSpecialItem[] mCabinBuildSpecialItems;

    protected override (string Received, string Placed) Tips => ("一键领取完成", "一键派遣完成");

    /// <summary>
    /// Evaluated anew at each use, so it follows a later Fill.
    /// </summary>
    protected override IEnumerable<CabinRooms> Rooms => mCabinBuildSpecialItems.Where(group => group.Object.ActiveSelf);

    protected override void Fill(List<ShipBuildType> cabins)
    {
        for (var i = 0; i < mCabinBuildSpecialItems.Length; i++)
        {
            mCabinBuildSpecialItems[i].Object.SetActive(i < cabins.Count);
            if (i < cabins.Count) mCabinBuildSpecialItems[i].Init(cabins[i], this);
        }
    }
}
