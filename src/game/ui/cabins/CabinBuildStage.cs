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

    /// <summary>The row of buttons below, and the marks that it slides between.</summary>
    SceneObject mDownTran, mDOwnStartTran, mDownEndTran;
    SceneObject mOneKeyGetRewardObj, mOneKeyPlantObj;

    /// <summary>A cover that goes when the ship opens.</summary>
    SceneObject? mMarkObj;

    /// <summary>Gives way to the room that comes near.</summary>
    CanvasGroup mTopBar;

    /// <summary>What is lent stands here: the crew in front of the rooms, signs in front of the crew.</summary>
    SceneObject mHeroParent, mParent;
    SceneObject mHeroPrefabObj, mRewardPrefabObj, mPeopleSignPrefabObj, mBuildRemainSkeltonG;

    float mInitSize = 0.8f, mScaleSpeed = 0.5f, mMoveSpeedY = 0.3f, mMoveSpeed = 0.4f, mMoveScaleSpeed = 0.4f, mMoveXAvgSpeed = 0.2f, mScaleMultCount = 2;

    readonly List<CabinHeroItem> mHeroCabinHeroItems = [];
    readonly List<SceneObject> mRewardSignObjs = [], mPeopleSignObjs = [];
    ILookup<ShipBuildType, CabinBuildCommonMsg>? mCabinBuildMsgDic;
    Action? mCloseCallBack;

    /// <summary>The way from room to room, and the opening.</summary>
    Sequence? mSequeue, mSequeue1;
    bool isStale;

    /// <summary>What the player reads after all was harvested, and after all got a place to work.</summary>
    protected abstract (string Received, string Placed) Tips { get; }

    /// <summary>What stands on the ship now: lines, or one group for each cabin.</summary>
    protected abstract IEnumerable<CabinRooms> Rooms { get; }

    /// <summary>Fills the ship with the rooms of these cabins.</summary>
    protected abstract void Fill(List<ShipBuildType> cabins);

    public void Init(Action closeCallBack)
    {
        mCloseCallBack = closeCallBack;
        Fill(CabinRooms.GetCabins());
        mCabinBuildMsgDic = Rooms.SelectMany(rooms => rooms.GetCabinBuildCommonMsgs()).ToLookup(place => place.shipBuildType);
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
        mSequeue1?.Kill();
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
        var place = values?.GetValueOrDefault("msg") as CabinBuildCommonMsg;
        switch (route)
        {
            case Constant.MSG_NOTIFY_CABINBUILD_CLICK: ZoomTo(values?.GetValueOrDefault("slotTran") as SceneObject ?? FindSlot(place)); break;
            case Constant.MSG_NOTIFY_CABINBUILD_CHANGE: PanTo(place, values?.GetValueOrDefault("oldSlotIndex") as int? ?? 0); break;
            case Constant.MSG_NOTIFY_CABINEBUILD_RESETPOS: MoveRoot(Vector2.Zero, 1, BackTime, BackTime); break;
            // One call may change a dozen rooms, each with a message of its own; they are shown anew together.
            default: isStale = true; break;
        }
    }

    public void RefreshState()
    {
        isStale = false;
        foreach (var rooms in Rooms) rooms.RefreshState();
        RefreshOneKeyBtns();
    }

    // ---- buttons

    /// <summary>What is ready comes first; then the same place starts the next round.</summary>
    public void RefreshOneKeyBtns()
    {
        var hasHarvest = GameFunction.CabinBuildIsCanGetReward();
        mOneKeyGetRewardObj.SetActive(hasHarvest);
        mOneKeyPlantObj.SetActive(!hasHarvest);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Close": CloseAnim(); break;
            case "OneGet":
                Harvest.ReceiveAll();
                OnDone(Tips.Received);
                break;
            case "OneKeyPlant": ApiHelper.OneKeyCanbinPlant((_, _) => OnDone("一键开始生产")); break;
            case "OneKeyOnWar": ApiHelper.ShipBuildOneKeyOnWarHero(_ => OnDone(Tips.Placed)); break;
            case "Collections": DialogManager.Instance.CreateDialog(Constant.CollectionDialog); break;
            case "FindMaterial": DialogManager.Instance.CreateDialog(Constant.ResearchMaterialDialog); break;
        }
    }

    void OnDone(string tip)
    {
        DialogManager.Instance.AddTipDialog(tip);
        RefreshState();
    }

    // ---- the view

    public void OpenAnim()
    {
        mMarkObj?.SetActive(false);
        mControlScaleTran.LocalScale = new(mInitSize);
        mSequeue1 = Slide.In([new(mDownTran, mDOwnStartTran, mDownEndTran)], mMoveSpeedY).Join(mControlScaleTran.TweenScale(1, mScaleSpeed).With(Ease.OutBack));
    }

    public void CloseAnim() => mCloseCallBack?.Invoke();

    SceneObject? FindSlot(CabinBuildCommonMsg? place) =>
        place == null ? null : mCabinBuildMsgDic?[place.shipBuildType].FirstOrDefault(known => known.slotIndex == place.slotIndex)?.slotTran;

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

    void PanTo(CabinBuildCommonMsg? place, int oldSlotIndex)
    {
        if (FindSlot(place) is not { } slot) return;
        mSequeue?.Complete();
        var steps = Math.Abs(oldSlotIndex - place!.slotIndex);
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
