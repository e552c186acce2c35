/*
 * Shows one building, gun slot or cabin and starts its next level. OnStart stores the "buildType"
 * parameter, and Refresh picks one of three paths from its place in the enum; the messages about
 * props, ship and guns lead into the same Refresh. Each path fills the texts, then sets the
 * building state, and last the cost, because ShowCost reads that state from mBuildingObj. A tap on
 * "UpLv" goes to BuildingSites for a gun and to ApiHelper for the rest, and the dialog stays open
 * if the start is refused.
 */
namespace Dragonship.UI.Ship;

/// <summary>One level more for one thing, be it on deck, a gun or a cabin, without going to its own screen.</summary>
public sealed class QuickBuildDialog : BaseDialog, IMessageHandler
{
    Image mIcon;
    ReadyLook mUpLvLook;
    Text mNameTxt, mLvTxt, mDesTxt, mGateTxt, mUpLvTxt;
    SceneObject mThingObj, mNothingObj, mUpLvBtn, mBuildingObj;
    GoodsItem[] mPropImgs;
    Text[] mPropTxts;

    /// <summary>For the first level, for another one.</summary>
    string[] mUpLvWords;

    ShipBuildType mShipBuildType;

    CostCells Costs => new(mPropImgs, mPropTxts);
    /// <summary>
    /// Rests on the numeric order of the enum: a value placed between Turret1 and Turret8 is
    /// treated as a gun.
    /// </summary>
    bool IsGun => mShipBuildType is >= ShipBuildType.Turret1 and <= ShipBuildType.Turret8;
    /// <summary>
    /// Has no upper bound, so a value added behind AnimalHouse counts as a cabin.
    /// </summary>
    bool IsCabin => mShipBuildType >= ShipBuildType.AnimalHouse;

    ShipBuildInfo? Facility => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
    /// <summary>
    /// Looked up anew on each read, at the present level; a facility without an entry is read at
    /// level 0, so its first build has a row too.
    /// </summary>
    Static_ShipBuild_t? Row => StaticDataInterface.ShipBuild.GetShipBuildData((int)mShipBuildType, Facility?.buildLevel ?? 0);
    int Cap => StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)mShipBuildType, UserModel.Instance.mShipStage);

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_REFRESH_SHIP_INFO, Constant.MSG_NOTIFY_REFRESH_GUN_RED }) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>What was missing may come meanwhile, and what was being built may be finished.</summary>
    public void MessageCallbackHandler(string route, object? msg) => Refresh();

    protected override void OnStart()
    {
        // Must be set before Refresh, since IsGun, Facility, Row and Cap all derive from it.
        mShipBuildType = GetParameter<ShipBuildType>("buildType");
        Refresh();
    }

    void Refresh()
    {
        if (IsGun) InitGun();
        else if (IsCabin) InitCabinBuild();
        else InitNormalBuild();
    }

    void InitNormalBuild()
    {
        if (Row is not { } row) return;
        ShowFacility(row, "CabinOutShipBuild/" + row.Icon);
        ShowCost(row.UseGoodsIDs, row.UseGoodsCounts, GameFunction.ShipBuildIsCanStartMark());
    }

    void InitCabinBuild()
    {
        if (Row is not { } row) return;
        ShowFacility(row, $"CabinShipBuild/{row.Icon}_tubiao");
        // The chapter gate goes before the level cap. With UnlcokChapterID 5 and the player at 4
        // the text names chapter 4, the one to pass; an empty text means that nothing bars the
        // way.
        mGateTxt.Value = UserModel.Instance.mUnlockChapterID < row.UnlcokChapterID ? $"通过第{row.UnlcokChapterID - 1}章可升级" : row.Level >= Cap ? "船只晋升可升级" : "";
        if (mGateTxt.Value.Length > 0)
        {
            Costs.Hide();
            mUpLvLook.Show(false);
        }
        else ShowCost(row.UseGoodsIDs, row.UseGoodsCounts, true);
    }

    void ShowFacility(Static_ShipBuild_t row, string picture)
    {
        Show(row.Name, row.Des, row.Level, Cap, picture);
        // Only Pending counts as being built; no entry at all gives false and leaves the button
        // on.
        ShowBuilding(Facility?.buildStatus == TaskStatus.Pending);
    }

    void InitGun()
    {
        var levels = StaticDataInterface.GunUpLevel;
        // Without a slot entry or a row for its gun nothing is touched, and the dialog keeps what
        // it showed before.
        if (!UserModel.Instance.mGunSlotInfos.TryGetValue(BuildingSites.GetSlot(mShipBuildType), out var slot) || StaticDataInterface.GunType.GetGunTypeData(slot.gunID) is not { } gun) return;
        Show(gun.Name, gun.Describes, slot.gunLevel, levels.GetGunMaxLevel(), "GunIcons/" + gun.Icon);
        ShowBuilding(BattleManager.Instance.IsBuilding(mShipBuildType));
        if (levels.GetGunData(slot.gunLevel) is { } row) ShowCost(row.UseGoodsIDs, row.UseGoodsCounts, GameFunction.ShipBuildIsCanStartMark());
    }

    void Show(string name, string effect, int level, int mostLevels, string picture)
    {
        mThingObj.SetActive(true);
        mNothingObj.SetActive(false);
        mNameTxt.Value = name;
        mDesTxt.Value = effect;
        mLvTxt.Value = $"Lv.{level}/{mostLevels}";
        // Level 0 takes the first wording, a higher level the second.
        mUpLvTxt.Value = mUpLvWords[level == 0 ? 0 : 1];
        Icons.Show(picture, mIcon);
    }

    void ShowBuilding(bool isBuilding)
    {
        mBuildingObj.SetActive(isBuilding);
        mUpLvBtn.SetActive(!isBuilding);
    }

    void ShowCost(string goodsIDs, string goodsCounts, bool hasRoom)
    {
        // Costs.Show stands left of && on purpose: it fills the cells even when hasRoom is false,
        // and the other order would skip it.
        if (mBuildingObj.ActiveSelf) Costs.Hide();
        else mUpLvLook.Show(Costs.Show(goodsIDs, goodsCounts) && hasRoom);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "Close") Close();
        else if (name == "UpLv" && IsGun) UpLevelGun();
        else if (name == "UpLv") ApiHelper.StartUpLevelShipBuild(mShipBuildType, OnStarted);
    }

    void UpLevelGun()
    {
        // A refusal leaves the dialog open, so the player can still read the cost.
        if (!BuildingSites.OpenGun(BuildingSites.GetSlot(mShipBuildType))) return;
        DialogManager.Instance.AddTipDialog("船只建造中");
        Close();
    }

    void OnStarted(int result)
    {
        // Any result but Done changes nothing here, and the dialog stays.
        if (result != ApiHelper.Done) return;
        // A cabin is reported as finished at once and announced by message, while other facilities
        // switch to the building state and go on to BuildingSites.
        if (IsCabin)
        {
            DialogManager.Instance.AddTipDialog("建筑成功");
            MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD);
        }
        else
        {
            DialogManager.Instance.AddTipDialog("船只建造中");
            ShowBuilding(true);
            Costs.Hide();
            BuildingSites.Open(mShipBuildType);
        }
        Close();
    }

    void Close() => GetComponent<DialogActionDoMoveY>()!.CloseAnim(this);
}
