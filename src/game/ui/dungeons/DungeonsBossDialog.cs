/*
 * Lists the dungeons of one kind in a reusable scroll list and shows how many entries are left.
 * OnStart loads the rows, then hands this object to the scroll controller, which reads counts and
 * sizes from it, has CreateUIItems make cells and UpdateItem fill them. Cells and rows are counted
 * apart: a few cells may serve many rows in turn. LookAgain renews the entry count alone.
 */
using System.Numerics;

namespace Dragonship.UI.Dungeons;

/// <summary>A boss who only grows with every visit: his difficulties lie along a winding path.</summary>
public sealed class DungeonsBossDialog : BaseDialog, IReuseScrollRect
{
    const int Kind = (int)DungeonsType.DemageType, Gap = 10, BottomSpace = 400;

    Text mCanChangeCountTxt;
    SceneObject mDungeonBossItemObj, mContentTran;
    ReuseScrollRectCtrl mReuseScrollRectCtrl;
    ScrollView mScrollRect;

    readonly List<DungenosBoosChooseItem> mDungenosBoosChooseItems = [];
    List<Static_Dungeon_t> mDungonStaticDatas = [];

    protected override void OnStart()
    {
        // Comes before InitComponent because GetAllDataCount and UpdateItem read this list.
        mDungonStaticDatas = StaticDataInterface.Dungeon.GetAllDungeonDataByType(Kind);
        ShowEntries();
        mReuseScrollRectCtrl.InitComponent(this);
        mScrollRect.Position = new(0, 1);
        foreach (var item in mDungenosBoosChooseItems) item.PlayAnim();
    }

    protected override void LookAgain(bool isNewDay) => ShowEntries();

    void ShowEntries()
    {
        // With 3 entries a day and 1 used the text reads "2/3". Without a record or a row it stays
        // as it was.
        if (UserModel.Instance.mDungeonInfos.TryGetValue(Kind, out var dungeon) && StaticDataInterface.DungeonType.GetDungeonTypeTypeData(Kind) is { } row)
            mCanChangeCountTxt.Value = $"{row.EntryTimes - dungeon.entryTimes}/{row.EntryTimes}";
    }

    public int GetAllDataCount() => mDungonStaticDatas.Count;
    public int GetTopSpace() => 0;
    public int GetBottomSpace() => BottomSpace;
    public int GetEachLineCount() => 1;
    public Vector2 GetItemGap() => new(Gap);
    public Vector2 GetItemSize() => mDungeonBossItemObj.Rect!.Size;

    public List<SceneObject> CreateUIItems(int count)
    {
        var items = Enumerable.Range(0, count).Select(_ => mDungeonBossItemObj.Instantiate(mContentTran)).ToList();
        // Kept in the same order as the returned objects, so that itemIndex in UpdateItem finds
        // the component of the right cell.
        mDungenosBoosChooseItems.AddRange(items.Select(item => item.GetComponent<DungenosBoosChooseItem>()!));
        return items;
    }

    public void UpdateItem(int itemIndex, int dataIndex) =>
        mDungenosBoosChooseItems[itemIndex].Init(dataIndex, mDungonStaticDatas.Count, mDungonStaticDatas[dataIndex].ID, RefreshAllChooseItems);

    public void RefreshAllChooseItems() => mReuseScrollRectCtrl.RefreshScroll(-1);

    [ButtonCall]
    public void CloseBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DungeonFight.RefreshRed();
        DialogManager.Instance.DestroyDialog(this);
    }
}
