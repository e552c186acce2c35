/*
 * Lists the treasures and runs the hunt that turns map pieces into a choice of shards. OnCreate
 * reads how many pieces a hunt needs and listens for count changes; OnEnable fills the list and
 * the table. StartFind plays two animations and ends in EndFind, which asks ApiHelper for the
 * offers and opens the choice dialog. While mIsDoingFind is set, RefreshPieces leaves the table
 * alone and ButtonClick answers with a tip. The static level methods are shared with
 * TreasureUIItem and TreasureChooseItem, so that they agree on what a level means.
 */
namespace Dragonship.UI.Shop;

/// <summary>The study: all treasures with their shards, and the table where the pieces of a map come together.</summary>
public sealed class TreasureDialog : BaseDialog, IMessageHandler
{
    static readonly Color enough = Color.FromBytes(90, 231, 115), tooFew = Color.FromBytes(244, 69, 87);

    /// <summary>The pieces on the table, and how each looks when it is missing and when it is there.</summary>
    Image[] mSuipianItemImgs;
    Sprite[] mNormalSuiPianSprites, mLightSuiPianSprites;
    Text mSuiPinTxt;

    /// <summary>The button that starts the hunt, and its looks: ready, and not.</summary>
    Image mFindTreasureBgImg;
    Sprite[] mButtonStatus;

    /// <summary>The whole map with its chest.</summary>
    SceneObject mHuntObj;
    Figure mSkeletonG;

    ScrollView mScrollRect;
    TreasureUIItem mTreasureUiItemPrefab;
    SceneObject mContentTran, mNoTreasureoRemainObj;

    /// <summary>What comes in when the screen opens: the table from above, the list from below, then the counter and the buttons.</summary>
    SceneObject mSlotPlantTran, mSlotPlantStartTran, mSlotPlantEndTran, mScrollVierBgTran, mScrollVierBgStartTran, mScrollVierBgEndTran;
    SceneObject mTogeterAnim1Tran, mFindTreasureBtnTran;
    CanvasGroup mTogeterAnim2CanvasG;

    CellList<TreasureUIItem> mTreasureUiItems;
    List<Static_Treasure_t> mAllDatas = [];
    int mSeaMapFragmentCount;
    /// <summary>
    /// Set from the start of the hunt until OpenSeaMap has answered. A new way out of the hunt must
    /// clear it, or the buttons stay blocked.
    /// </summary>
    bool mIsDoingFind;

    static long Owned(string propID) => UserModel.Instance.mProps.GetValueOrDefault(propID);
    long Pieces => Owned(Constant.SeaMap_ID);
    /// <summary>
    /// Computed from the player's props at each read, so it can change between two refreshes.
    /// </summary>
    bool mIsCanFind => Pieces >= mSeaMapFragmentCount;

    protected override void OnCreate()
    {
        mSeaMapFragmentCount = StaticDataInterface.Configs.GetIntDataById("SeaMapFragmentCount");
        mTreasureUiItems = new(mTreasureUiItemPrefab, mContentTran);
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_TREASURECOUNT, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);
    public void MessageCallbackHandler(string route, object? msg) => RefreshPieces();

    protected override void OnStart()
    {
        Enter();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/TreasureDialog/DebugButtons.prefab", Object);
    }

    // Also after a dialog above has closed, which may have brought shards.
    protected override void OnEnable()
    {
        Fill();
        RefreshPieces();
    }

    protected override void LookAgain(bool isNewDay)
    {
        // ShowRows and not Fill: the rows get fresh values but keep the order they were last
        // sorted in.
        ShowRows();
        RefreshPieces();
    }

    /// <summary>
    /// The list moves from 0 to 0.75 s and the table from 0.1 to 0.45 s; counter and buttons come
    /// in together from 0.75 to 1.05 s.
    /// </summary>
    void Enter()
    {
        const float listTime = 0.75f, buttonTime = 0.3f;
        mScrollVierBgTran.Position = mScrollVierBgStartTran.Position;
        mSlotPlantTran.Position = mSlotPlantStartTran.Position;
        mTogeterAnim1Tran.LocalScale = mFindTreasureBtnTran.LocalScale = default;
        mTogeterAnim2CanvasG.Alpha = 0;
        new Sequence().EndWith(this)
            .Append(mScrollVierBgTran.TweenMove(mScrollVierBgEndTran.Position, listTime).With(Ease.OutBack))
            .Insert(0.1f, mSlotPlantTran.TweenMove(mSlotPlantEndTran.Position, 0.35f).With(Ease.Linear))
            .Insert(listTime, mTogeterAnim1Tran.TweenScale(1, buttonTime))
            .Join(mFindTreasureBtnTran.TweenScale(1, buttonTime))
            .Join(mTogeterAnim2CanvasG.TweenAlpha(1, buttonTime));
    }

    // ---- the treasures

    void Fill()
    {
        // UnlockState gives groups 2, 1 and 0. CanGrow only matters inside group 1, as it holds
        // for the whole of group 2 and for none of group 0. The shard count settles what is left.
        // So a locked treasure with enough shards stands before a level 3 one that can grow, and
        // that before a level 5 one that cannot.
        mAllDatas = [.. StaticDataInterface.Treasure.GetAllDataList().OrderByDescending(UnlockState).ThenByDescending(row => CanGrow(row.ID)).ThenByDescending(row => Owned(row.ID))];
        mNoTreasureoRemainObj.SetActive(mAllDatas.Count == 0);
        ShowRows();
    }

    void ShowRows()
    {
        foreach (var (cell, row) in mTreasureUiItems.Show(mAllDatas.Count).Zip(mAllDatas)) cell.Init(row.ID);
    }

    /// <summary>Those that can be put together come first, then what the player has.</summary>
    static int UnlockState(Static_Treasure_t row) => LevelOf(row.ID) > 0 ? 1 : CanGrow(row.ID) ? 2 : 0;

    /// <summary>
    /// A treasure without an entry has level 0, which stands for not yet put together.
    /// </summary>
    public static int LevelOf(string treasureID) => UserModel.Instance.mTreasureInfos.GetValueOrDefault(treasureID)?.level ?? 0;

    /// <summary>One that is still in pieces tells what it will do.</summary>
    public static int ShownLevelOf(string treasureID) => Math.Max(LevelOf(treasureID), 1);

    /// <summary>Whether there are shards enough for the next level, or for the first.</summary>
    public static bool CanGrow(string treasureID)
    {
        var (levels, level) = (StaticDataInterface.TreasureUpLevel, LevelOf(treasureID));
        // Without a row for the level the comparison is with null and gives false, so such a
        // treasure cannot grow.
        return !levels.IsMaxLevel(level) && Owned(treasureID) >= levels.GetData(level)?.Exp;
    }

    public void RefreshSortList()
    {
        // This is handed to the choice dialog as its "callBack", and this dialog may be gone when
        // it is called.
        if (!this.IsAlive()) return;
        mScrollRect.Position = new(0, 1);
        Fill();
    }

    // ---- the map

    void RefreshPieces()
    {
        // A count message during the hunt must not swap the pictures or start "daiji" over the
        // running animation. EndFind catches up on what was skipped.
        if (mIsDoingFind) return;
        mSuiPinTxt.Value = $"{Pieces}/{mSeaMapFragmentCount}";
        mSuiPinTxt.Color = mIsCanFind ? enough : tooFew;
        mFindTreasureBgImg.Sprite = mButtonStatus[mIsCanFind ? 0 : 1];
        for (var i = 0; i < mSuipianItemImgs.Length; i++)
        {
            mSuipianItemImgs[i].Object.SetActive(!mIsCanFind);
            // With 3 pieces, pictures 0 to 2 are lit and the rest plain. Both sprite arrays are
            // read by the picture's index, so they must be at least as long as mSuipianItemImgs.
            mSuipianItemImgs[i].Sprite = (i < Pieces ? mLightSuiPianSprites : mNormalSuiPianSprites)[i];
        }
        mHuntObj.SetActive(mIsCanFind);
        // Left alone when it already runs, since a refresh with enough pieces would otherwise
        // start the loop anew.
        if (mIsCanFind && mSkeletonG.Running()?.Name != "daiji") mSkeletonG.Play("daiji", loop: true);
    }

    void StartFind()
    {
        if (!mIsCanFind)
        {
            DialogManager.Instance.AddTipDialog("碎片不足");
            return;
        }
        // Must come before the flag, because RefreshPieces returns at once when it is set. It
        // brings up the map that is animated next.
        RefreshPieces();
        mIsDoingFind = true;
        AudioManager.Instance.PlaySound("Sound/Creak.mp3");
        mSkeletonG.Play("hecheng", loop: false);
        mSkeletonG.OnceCompleted(() =>
        {
            AudioManager.Instance.PlaySound("Sound/NewChapterProp1.mp3");
            mSkeletonG.Play("xunbao", loop: false);
            // Registered after the second Play, so that EndFind waits for "xunbao" and not for the
            // animation that has just ended.
            mSkeletonG.OnceCompleted(EndFind);
        });
    }

    /// <summary>
    /// The flag is cleared whatever code comes back, and before RefreshPieces, which would do
    /// nothing otherwise. The choice opens only on Done.
    /// </summary>
    void EndFind() => ApiHelper.OpenSeaMap((code, offers) =>
    {
        mIsDoingFind = false;
        RefreshPieces();
        if (code == ApiHelper.Done) DialogManager.Instance.CreateDialog(Constant.TreasureChooseOnceDialog, new() { ["goodInfos"] = offers, ["callBack"] = (Action)RefreshSortList });
    });

    public void AdAddSeaMapCallBack() => ApiHelper.AdGetSeaMap((code, granted) =>
    {
        if (code != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(granted);
        // The reward is shown even when this dialog has closed while the answer was on its way;
        // only the table needs it alive.
        if (this.IsAlive()) RefreshPieces();
    });

    // ----

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Stands before the switch, so "Close" is held back during a hunt as well.
        if (IsBusy()) return;
        switch (name)
        {
            case "Close": DialogManager.Instance.DestroyDialog(this); break;
            case "OpenTreasure": StartFind(); break;
            case "SeaMap":
                DialogManager.Instance.CreateDialog(Constant.CommonAdGetRewardDialog, new() { ["adType"] = CommonAdType.SeaMap, ["callBack"] = (Action)AdAddSeaMapCallBack });
                break;
            case "GetFunctionBtn": GameFunction.OpenGetFunctionDialog(GetPropType.SeaMap); break;
        }
    }

    bool IsBusy()
    {
        if (mIsDoingFind) DialogManager.Instance.AddTipDialog("正在寻宝中");
        return mIsDoingFind;
    }

    /// <summary>Helps those who test the game; without the debug tool it does nothing.</summary>
    [ButtonCall]
    public void GMAddSui()
    {
        // The debug setting is tested first, so that without it not even the busy tip appears.
        if (!GameSettings.Instance.GM_TOOL_ENBALE || IsBusy()) return;
        DialogManager.Instance.AddTipDialog("GM增加藏宝图碎片");
        ApiHelper.UpdateProps(Constant.SeaMap_ID, 1, ShowRewardEffectType.Fly, PropChannelType.None);
        RefreshPieces();
    }
}
