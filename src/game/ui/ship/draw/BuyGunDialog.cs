/*
 * Runs the room side of the gun workshop: a row of rooms hangs on a rope, and mCurGunCardDataID
 * names the one in the middle. Init builds the row, centres the highest open room and lowers the
 * rope; the controls appear only when the rope has arrived. ChooseRoom moves the id first, then
 * redraws the controls and slides the row. Entering a room lifts the rope and sets mBuyState,
 * which bars changing rooms until BuyCallBack resets it and PlayOpenAnim lowers the rope again.
 */
namespace Dragonship.UI.Ship;

/// <summary>
/// The gun workshop. Its rooms hang on a rope; the one in the middle deals three plans for technology points, and the player may keep one.
/// </summary>
public sealed partial class BuyGunDialog : BaseDialog
{
    const float RopeTime = 0.3f, MoveTime = 0.2f;

    static readonly Color enough = Color.FromBytes(247, 216, 82), tooLittle = Color.FromBytes(255, 74, 71);

    CountUp mGunTeleGTxt;
    SceneObject mLeftBtnOBj, mRightBtnOBj;

    /// <summary>What is there while the player chooses a room: a way in, or what it takes to open the room.</summary>
    SceneObject mCanBuyStateObj, mLockStateObj;
    Text mWordsTxt, mLockTxt, mCostPropTxt, mRetryRefreshPropTxt;
    Image mEntryRoomBtnBgImg, mRetryRefreshBtnBgImg;

    /// <summary>For the way in and for another draw: while it can be paid, and while it cannot.</summary>
    Sprite[] mBtnBgSprites, mRetryBtnBgSprites;

    /// <summary>The rope with the rooms, and where it is out of sight.</summary>
    SceneObject mLineOBj, mLineTran, mLineStartTran, mLineEndTran;
    SceneObject mContentTran;
    GunBookItem mGunBookItem;

    readonly List<GunBookItem> mGunBookItems = [];

    /// <summary>All that hangs on the rope: the rooms, and an empty place at each end.</summary>
    readonly List<SceneObject> mAllGunCardObjs = [];
    /// <summary>
    /// The first is the room in the middle, which may be a locked one; the second is the highest
    /// open one and is set only in Init.
    /// </summary>
    int mCurGunCardDataID, mUnLockMaxGunCardDataID;
    Sequence? mRopeMove;
    Tween? mRoomMove;

    static StaticGunCardPool Rooms => StaticDataInterface.GunCardPool;
    static IReadOnlyList<Static_GunCardPool_t> mAllGunCardDatas => Rooms.Rows;

    /// <summary>
    /// True from the moment the paid plans are on their way until BuyCallBack.
    /// </summary>
    public override bool HasPaidChoice => IsBuying;

    protected override void OnStart() => Init();
    /// <summary>
    /// Renews only the points and the prices; the open rooms stay as Init found them.
    /// </summary>
    protected override void LookAgain(bool isNewDay) => RefreshProps();

    void Init()
    {
        // Capped at the last room: a quality of 7 with a last ID of 5 gives 5.
        mUnLockMaxGunCardDataID = Math.Min(StaticDataInterface.Chapter.GetGunTechnologyQuality(UserModel.Instance.mUnlockChapterID), mAllGunCardDatas[^1].ID);
        mCurGunCardDataID = mUnLockMaxGunCardDataID;
        // This empty book takes index 0, hence the + 1 in CaluteNewPos: with a first ID of 1, room
        // 3 is at 3 - 1 + 1 = 3. It holds only while the IDs run without gaps in the order of the
        // rows.
        GenerateEmptyGunBook();
        foreach (var room in mAllGunCardDatas)
        {
            mGunBookItems.Add(HangUp());
            mGunBookItems[^1].Init(room, mUnLockMaxGunCardDataID);
        }
        GenerateEmptyGunBook();
        // CaluteNewPos measures where the books stand, so the layout must be settled first.
        Layouts.Rebuild(mContentTran);
        // Shifts the row by the distance between the middle and the room: from x 0, with the
        // middle at 500 and the room at 800, it goes to 0 + 500 - 800 = -300.
        mContentTran.Rect!.AnchoredPosition = new(CaluteNewPos(mCurGunCardDataID), mContentTran.Rect.AnchoredPosition.Y);
        RefreshProps();
        mLineOBj.SetActive(true);
        // The rope is put out of sight before PlayOpenAnim lowers it; otherwise it would have no
        // way to come down.
        mLineTran.Position = mLineStartTran.Position;
        PlayOpenAnim();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/BuyGunDialog/DebugButtons.prefab", Object);
    }

    void RefreshProps()
    {
        RefreshTeleG();
        RefreshEntryProp();
        RetryRefreshProp();
    }

    /// <summary>
    /// No entry for the points shows as 0.
    /// </summary>
    void RefreshTeleG() => mGunTeleGTxt.Show(UserModel.Instance.mProps.GetValueOrDefault(Constant.TechnologyPoint));
    void RefreshEntryProp() => ShowPrice(mCostPropTxt, mEntryRoomBtnBgImg, mBtnBgSprites);
    void RetryRefreshProp() => ShowPrice(mRetryRefreshPropTxt, mRetryRefreshBtnBgImg, mRetryBtnBgSprites);

    /// <summary>
    /// The way in and the redraw both take the price of the current room and the same check; only
    /// text, button and sprites differ. Sprite 0 is for a price that can be paid, sprite 1 for one
    /// that cannot.
    /// </summary>
    void ShowPrice(Text price, Image button, Sprite[] looks)
    {
        if (Rooms.GetGunCardData(mCurGunCardDataID) is not { } room) return;
        price.Value = GameFunction.GetScienceNumberNormalFont(room.CostTechnologyCount);
        (price.Color, button.Sprite) = ApiHelper.CanDrawGunCard(room) ? (enough, looks[0]) : (tooLittle, looks[1]);
    }

    // ---- the rooms

    GunBookItem HangUp()
    {
        mAllGunCardObjs.Add(mGunBookItem.Object.Instantiate(mContentTran));
        return mAllGunCardObjs[^1].GetComponent<GunBookItem>()!;
    }

    /// <summary>
    /// Joins mAllGunCardObjs but not mGunBookItems, so it counts for the index and gets no light.
    /// </summary>
    void GenerateEmptyGunBook() => HangUp().SetActive(false);

    /// <summary>Where the row must stand so that a room is in the middle.</summary>
    float CaluteNewPos(int moveToID) =>
        mContentTran.Rect!.AnchoredPosition.X + mLineTran.Rect!.WorldCenter.X - mAllGunCardObjs[moveToID - mAllGunCardDatas[0].ID + 1].Rect!.WorldCenter.X;

    void ChooseRoom(int step)
    {
        // The missing row is what stops the player at both ends: one step past the last ID finds
        // nothing.
        if (IsBuying || Rooms.GetGunCardData(mCurGunCardDataID + step) == null) return;
        mCurGunCardDataID += step;
        AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        // Reads the new id, so it must follow the change above.
        ChangeChooseGunCardRefresh();
        PlayChangeCardIDMoveAnim(mCurGunCardDataID);
    }

    void PlayChangeCardIDMoveAnim(int curChooseCardDataID)
    {
        // Ends a slide still under way, so that quick taps do not leave two tweens pulling at the
        // row.
        mRoomMove?.Kill();
        mRoomMove = mContentTran.TweenAnchoredX(CaluteNewPos(curChooseCardDataID), MoveTime).With(Ease.OutQuad);
        foreach (var item in mGunBookItems) item.SetLightObj(curChooseCardDataID);
    }

    void RefreshLeftORRightBtn()
    {
        mLeftBtnOBj.SetActive(mCurGunCardDataID != mAllGunCardDatas[0].ID);
        mRightBtnOBj.SetActive(mCurGunCardDataID != mAllGunCardDatas[^1].ID);
    }

    void ChangeChooseGunCardRefresh()
    {
        RefreshLeftORRightBtn();
        // The highest open room itself counts as open.
        var isOpen = mCurGunCardDataID <= mUnLockMaxGunCardDataID;
        mCanBuyStateObj.SetActive(isOpen);
        mLockStateObj.SetActive(!isOpen);
        // Only the words change for a room with nothing left to gain; the way in depends on isOpen
        // alone.
        mWordsTxt.Value = Rooms.GetGunCardData(mCurGunCardDataID) is { } room && GameFunction.IsGunRoomUseful(room) ? "三张图纸，挑一张合眼缘的。" : "这间的图纸，您都研发到顶了。";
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
        // The controls hidden above return by this callback, after the rope has come down.
        MoveRope(mLineEndTran, Ease.OutBack).Call(ChangeChooseGunCardRefresh);
    }

    Sequence MoveRope(SceneObject to, Ease ease)
    {
        // One move at a time drives the rope, and killing the old one also drops the callback it
        // had queued.
        mRopeMove?.Kill();
        return mRopeMove = new Sequence().Append(mLineTran.TweenMoveY(to.Position.Y, RopeTime).With(ease));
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
            // Repeats the condition that ChangeChooseGunCardRefresh wrote for the locked room.
            case "UnlockEntry": DialogManager.Instance.AddTipDialog(mLockTxt.Value); break;
            // The guards split the buttons by state: a name whose guard fails matches no case and
            // does nothing beyond the click sound.
            case "EntryRoom" when !IsBuying: Enter(); break;
            case "RetryRefresh" when IsBuying: Draw(isAdRefresh: false); break;
            case "AdExchangeBtn" when IsBuying:
                GameFunction.ShowRewardAd(DataConstant.AdPosition_Refresh_OnBuyGun, () =>
                {
                    // Asked again because the ad takes time: the dialog may be gone by then, or
                    // the player back among the rooms.
                    if (this.IsAlive() && IsBuying) Draw(isAdRefresh: true);
                });
                break;
            case "Sample": DialogManager.Instance.CreateDialog(Constant.GunSampleDialog); break;
            // Must stand before the plain "Close". Agreeing gives up the plans and returns to the
            // rooms; leaving the workshop takes another tap.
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
        // The setting is checked here as well as where the debug buttons are created, so a call by
        // name alone adds no points.
        if (!GameSettings.Instance.GM_TOOL_ENBALE || name != "AddTechnologyPoint") return;
        ApiHelper.UpdateProps(Constant.TechnologyPoint, points, ShowRewardEffectType.Fly, PropChannelType.None);
        DialogManager.Instance.AddTipDialog($"GM:获得{points}科技点");
    }
}
