namespace Dragonship.UI.Ship;

/// <summary>
/// The gun workshop. Its rooms hang on a rope; the one in the middle deals three plans for technology points, and the player may keep one.
/// </summary>
public sealed partial class BuyGunDialog : BaseDialog, IMessageHandler
{
    const float RopeTime = 0.3f, MoveTime = 0.2f;

    CountUp mGunTeleGTxt;
    SceneObject mLeftBtnOBj, mRightBtnOBj;

    /// <summary>What is there while the player chooses a room: a way in, or what it takes to open the room.</summary>
    SceneObject mCanBuyStateObj, mLockStateObj;
    DrawPrice mEntryPrice;
    Text mLockTxt;

    /// <summary>The rope with the rooms, and where it is out of sight.</summary>
    SceneObject mLineOBj, mLineStartTran, mLineEndTran;
    SceneObject mContentTran;
    GunBookItem mGunBookItem;

    readonly List<GunBookItem> mGunBookItems = [];
    int mCurGunCardDataID, mUnLockMaxGunCardDataID;
    Sequence? mRopeMove;
    Tween? mRoomMove;

    static StaticGunCardPool Rooms => StaticDataInterface.GunCardPool;

    public override bool HasPaidChoice => IsBuying;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    protected override void OnStart()
    {
        mUnLockMaxGunCardDataID = Math.Min(StaticDataInterface.Chapter.GetGunTechnologyQuality(UserModel.Instance.mUnlockChapterID), Rooms.Rows[^1].ID);
        mCurGunCardDataID = mUnLockMaxGunCardDataID;
        foreach (var room in Rooms.Rows)
        {
            var cell = mGunBookItem.Object.Instantiate(mContentTran);
            cell.SetActive(true);
            mGunBookItems.Add(cell.GetComponent<GunBookItem>()!);
            mGunBookItems[^1].Init(room, mUnLockMaxGunCardDataID);
        }
        Layouts.Rebuild(mContentTran);
        mContentTran.Rect!.AnchoredPosition = new(CaluteNewPos(mCurGunCardDataID), mContentTran.Rect.AnchoredPosition.Y);
        RefreshProps();
        mLineOBj.Position = mLineStartTran.Position;
        PlayOpenAnim();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/BuyGunDialog/DebugButtons.prefab", Object);
    }

    /// <summary>What the player gets or spends changes what he can pay.</summary>
    public void MessageCallbackHandler(string route, object? msg) => RefreshProps();

    void RefreshProps()
    {
        if (Rooms.GetGunCardData(mCurGunCardDataID) is not { } room) return;
        mGunTeleGTxt.Show(UserModel.Instance.mProps.GetValueOrDefault(Constant.TechnologyPoint));
        mEntryPrice.Show(room.CostTechnologyCount);
        mRetryPrice.Show(room.CostTechnologyCount);
    }

    // ---- the rooms

    /// <summary>Where the row must stand so that a room is in the middle.</summary>
    float CaluteNewPos(int moveToID) =>
        mContentTran.Rect!.AnchoredPosition.X + mLineOBj.Rect!.WorldCenter.X - mGunBookItems.Find(item => item.GunCardID == moveToID)!.Object.Rect!.WorldCenter.X;

    void ChooseRoom(int step)
    {
        if (IsBuying || Rooms.GetGunCardData(mCurGunCardDataID + step) == null) return;
        mCurGunCardDataID += step;
        AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        ChangeChooseGunCardRefresh();
        PlayChangeCardIDMoveAnim();
    }

    void PlayChangeCardIDMoveAnim()
    {
        mRoomMove?.Kill();
        mRoomMove = mContentTran.TweenAnchoredX(CaluteNewPos(mCurGunCardDataID), MoveTime).With(Ease.OutQuad);
        foreach (var item in mGunBookItems) item.SetLightObj(item.GunCardID == mCurGunCardDataID);
    }

    void RefreshLeftORRightBtn()
    {
        mLeftBtnOBj.SetActive(mCurGunCardDataID != Rooms.Rows[0].ID);
        mRightBtnOBj.SetActive(mCurGunCardDataID != Rooms.Rows[^1].ID);
    }

    void ChangeChooseGunCardRefresh()
    {
        RefreshLeftORRightBtn();
        var isOpen = mCurGunCardDataID <= mUnLockMaxGunCardDataID;
        mCanBuyStateObj.SetActive(isOpen);
        mLockStateObj.SetActive(!isOpen);
        RefreshProps();
        // The sea that opens the room is reached by passing the one before.
        if (!isOpen && StaticDataInterface.Chapter.GetGunTechnologyUnlcokByQuality(mCurGunCardDataID) is { } sea && StaticDataInterface.Chapter.GetChapter(sea.Id - 1) is { } before)
            mLockTxt.Value = $"<color=#C3B4A4>通过第{before.Id}章</color> <color=#E6CA3C>{before.Name}</color> <color=#C3B4A4>解锁</color>";
    }

    void HideRoom()
    {
        foreach (var part in new[] { mLeftBtnOBj, mRightBtnOBj, mCanBuyStateObj, mLockStateObj }) part.SetActive(false);
    }

    void PlayOpenAnim()
    {
        HideRoom();
        MoveRope(mLineEndTran, Ease.OutBack).Call(ChangeChooseGunCardRefresh);
    }

    Sequence MoveRope(SceneObject to, Ease ease)
    {
        mRopeMove?.Kill();
        return mRopeMove = new Sequence().Append(mLineOBj.TweenMoveY(to.Position.Y, RopeTime).With(ease));
    }

    // ----

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "LeftBtn": ChooseRoom(-1); break;
            case "RightBtn": ChooseRoom(1); break;
            case "UnlockEntry": DialogManager.Instance.AddTipDialog(mLockTxt.Value); break;
            case "EntryRoom" when !IsBuying: Enter(); break;
            case "RetryRefresh" when IsBuying: Draw(isAdRefresh: false); break;
            case "AdExchangeBtn" when IsBuying:
                GameFunction.ShowRewardAd(DataConstant.AdPosition_Refresh_OnBuyGun, () =>
                {
                    if (this.IsAlive() && IsBuying) Draw(isAdRefresh: true);
                });
                break;
            case "Sample": DialogManager.Instance.CreateDialog(Constant.GunSampleDialog); break;
            case "Close" when IsBuying: DialogManager.Instance.AddPopDialog("当前正在购买选择中,是否确定退出？", BuyCallBack, () => { }); break;
            case "Close":
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
                DialogManager.Instance.DestroyDialog(this);
                break;
        }
    }

    /// <summary>Helps those who test the game; without the debug tool it does nothing.</summary>
    [ButtonCall]
    public void GMButtonClick(string name)
    {
        const int points = 999_999;
        if (!GameSettings.Instance.GM_TOOL_ENBALE || name != "AddTechnologyPoint") return;
        ApiHelper.UpdateProps(Constant.TechnologyPoint, points, ShowRewardEffectType.Fly, PropChannelType.None);
        DialogManager.Instance.AddTipDialog($"GM:获得{points}科技点");
    }
}
