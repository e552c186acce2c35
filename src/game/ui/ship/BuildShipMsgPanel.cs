/*
 * Describes the chosen facility and starts its next level. Init sets the facility and the
 * callback, and RefreshUI redraws everything from the static rows and the player's data; hero and
 * prop messages lead there too, because they can change whether an upgrade is possible. The button
 * asks ApiHelper to start the work, and OnStarted then opens the site on deck, redraws and tells
 * the cells and the owner.
 */
namespace Dragonship.UI.Ship;

/// <summary>The chosen facility: what it does, what its next level brings, and what that costs or waits for.</summary>
public sealed class BuildShipMsgPanel : Component, IMessageHandler
{
    Text mNameTxt, mLvTxt, mDesTxt, mNextLvTxt, mNextDesTxt, mGateTxt, mUpLvTxt;
    SceneObject mRedObj, mBuildingObj, mUpLvBtn;

    /// <summary>What is gone at the last level.</summary>
    SceneObject[] mNextObjs;
    GoodsItem[] mPropImgs;
    Text[] mPropTxts;
    ReadyLook mUpLvLook;

    /// <summary>For another level, at the last one, for the first one.</summary>
    string[] mUpLvWords;

    ShipBuildType mShipBuildType;
    Action<ShipBuildType>? mUpLvCallBack;

    /// <summary>
    /// Made anew on each use over the same cells, so it holds no state between calls.
    /// </summary>
    CostCells Costs => new(mPropImgs, mPropTxts);

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_NOTIFY_UPHEROLV, Constant.MSG_NOTIFY_UPHEROSTAR, Constant.MSG_UPDATE_PROPS }) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => RefreshUI();

    public void Init(ShipBuildType type, Action<ShipBuildType> upLvCallBack)
    {
        mShipBuildType = type;
        mUpLvCallBack = upLvCallBack;
        RefreshUI();
    }

    public void RefreshUI()
    {
        var (builds, type) = (StaticDataInterface.ShipBuild, (int)mShipBuildType);
        var facility = UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
        // A facility not owned yet is described by its first level; GetGate then says which ship
        // unlocks it.
        var level = facility?.buildLevel ?? 1;
        // Put out before the early return, so that a missing row does not leave the dot of the
        // facility shown before.
        mRedObj.SetActive(false);
        if (builds.GetShipBuildData(type, level) is not { } row)
        {
            if (mShipBuildType != ShipBuildType.None) Log.Error($"不存在的{mShipBuildType}");
            return;
        }
        var isBuilding = facility?.buildStatus == TaskStatus.Pending;
        var isLast = level >= builds.GetShipBuildMaxLevel(type);
        // No gate at the last level, as there is nothing left to wait for.
        var gate = isLast ? "" : GetGate(facility, row);

        mNameTxt.Value = row.Name;
        mLvTxt.Value = $"{level}级";
        mDesTxt.Value = row.Des;
        var next = isLast ? null : builds.GetShipBuildData(type, level + 1);
        foreach (var part in mNextObjs) part.SetActive(next != null);
        mNextLvTxt.Value = $"{level + 1}级";
        mNextDesTxt.Value = next?.Des ?? "";
        mGateTxt.Value = gate;

        mBuildingObj.SetActive(isBuilding);
        mUpLvBtn.SetActive(!isBuilding);
        // The last level is tested first; after that, level 0 means the facility is still to be
        // built for the first time.
        mUpLvTxt.Value = mUpLvWords[isLast ? 1 : level == 0 ? 2 : 0];
        // Price and gate exclude each other: the cost cells are filled only when no gate, no
        // running work and no last level stands in the way.
        var isOpen = !isLast && !isBuilding && gate.Length == 0;
        if (!isOpen) Costs.Hide();
        // The order matters: Costs.Show draws the price as well as answering whether it can be
        // paid, so it must run before the check for starting, which would otherwise leave the
        // price undrawn.
        var isReady = isOpen && Costs.Show(row.UseGoodsIDs, row.UseGoodsCounts) && GameFunction.ShipBuildIsCanStartMark();
        mUpLvLook.Show(isReady);
        mRedObj.SetActive(isReady);
    }

    // What the next level waits for.
    static string GetGate(ShipBuildInfo? facility, Static_ShipBuild_t row)
    {
        var (ships, player) = (StaticDataInterface.ShipData, UserModel.Instance);
        // Names the first ship in the table whose unlock list holds this facility.
        if (facility == null) return $"船只类型达到{ships.Rows.FirstOrDefault(ship => CellLists.Numbers(ship.UnlockBuildIDs).Contains(row.BuildTypeId))?.Name}解锁";
        // The row holds the chapter that must be open, so the text names the one before: with 5 in
        // the row, the player is told to pass chapter 4.
        if (player.mUnlockChapterID < row.UnlcokChapterID) return $"通过第{row.UnlcokChapterID - 1}章可升级";
        // The row is that of the current level; at the cap of this ship stage, promotion has to
        // come first.
        return row.Level >= ships.GetShipBuildIsMaxLevel(row.BuildTypeId, player.mShipStage) ? "船只晋升可升级" : "";
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "UpLv") ApiHelper.StartUpLevelShipBuild(mShipBuildType, OnStarted);
    }

    /// <summary>Raises the facility at once; only with the debug tool.</summary>
    [ButtonCall]
    public void GMButtonClick()
    {
        if (GameSettings.Instance.GM_TOOL_ENBALE && BuildingSites.RaiseAtOnce(mShipBuildType)) DialogManager.Instance.AddTipDialog("GM 升级成功");
    }

    void OnStarted(int result)
    {
        if (result != ApiHelper.Done) return;
        DialogManager.Instance.AddTipDialog("船只建造中");
        // The site is opened before the redraw and the messages, so they show what Open has
        // already changed.
        BuildingSites.Open(mShipBuildType);
        RefreshUI();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_BUILDITEM_RED);
        mUpLvCallBack?.Invoke(mShipBuildType);
    }
}
