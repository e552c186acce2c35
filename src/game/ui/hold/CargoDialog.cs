/*
 * Turns the player's trade goods into entries for the hold list, leaving out kinds of which none
 * are held.
 */
namespace Dragonship.UI.Hold;

/// <summary>The page of the hold with the trade goods.</summary>
public sealed class CargoDialog : Component
{
    HoldList mList;

    public static List<GoodsInfo> cargoList =>
        [.. UserModel.Instance.mDealGoodsIDs.Where(held => held.Value > 0).Select(held => new GoodsInfo(GoodsType.Props, held.Key, held.Value))];

    protected override void OnStart() => Show();

    protected override void OnEnable()
    {
        // Until OnStart has filled the list there is nothing to refresh; later openings of the
        // page show the current goods.
        if (mList.IsFilled) Show();
    }

    public void Show() => mList.Show(cargoList, isCargo: true);
}
