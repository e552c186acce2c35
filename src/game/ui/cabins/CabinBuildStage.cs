using System.Numerics;

namespace Dragonship.UI.Cabins;

/// <summary>The ship cut open. A tap on a room brings it nearer, and the view follows the player from room to room.</summary>
public abstract class CabinBuildStage : BaseDialog, IMessageHandler, ICabinBuildInterface
{
    const float BackTime = 0.2f;

    static readonly string[] routes =
    [
        Constant.MSG_NOTIFY_CABINBUILD_CLICK, Constant.MSG_NOTIFY_CABINBUILD_CHANGE, Constant.MSG_NOTIFY_CABINEBUILD_RESETPOS,
        Constant.MSG_NOTIFY_ONEKEY_RECIEVEREWARD, Constant.MSG_NOTIFY_CABINE_BUILD_REFRESH, Constant.MSG_NOTIFY_REFRESH_ONEKEYBTNS,
        Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD,
        Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD, Constant.MSG_NOTIFY_CHANGE_CABINSHIPBUILD, Constant.MSG_UPDATE_PROPS,
    ];

    /// <summary>The ship, which grows at the opening, and within it what a tap moves and scales.</summary>
    SceneObject mControlScaleTran, mRootTran;

    /// <summary>Where a tapped room goes.</summary>
    SceneObject mTargetTran;
    CabinButtons mDownTran;

    /// <summary>Gives way to the room that comes near.</summary>
    CanvasGroup mTopBar;

    /// <summary>What is lent stands here: the crew in front of the rooms, signs in front of the crew.</summary>
    SceneObject mHeroParent, mParent;
    SceneObject mHeroPrefabObj, mRewardPrefabObj, mPeopleSignPrefabObj, mBuildRemainSkeltonG;

    float mInitSize = 0.8f, mScaleSpeed = 0.5f, mMoveSpeedY = 0.3f, mMoveSpeed = 0.4f, mMoveScaleSpeed = 0.4f, mMoveXAvgSpeed = 0.2f, mScaleMultCount = 2;

    readonly List<CabinHeroItem> mHeroCabinHeroItems = [];
    readonly List<SceneObject> mRewardSignObjs = [], mPeopleSignObjs = [];
    Action? mCloseCallBack;
    Sequence? mSequeue;
    bool isStale;

    /// <summary>What the player reads after all was harvested, and after all got a place to work.</summary>
    public abstract (string Received, string Placed) Tips { get; }

    /// <summary>What stands on the ship now: lines, or one group for each cabin.</summary>
    protected abstract IEnumerable<CabinRooms> Rooms { get; }

    /// <summary>Fills the ship with the rooms of these cabins.</summary>
    protected abstract void Fill(List<ShipBuildType> cabins);

    public void Init(Action closeCallBack)
    {
        mCloseCallBack = closeCallBack;
        Fill(CabinRooms.GetCabins());
        RefreshState();
        OpenAnim();
    }

    protected override void OnCreate()
    {
        foreach (var route in routes) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy()
    {
        mSequeue?.Kill();
        MessageManager.Instance.RemoveListenerAll(this);
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        foreach (var hero in mHeroCabinHeroItems) hero.UpdateAI(time);
        if (isStale) RefreshState();
    }

    // ---- what it shows

    public void MessageCallbackHandler(string route, object? msg)
    {
        var values = msg as Dictionary<string, object>;
        switch (route)
        {
            case Constant.MSG_NOTIFY_CABINBUILD_CLICK: ZoomTo(FindSlot(values?.GetValueOrDefault("msg"))); break;
            case Constant.MSG_NOTIFY_CABINBUILD_CHANGE: PanTo(FindSlot(values?.GetValueOrDefault("msg")), values?.GetValueOrDefault("oldSlotIndex") as int? ?? 0); break;
            case Constant.MSG_NOTIFY_CABINEBUILD_RESETPOS: MoveRoot(Vector2.Zero, 1, BackTime, BackTime); break;
            // One call may change a dozen rooms, each with a message of its own; they are shown anew together.
            default: isStale = true; break;
        }
    }

    public void RefreshState()
    {
        isStale = false;
        foreach (var rooms in Rooms) rooms.RefreshState();
        mDownTran.RefreshOneKeyBtns();
    }

    // ---- the view

    public void OpenAnim()
    {
        var buttons = mDownTran.Object.Rect!;
        var place = buttons.AnchoredPosition;
        buttons.AnchoredPosition -= new Vector2(0, buttons.Height);
        buttons.TweenAnchored(place, mMoveSpeedY).With(Ease.OutCirc);
        mControlScaleTran.LocalScale = new(mInitSize);
        mControlScaleTran.TweenScale(1, mScaleSpeed).With(Ease.OutBack);
    }

    public void CloseAnim() => mCloseCallBack?.Invoke();

    SceneObject? FindSlot(object? place) => place is CabinBuildCommonMsg { shipBuildType: var cabin, slotIndex: var index }
        ? Rooms.Select(rooms => rooms.FindSlot(cabin, index)).FirstOrDefault(found => found != null)
        : null;

    void ZoomTo(SceneObject? slot)
    {
        if (slot != null) MoveRoot(GetFocus(slot), mScaleMultCount, mMoveSpeed, mMoveScaleSpeed);
    }

    // Where the root must stand to have a room, once enlarged, in focus. The ship ends at the edges of the screen, so they stay outside.
    Vector2 GetFocus(SceneObject slot)
    {
        var focus = mRootTran.Parent!.ToLocal(mTargetTran.Position) - mRootTran.ToLocal(new(slot.Rect!.WorldCenter, 0)) * mScaleMultCount;
        var farthest = mRootTran.Rect!.Width * (mScaleMultCount - 1) / 2;
        return new(Math.Clamp(focus.X, -farthest, farthest), focus.Y);
    }

    void MoveRoot(Vector2 place, float scale, float seconds, float scaleSeconds)
    {
        mSequeue?.Kill();
        mSequeue = new Sequence().Append(mRootTran.TweenAnchored(place, seconds).With(Ease.InOutSine))
            .Join(mRootTran.TweenScale(scale, scaleSeconds).With(Ease.InOutSine))
            .Join(mTopBar.TweenAlpha(scale > 1 ? 0 : 1, seconds));
    }

    void PanTo(SceneObject? slot, int oldSlotIndex)
    {
        if (slot == null) return;
        mSequeue?.Complete();
        var steps = Math.Abs(oldSlotIndex - slot.GetComponentInParent<CabinBuildItem>()!.mSlotIndex);
        mSequeue = new Sequence().Append(mRootTran.TweenAnchoredX(GetFocus(slot).X, mMoveXAvgSpeed * steps).With(Ease.InOutSine));
    }

    // ---- what it lends

    public SceneObject GetHeroOBj()
    {
        if (mHeroCabinHeroItems.Find(hero => !hero.IsUsing) is { } free) return free.Object;
        var figure = mHeroPrefabObj.Instantiate(mHeroParent);
        mHeroCabinHeroItems.Add(figure.GetComponent<CabinHeroItem>()!);
        return figure;
    }

    public SceneObject GetRewardSignObj() => Lend(mRewardSignObjs, mRewardPrefabObj);
    public SceneObject GetPeoleSignObj() => Lend(mPeopleSignObjs, mPeopleSignPrefabObj);

    SceneObject Lend(List<SceneObject> signs, SceneObject template)
    {
        if (signs.Find(sign => !sign.ActiveSelf) is { } free) return free;
        var added = template.Instantiate(mParent);
        added.SetActive(false);
        signs.Add(added);
        return added;
    }

    public Figure GetBuildUpSkelton() => mBuildRemainSkeltonG.Instantiate(mParent).GetComponent<Figure>()!;
}
