/*
 * Shows the salvage, then claims its contents and reveals them one after another. GetRewardBtn
 * sends the request, the reply fills mGoodsInfo and starts Unpack, and Follow scrolls along as the
 * cells turn. Skip shortens a run under way by changing the wait that Unpack reads on each pass.
 * Leaving sends the claim too, then closes the dialog.
 */
using System.Collections;

namespace Dragonship.UI.Hold;

/// <summary>The harbour where the salvage hold is unpacked: thing by thing turns into what was in it.</summary>
public sealed partial class VoyageSettlementDialog : BaseDialog
{
    /// <summary>
    /// Indexes into mBtns, whose order must match.
    /// </summary>
    const int Claim = 0, Leave = 1, Hurry = 2;

    // The list follows the unpacking line by line, from the second line on.
    const int EachLine = 5, FirstFollowed = 9, LineHeight = 148;

    VoyageItem mVoyageItemPrb;
    SceneObject mParent, mNoHaveSalvage;
    ScrollView mScrollView;
    SceneObject[] mBtns;

    /// <summary>Seconds from one thing to the next.</summary>
    float mWaitTime;
    float mDurationTime = 0.5f, maxY;

    CellList<VoyageItem> cells;
    List<VoyageItem> mVoyageItems = [];
    /// <summary>
    /// Empty until a claim succeeds, which also marks that unpacking has not begun.
    /// </summary>
    List<GoodsInfo> mGoodsInfo = [];
    Tween? scrolling;

    UiRect mContentRect => mParent.Rect!;

    protected override void OnStart()
    {
        cells = new(mVoyageItemPrb, mParent);
        ShowHold();
        ShowFigures();
    }

    // The hook may still bring something aboard.
    protected override void LookAgain(bool isNewDay)
    {
        // Once the contents have arrived, a refill would put salvage back over what was revealed.
        if (mGoodsInfo.Count == 0) ShowHold();
    }

    void ShowHold()
    {
        var hold = UserModel.Instance.mSalvageGoodsIDs;
        mNoHaveSalvage.SetActive(hold.Count == 0);
        ShowButton(hold.Count == 0 ? Leave : Claim);
        if (hold.Count > 0) mDurationTime = 10 / hold.Count;
        mVoyageItems = [.. cells.Show(hold.Count)];
        for (var i = 0; i < hold.Count; i++) mVoyageItems[i].Show(new(GoodsType.Salvage, hold[i], 1));
    }

    void ShowButton(int shown)
    {
        for (var i = 0; i < mBtns.Length; i++) mBtns[i].SetActive(i == shown);
    }

    [ButtonCall]
    public void GetRewardBtn()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ShowButton(Leave);
        ReceiveGoods();
        // ShowButton leaves one button on, so this one is added after it, and only if the reply
        // has already brought goods.
        mBtns[Hurry].SetActive(mGoodsInfo.Count > 0);
    }

    void ReceiveGoods() => ApiHelper.ReceiveSalvageGoods((code, goods) =>
    {
        if (code != ApiHelper.Done || goods.Count == 0) return;
        mGoodsInfo = goods;
        StartRoutine(Unpack());
    });

    IEnumerator Unpack()
    {
        // Cells were made from the hold and goods come from the reply, so the shorter of the two
        // ends the loop.
        for (var i = 0; i < mGoodsInfo.Count && i < mVoyageItems.Count; i++)
        {
            mVoyageItems[i].Reveal(mGoodsInfo[i]);
            Follow(i);
            if (mWaitTime > 0) AudioManager.Instance.PlaySound("Sound/CardReveal.mp3", 0.5f);
            yield return mWaitTime > 0 ? Wait.Seconds(mWaitTime) : null;
        }
        mBtns[Hurry].SetActive(false);
    }

    void Follow(int i)
    {
        Layouts.Rebuild(mParent);
        // The layout is rebuilt first so that this height is current; content shorter than the
        // view gives 0.
        maxY = Math.Max(0, mContentRect.Height - mScrollView.Object.Rect!.Height);
        // Moves only when a line of five is complete, and not for the last thing: with 20 things,
        // at i = 9 and 14 but not 19.
        if (i < FirstFollowed || i == mGoodsInfo.Count - 1 || (i + 1) % EachLine != 0) return;
        ScrollTo(mContentRect.AnchoredPosition.Y + LineHeight + i, mDurationTime);
    }

    void ScrollTo(float place, float seconds)
    {
        // Two tweens would pull the list to different places. The target is capped at the end of
        // the content.
        scrolling?.Kill();
        scrolling = mParent.TweenAnchoredY(Math.Min(place, maxY), seconds);
    }

    [ButtonCall]
    public void Skip()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ShowButton(Leave);
        // The wait already begun still runs out; the remaining things then turn without pause or
        // sound.
        mWaitTime = 0;
        ScrollTo(maxY, 0.1f);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy()) return;
        ApiHelper.ReceiveSalvageGoods(null);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_SAIL_ROUTE_EVENT_POINT);
        DialogManager.Instance.DestroyDialog(this);
    }
}
