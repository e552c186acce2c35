/*
 * Lists the player's collectibles of one kind, sorted by efficiency, in a scroll list that reuses
 * its cells. A cabin type among the parameters turns the screen into a picker for one slot;
 * without it, all tabs and the selling button are available. ShowTab rebuilds the sorted uids and
 * the selection and then refreshes the scroll, which reads them back through the IReuseScrollRect
 * methods. Choosing and selling go through ApiHelper and change the screen only after success.
 */
using System.Numerics;

namespace Dragonship.UI.Cabins;

/// <summary>The animals, plants and curios that the player owns, the best first: to look at and to sell, or to choose one for a cabin.</summary>
public sealed class CollectionDialog : BaseDialog, IReuseScrollRect
{
    /// <summary>
    /// Below this number of one kind, selling all at once is refused.
    /// </summary>
    const int Gap = 10, KeptWhenSelling = 4;

    SceneObject mNoCollectinRemainObj, mChooseObj, mOneKeySellObj, mCollectionItemObj, mContentTran;
    TabWightItems tabWidgetController;
    ReuseScrollRectCtrl mRectCtrl;

    readonly List<CollectionItem> mCollectionItems = [];
    List<long> mCollectionUids = [];
    ShipBuildType mShipBuildType;
    long mOldChooseCollectionUid = -1;
    /// <summary>
    /// A position in mCollectionUids, so it is only valid until the list is rebuilt.
    /// </summary>
    int mSlotIndex = -1, mSelectDataIndex;
    CollectType mCollectType = CollectType.RareAnimals;
    Action<long>? mChooseCallBack;

    /// <summary>
    /// Tabs count from 0, the collect types from 1.
    /// </summary>
    int Tab => (int)mCollectType - 1;
    bool IsToChoose => mShipBuildType != ShipBuildType.None;

    /// <summary>Where more of a kind come from; kinds count from 0 as the tabs do.</summary>
    public static GetPropType GetSource(int kind) => kind switch { 0 => GetPropType.RareAnimals, 1 => GetPropType.Botany, 2 => GetPropType.Qizhen, _ => GetPropType.None };

    protected override void OnStart()
    {
        mShipBuildType = GetParameter<ShipBuildType>("shipBuildType");
        // A missing uid becomes -1, for a slot that holds nothing yet.
        mOldChooseCollectionUid = GetParameter("collectUID") as long? ?? -1;
        mSlotIndex = GetParameter<int?>("slotIndex") ?? -1;
        mChooseCallBack = GetParameter<Action<long>>("chooseCallBack");
        mChooseObj.SetActive(IsToChoose);
        mOneKeySellObj.SetActive(!IsToChoose);
        // Must precede the tabs, because ShowTab refreshes this scroll.
        mRectCtrl.InitComponent(this);
        if (!IsToChoose)
        {
            tabWidgetController.Init(ShowTab);
            return;
        }
        // A picker shows just the tab of its cabin: AnimalHouse gives 0, the type after it 1.
        var tab = mShipBuildType - ShipBuildType.AnimalHouse;
        tabWidgetController.SetActiveTabs([tab]);
        tabWidgetController.InitNoSetDefault(ShowTab);
        tabWidgetController.RefreshButton(tab);
    }

    // Somebody may have come for the list; the player's choice stays.
    protected override void LookAgain(bool isNewDay)
    {
        // Remembers the uid and not the position, since ShowTab rebuilds the list and resets the
        // selection. If the item is gone, the selection made by ShowTab stands.
        var chosen = mCollectionUids.ElementAtOrDefault(mSelectDataIndex);
        ShowTab(Tab);
        if (mCollectionUids.IndexOf(chosen) is >= 0 and var place) Select(place);
    }

    List<long> GetCollectionSortUIds() => [.. GameFunction.GetAllCellectInfoInCollectType(ShipBuildType.AnimalHouse + Tab).OrderByDescending(GameFunction.GetCollectEfficiency)];

    void ShowTab(int tab)
    {
        mCollectType = (CollectType)(tab + 1);
        mCollectionUids = GetCollectionSortUIds();
        // IndexOf gives -1 if the worn item is not in this list; Max turns that into 0, the best
        // one.
        mSelectDataIndex = Math.Max(0, mCollectionUids.IndexOf(mOldChooseCollectionUid));
        mNoCollectinRemainObj.SetActive(mCollectionUids.Count == 0);
        // Last, because the scroll asks for the count and the rows of the new list.
        mRectCtrl.RefreshScroll(-1);
    }

    // ---- the list

    public Vector2 GetItemSize() => mCollectionItemObj.Rect!.Size;
    public Vector2 GetItemGap() => new(Gap);
    public int GetAllDataCount() => mCollectionUids.Count;
    public int GetEachLineCount() => 1;
    public int GetTopSpace() => 0;
    public int GetBottomSpace() => 100;

    public List<SceneObject> CreateUIItems(int count)
    {
        var cells = Enumerable.Range(0, count).Select(_ => mCollectionItemObj.Instantiate(mContentTran)).ToList();
        // Added in the order of the returned cells, so that the itemIndex in UpdateItem finds the
        // same cell here.
        mCollectionItems.AddRange(cells.Select(cell => cell.GetComponent<CollectionItem>()!));
        return cells;
    }

    public void UpdateItem(int itemIndex, int dataIndex)
    {
        // A cell is reused for other rows while scrolling, so everything is set anew, the light
        // included.
        mCollectionItems[itemIndex].Init(dataIndex, mCollectType, mOldChooseCollectionUid, mCollectionUids[dataIndex], Select, Sell, IsToChoose);
        mCollectionItems[itemIndex].SetLightState(mSelectDataIndex);
    }

    void Select(int dataIndex)
    {
        mSelectDataIndex = dataIndex;
        // Only the existing cells are lit or dimmed; rows that scroll in later get their light
        // from UpdateItem.
        foreach (var item in mCollectionItems) item.SetLightState(dataIndex);
    }

    // ---- what the player does

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Close": DialogManager.Instance.DestroyDialog(this); break;
            case "Choose": Choose(); break;
            case "OneKeySell": OneKeySell(); break;
            case "getFunction": GameFunction.OpenGetFunctionDialog(GetSource(Tab)); break;
        }
    }

    void Choose()
    {
        // With an empty list this is 0, which is looked up like any uid; one that the player
        // doesn't own ends in the tip.
        var uid = mCollectionUids.ElementAtOrDefault(mSelectDataIndex);
        if (!UserModel.Instance.mCollectInfos.ContainsKey(uid))
        {
            DialogManager.Instance.AddTipDialog("请选择藏品");
            return;
        }
        ApiHelper.ShipBuildOnWearCollectibles(mShipBuildType, mSlotIndex, uid, result =>
        {
            // After a failure the dialog stays open and the caller hears nothing.
            if (result != ApiHelper.Done) return;
            mChooseCallBack?.Invoke(uid);
            DialogManager.Instance.DestroyDialog(this);
        });
    }

    /// <summary>
    /// Works on the list of the current tab and passes along what is in use in cabins.
    /// </summary>
    List<long> GetForSale() => GameFunction.GetOneKeySellCollections(mCollectionUids, GameFunction.CollectionIsOnBuild());

    void OneKeySell()
    {
        // With 3 items the first tip shows; with exactly 4 the search for something to sell goes
        // on, and may still find nothing.
        if (mCollectionUids.Count < KeptWhenSelling) DialogManager.Instance.AddTipDialog("至少保留四个收藏品");
        else if (GetForSale() is not { Count: > 0 } uids) DialogManager.Instance.AddTipDialog("没有可出售的收藏品");
        else SellCollection(uids);
    }

    void Sell(long uid)
    {
        // Items in use are refused first. What the one-key sale would take as well is sold without
        // a question; anything else needs the player's consent, as it earns more.
        if (GameFunction.CollectionIsOnBuild().Contains(uid)) DialogManager.Instance.AddTipDialog("该收藏品被占用无法出售");
        else if (GetForSale().Contains(uid)) SellCollection([uid]);
        else DialogManager.Instance.AddPopDialog("目标收藏品获取奖励效率较高，是否确定出售？", () => SellCollection([uid]), () => { });
    }

    void SellCollection(List<long> uids) => ApiHelper.SellCollection(uids, (result, goods) =>
    {
        if (result != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(goods);
        // Rebuilds the list without the sold items and puts the selection back to the worn item or
        // the first one.
        ShowTab(Tab);
    });
}
