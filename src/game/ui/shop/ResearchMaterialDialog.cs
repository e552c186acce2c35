/*
 * Lists the research materials in a scrolling grid that uses its cells again. OnStart loads the
 * rows and then hands the dialog to mScrollCtrl, which works through the IReuseScrollRect methods.
 * CreateUIItems makes the cells, and UpdateItem fills one of them with the material at a data
 * index.
 */
using System.Numerics;

namespace Dragonship.UI.Shop;

/// <summary>Everything that the crew can build with, and how much of it there is.</summary>
public sealed class ResearchMaterialDialog : BaseDialog, IReuseScrollRect
{
    const int mMinCount = 16, EachLine = 4, BottomSpace = 100;

    ResearchMaterialItem mResearchMaterialPrefabObj;
    ReuseScrollRectCtrl mScrollCtrl;
    SceneObject mScrollRoot;
    Vector2 mItemGrap = new(10, 10);

    readonly List<ResearchMaterialItem> mReserchMaterialItems = [];
    List<Static_Prop_t> mStaticPropDatas = [];

    protected override void OnStart()
    {
        mStaticPropDatas = StaticDataInterface.Props.GetAllDatasByType((int)PropType.ResearchMaterials);
        // Comes after the rows are loaded, because GetAllDataCount counts them.
        mScrollCtrl.InitComponent(this);
    }

    protected override void LookAgain(bool isNewDay) => mScrollCtrl.RefreshScroll(-1);

    public Vector2 GetItemSize() => mResearchMaterialPrefabObj.Object.Rect!.Size;
    public Vector2 GetItemGap() => mItemGrap;
    /// <summary>
    /// Short lists are filled up to four lines of four: 5 materials leave 11 empty places.
    /// </summary>
    public int GetAllDataCount() => Math.Max(mStaticPropDatas.Count, mMinCount);
    public int GetEachLineCount() => EachLine;
    public int GetTopSpace() => 0;
    public int GetBottomSpace() => BottomSpace;

    public List<SceneObject> CreateUIItems(int count)
    {
        var cells = Enumerable.Range(0, count).Select(_ => mResearchMaterialPrefabObj.Object.Instantiate(mScrollRoot)).ToList();
        foreach (var cell in cells) cell.SetActive(true);
        // Kept in the same order as the returned cells, since UpdateItem finds an item by its
        // index.
        mReserchMaterialItems.AddRange(cells.Select(cell => cell.GetComponent<ResearchMaterialItem>()!));
        return cells;
    }

    public void UpdateItem(int itemIndex, int dataIndex)
    {
        if (mStaticPropDatas.ElementAtOrDefault(dataIndex) is { } row) mReserchMaterialItems[itemIndex].Init(row.Id);
        else mReserchMaterialItems[itemIndex].SetNoData();
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
