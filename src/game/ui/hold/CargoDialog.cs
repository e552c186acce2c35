namespace Dragonship.UI.Hold;

/// <summary>The page of the hold with the trade goods.</summary>
public sealed class CargoDialog : Component
{
    HoldList mList;

    public static List<GoodsInfo> cargoList =>
        [.. UserModel.Instance.mDealGoodsIDs.Where(held => held.Value > 0).Select(held => new GoodsInfo(GoodsType.Props, held.Key, held.Value))];

    protected override void OnStart() => Show();

    // A stop of the voyage that lay over the hold may have bought or sold some.
    protected override void OnEnable()
    {
        if (mList.IsFilled) Show();
    }

    void Show() => mList.Show(cargoList, isCargo: true);
}
