/*
 * Shows what the current stop buys and sells, and leads back to the sea. Refresh reads the stop's
 * trade data and fills both lists through Fill; each cell gets Refresh as its callback, so a
 * finished deal in TradeDealDialog redraws everything here. Closing keeps the stop open, while
 * GoOn also ends it.
 */
namespace Dragonship.UI.Voyage;

/// <summary>A trading post: three goods to buy, and all that the hold carries can be sold.</summary>
public sealed class TradeDialog : StopDialog
{
    TradeBuyItem mBuyItem, mSellItem;
    SceneObject mBuyItemsRoot, mSellItemsRoot, mNoOwnGoodInfos;
    Text mShipCapacity;
    readonly List<TradeBuyItem> mBuyItems = [], mSellItems = [];
    TradeInfo? mTradeInfo;

    protected override void OnStart() => Refresh();

    void Refresh()
    {
        mTradeInfo = CurrentStop?.tradeInfo;
        // At a stop without trade data the dialog keeps what it shows.
        if (mTradeInfo == null) return;
        Fill(mBuyItems, mBuyItem, mBuyItemsRoot, mTradeInfo.buyGoods, TradeBuyItem.Buy);
        // Only goods on the post's own selling list appear, and of these only the ones with a
        // stock above 0.
        var held = mTradeInfo.sellGoods.FindAll(good => UserModel.Instance.mDealGoodsIDs.GetValueOrDefault(good.propsID) > 0);
        Fill(mSellItems, mSellItem, mSellItemsRoot, held, TradeBuyItem.Sell);
        mNoOwnGoodInfos.SetActive(held.Count == 0);
        mShipCapacity.Value = $"{GameFunction.GetCurCapacity()}/{GameFunction.GetMaxCapacity()}";
    }

    /// <summary>
    /// Cells are reused and never removed: after five goods, a refresh with three fills the first
    /// three cells and hides the other two. This keeps repeated refreshes from piling up objects.
    /// </summary>
    void Fill(List<TradeBuyItem> cells, TradeBuyItem template, SceneObject root, List<TradeGoodsInfo> goods, int dealType)
    {
        while (cells.Count < goods.Count) cells.Add(template.Object.Instantiate(root).GetComponent<TradeBuyItem>()!);
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Object.SetActive(i < goods.Count);
            if (i < goods.Count) cells[i].Init(goods[i], dealType, Refresh);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "close") Close();
        else if (name == "GoOn") GoOn();
    }
}
