/*
 * Lists the wave dungeons under a heading card, in panels that slide in on opening and out on
 * closing. OnStart puts the panels at their first places, starts the slide, loads the rows and
 * then lets the scroll controller ask for cells. LookAgain and the cells' own callback fill the
 * visible cells anew. CloseBtnClick slides everything back and destroys the dialog when that slide
 * has ended.
 */
using System.Numerics;

namespace Dragonship.UI.Dungeons;

/// <summary>Fleets that come wave after wave: what was cleared pays every day, the next difficulty waits for its ten waves.</summary>
public sealed class DungeonsWaveDialog : BaseDialog, IReuseScrollRect
{
    const int Gap = 10, BottomSpace = 300;

    DungeonsChooseItem mDungeonsChooseItem;
    SceneObject mDungeonsWaveItemObj, mContentTran;
    ReuseScrollRectCtrl mReuseScrollRectCtrl;
    Image mMaskImg;

    /// <summary>What slides in, each from its first place to its second.</summary>
    SceneObject mContentViewBgTran, mDungeonsChooseItemTran, mDownBgTran;
    /// <summary>
    /// Each array needs two entries: 0 is the place outside, 1 the place when open.
    /// </summary>
    SceneObject[] mContentViewBgMoveTrans, mDungeonsChooseItemMoveTrans, mDownBgMoveTrans;

    readonly List<DungonsWaveChooseItem> mDungonsWaveChooseItems = [];
    List<Static_Dungeon_t> mDungonStaticDatas = [];
    Sequence? mSequence;
    bool isClosing;

    protected override void OnStart()
    {
        // The mask and panels take their closed state before Slide, because the tweens start from
        // wherever things are.
        mMaskImg.Color = mMaskImg.Color.WithAlpha(0);
        mContentViewBgTran.Position = mContentViewBgMoveTrans[0].Position;
        mDungeonsChooseItemTran.Position = mDungeonsChooseItemMoveTrans[0].Position;
        mDownBgTran.Position = mDownBgMoveTrans[0].Position;
        Slide(1, 0.35f, delay: 0.05f);

        // Must be loaded before InitComponent, which leads to GetAllDataCount and UpdateItem.
        mDungonStaticDatas = StaticDataInterface.Dungeon.GetAllDungeonDataByType((int)DungeonsType.WavesType);
        ShowHead();
        mReuseScrollRectCtrl.InitComponent(this);
    }

    protected override void LookAgain(bool isNewDay)
    {
        ShowHead();
        RefreshAllWaveChooseItem();
    }

    /// <summary>
    /// No callback and no taps: the card only tells the progress here.
    /// </summary>
    void ShowHead() => mDungeonsChooseItem.Init((int)DungeonsType.WavesType, null, false);

    void Slide(int place, float seconds, float delay = 0)
    {
        // Closing may begin while the opening slide still runs; two sequences would pull the same
        // panels in opposite directions.
        mSequence?.Kill();
        // The place is also the opacity the mask fades to: 1 when open, 0 when closed.
        mSequence = new Sequence().EndWith(this).Interval(delay)
            .Append(mContentViewBgTran.TweenMove(mContentViewBgMoveTrans[place].Position, seconds))
            .Join(mDungeonsChooseItemTran.TweenMove(mDungeonsChooseItemMoveTrans[place].Position, seconds))
            .Join(mDownBgTran.TweenMove(mDownBgMoveTrans[place].Position, seconds))
            .Join(mMaskImg.TweenAlpha(place, seconds));
    }

    public int GetAllDataCount() => mDungonStaticDatas.Count;
    public int GetTopSpace() => 0;
    public int GetBottomSpace() => BottomSpace;
    public int GetEachLineCount() => 1;
    public Vector2 GetItemGap() => new(Gap);
    public Vector2 GetItemSize() => mDungeonsWaveItemObj.Rect!.Size;

    public List<SceneObject> CreateUIItems(int count)
    {
        var items = Enumerable.Range(0, count).Select(_ => mDungeonsWaveItemObj.Instantiate(mContentTran)).ToList();
        // Appended in the order of the returned objects, because UpdateItem looks cells up by that
        // index.
        mDungonsWaveChooseItems.AddRange(items.Select(item => item.GetComponent<DungonsWaveChooseItem>()!));
        return items;
    }

    public void UpdateItem(int itemIndex, int dataIndex) => mDungonsWaveChooseItems[itemIndex].Init(mDungonStaticDatas[dataIndex].ID, RefreshAllWaveChooseItem);
    public void RefreshAllWaveChooseItem() => mReuseScrollRectCtrl.RefreshScroll(-1);

    [ButtonCall]
    public void CloseBtnClick()
    {
        // The dialog lives on while it slides out, so further taps must not close it again.
        if (isClosing) return;
        isClosing = true;
        AudioManager.Instance.PlayDefaultClickSound();
        DungeonFight.RefreshRed();
        // Called before the slide, so the cards of the dialog beneath are back while the panels
        // move away.
        GetParameter<Action>("callBack")?.Invoke();
        Slide(0, 0.25f);
        // Has to follow Slide, which replaces mSequence; set earlier, the call would hang on the
        // killed one.
        mSequence!.OnEnd(() => DialogManager.Instance.DestroyDialog(this));
    }
}
