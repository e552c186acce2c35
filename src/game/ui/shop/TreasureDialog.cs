namespace Dragonship.UI.Shop;

/// <summary>The study: all treasures with their shards, and the table where the pieces of a map come together.</summary>
public sealed class TreasureDialog : BaseDialog, IMessageHandler
{
    static readonly Color enough = Color.FromBytes(90, 231, 115), tooFew = Color.FromBytes(244, 69, 87);

    /// <summary>The pieces on the table.</summary>
    Image[] mSuipianItemImgs;
    Text mSuiPinTxt;
    ReadyLook mFindTreasureBgImg;

    /// <summary>The whole map with its chest.</summary>
    SceneObject mHuntObj;
    Figure mSkeletonG;

    ScrollView mScrollRect;
    TreasureUIItem mTreasureUiItemPrefab;
    SceneObject mContentTran;

    /// <summary>What comes in when the screen opens: the table from above, the list from below, then the row of buttons.</summary>
    SceneObject mSlotPlantTran, mScrollVierBgTran;
    CanvasGroup mTogeterAnim2CanvasG;

    CellList<TreasureUIItem> cells;
    int mSeaMapFragmentCount;
    bool mIsDoingFind;

    static long Owned(string propID) => UserModel.Instance.mProps.GetValueOrDefault(propID);
    long Pieces => Owned(Constant.SeaMap_ID);

    protected override void OnCreate()
    {
        mSeaMapFragmentCount = StaticDataInterface.Configs.GetIntDataById("SeaMapFragmentCount");
        cells = new(mTreasureUiItemPrefab, mContentTran);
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

    void Enter()
    {
        mTogeterAnim2CanvasG.Alpha = 0;
        var (table, list) = (mSlotPlantTran.Rect!.AnchoredPosition, mScrollVierBgTran.Rect!.AnchoredPosition);
        mSlotPlantTran.Rect.AnchoredPosition += new System.Numerics.Vector2(0, 1100);
        mScrollVierBgTran.Rect.AnchoredPosition -= new System.Numerics.Vector2(0, 1100);
        new Sequence().EndWith(this)
            .Append(mScrollVierBgTran.TweenAnchoredY(list.Y, 0.55f).With(Ease.OutBack))
            .Insert(0.1f, mSlotPlantTran.TweenAnchoredY(table.Y, 0.35f).With(Ease.OutQuad))
            .Insert(0.45f, mTogeterAnim2CanvasG.TweenAlpha(1, 0.3f));
    }

    // ---- the treasures

    void Fill()
    {
        var rows = StaticDataInterface.Treasure.GetAllDataList().OrderByDescending(UnlockState).ThenByDescending(row => CanGrow(row.ID)).ThenByDescending(row => Owned(row.ID)).ToList();
        foreach (var (cell, row) in cells.Show(rows.Count).Zip(rows)) cell.Init(row.ID);
    }

    /// <summary>Those that can be put together come first, then what the player has.</summary>
    static int UnlockState(Static_Treasure_t row) => LevelOf(row.ID) > 0 ? 1 : CanGrow(row.ID) ? 2 : 0;

    public static int LevelOf(string treasureID) => UserModel.Instance.mTreasureInfos.GetValueOrDefault(treasureID)?.level ?? 0;

    /// <summary>Whether there are shards enough for the next level, or for the first.</summary>
    public static bool CanGrow(string treasureID)
    {
        var (levels, level) = (StaticDataInterface.TreasureUpLevel, LevelOf(treasureID));
        return !levels.IsMaxLevel(level) && Owned(treasureID) >= levels.GetData(level)?.Exp;
    }

    public void RefreshSortList()
    {
        if (!this.IsAlive()) return;
        mScrollRect.Position = new(0, 1);
        Fill();
    }

    // ---- the map

    void RefreshPieces()
    {
        if (mIsDoingFind) return;
        var isWhole = Pieces >= mSeaMapFragmentCount;
        mSuiPinTxt.Value = $"{Pieces}/{mSeaMapFragmentCount}";
        mSuiPinTxt.Color = isWhole ? enough : tooFew;
        mFindTreasureBgImg.Show(isWhole);
        for (var i = 0; i < mSuipianItemImgs.Length; i++)
        {
            mSuipianItemImgs[i].Object.SetActive(!isWhole);
            EngineHelper.UpdateSprite($"Dialog/TreasureDialog/Res/piece_{i + 1}{(i < Pieces ? "" : "_dark")}.png", mSuipianItemImgs[i]);
        }
        mHuntObj.SetActive(isWhole);
        if (isWhole) mSkeletonG.Play("daiji", loop: true);
    }

    void StartFind()
    {
        if (Pieces < mSeaMapFragmentCount)
        {
            DialogManager.Instance.AddTipDialog("碎片不足");
            return;
        }
        mIsDoingFind = true;
        AudioManager.Instance.PlaySound("Sound/Creak.mp3");
        mSkeletonG.Play("hecheng", loop: false);
        mSkeletonG.OnceCompleted(() =>
        {
            AudioManager.Instance.PlaySound("Sound/NewChapterProp1.mp3");
            mSkeletonG.Play("xunbao", loop: false);
            mSkeletonG.OnceCompleted(EndFind);
        });
    }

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
        if (this.IsAlive()) RefreshPieces();
    });

    // ----

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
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
        if (!GameSettings.Instance.GM_TOOL_ENBALE || IsBusy()) return;
        DialogManager.Instance.AddTipDialog("GM增加藏宝图碎片");
        ApiHelper.UpdateProps(Constant.SeaMap_ID, 1, ShowRewardEffectType.Fly, PropChannelType.None);
        RefreshPieces();
    }
}
