/*
 * Turns button names and tutorial ids into actions on the scene and the manager. OnClick handles
 * the player's buttons and passes the remaining names to OnDebugClick when the debug tools are on.
 * StartGuideEvent and EndGuideEvent show marks and set the flags in the manager that tell what the
 * tutorial waits for. The first floater has no end event: StartGuideEvent keeps it in
 * guideFloater, and UpdateGuideMarks lets go of it, so that method has to be called regularly.
 */
namespace Dragonship.Sea;

// The buttons of the scene, and what the tutorial asks of it.
public partial class BattleScene
{
    /// <summary>
    /// Warns that fleeing counts as a defeat, and asks whether to go on.
    /// </summary>
    const string FleeQuestion = "逃离战斗会按照战败处理，是否继续？";

    /// <summary>Marks at which the tutorial points.</summary>
    SceneObject? mGuideMoveLineObject, mFastClickPosObject, mFloaterClickPosObject;

    /// <summary>
    /// Null until the tutorial asks for the floater, and again once it has left the manager's
    /// object list.
    /// </summary>
    BattleEffectGoldData? guideFloater;

    /// <summary>The player's first floater is out there; nothing else should ask for a tap near it.</summary>
    public bool HasGuideFloater => guideFloater != null;

    /// <summary>A hook is on its way to it.</summary>
    public bool IsFirstCatchComing => guideFloater is { mIsSelect: true };

    /// <summary>The mark at the button on the ship is there when the button is, which goes a moment after building has begun.</summary>
    void UpdateGuideMarks()
    {
        // Comes before the return below, so that the floater is let go even in a scene without the
        // mark or before there is a ship.
        if (guideFloater != null && !mBattleManager.mBattleObjectList.Contains(guideFloater)) guideFloater = null;
        if (mFastClickPosObject == null || mBattleManager.mBattleShipObjectData is not { } ship) return;
        var button = ship.mShipComponent.mShipBuildComponentList[0].Object;
        mFastClickPosObject.SetActive(button.ActiveInHierarchy && mBattleManager.GetRandomBuildingData() == null);
        mFastClickPosObject.Position = button.Position;
    }

    [ButtonCall]
    public void OnClick(string name)
    {
        Log.Info("OnClick OnClick OnClick " + name);
        // A locked function fails its condition and falls through to the default, where its name
        // does nothing.
        switch (name)
        {
            case "Flee":
                // The fight ends only when the player agrees; the second action leaves everything
                // as it is.
                DialogManager.Instance.AddPopDialog(FleeQuestion, () => mBattleManager.GameFinish(true, false), () => { });
                break;
            case "Fight":
                StartFight(false);
                break;
            case "Floater" when GameFunction.IsUnlockFunctionAutomaticSalvage(true):
                // The tip is chosen before the change is asked for, so it names what the tap does:
                // it speaks of switching off while salvage is on.
                DialogManager.Instance.AddTipDialog(UserModel.Instance.mIsAutoSalvage ? "关闭自动打捞" : "开启自动打捞");
                ApiHelper.ChangeAutoSalvage();
                break;
            case "Auto" when GameFunction.IsUnlockFunctionAutoFight(true):
                mBattleManager.IsAutoFight = !mBattleManager.IsAutoFight;
                ShowChoices();
                break;
            case "Speed" when GameFunction.IsUnlockFunctionMultSpeed(true):
                Log.Info($"BattleManager.Instance.BattleTimeRate === {mBattleManager.BattleTimeRate}");
                mBattleManager.IsFastFight = !mBattleManager.IsFastFight;
                // The flag and the rate must change together. TimeScale multiplies the rate with
                // mTimeScale, so a tap during a pause does not set the fight going: 0 times any
                // rate is 0.
                mBattleManager.BattleTimeRate = mBattleManager.IsFastFight ? FastRate : 1;
                ShowChoices();
                break;
            default:
                if (GameSettings.Instance.GM_TOOL_ENBALE) OnDebugClick(name);
                break;
        }
    }

    void OnDebugClick(string name)
    {
        switch (name)
        {
            // Unlike fleeing, this passes true as the second argument, and it does nothing while
            // sailing.
            case "GmSkip" when !mBattleManager.mIsSail: mBattleManager.GameFinish(false, true); break;
            case "Dps": DialogManager.Instance.CreateDialog(Constant.NewListDialog, new() { ["IsDps"] = true }); break;
            case "GmPaint":
                mIsPaintBattleUiRoot = !mIsPaintBattleUiRoot;
                // Only the alpha changes, so the hidden interface stays active and keeps being
                // updated.
                mCanvasGroupBattleUiRoot.Alpha = mIsPaintBattleUiRoot ? 1 : 0;
                break;
            case "ShipFront0" or "ShipFront1" or "ShipFront2": TrySuit(ShipPartType.ShipHead); break;
            case "ShipMid0" or "ShipMid1" or "ShipMid2": TrySuit(ShipPartType.ShipBody); break;
            case "ShipBack0" or "ShipBack1" or "ShipBack2": TrySuit(ShipPartType.ShipTail); break;
            case "Reset": RunningManager.Instance.AddSailRoutEvent(3); break;
            case "Test": DataAnalyticsManager.OnRewardVideoShowEnd("123", AdCloseType.LOAD_FAILED, 0); break;
            case "Test2": AdManager.Instance.TestShow(); break;
        }

        // The last digit of the button picks the suit: 2 gives FirstSuit + 2, the others FirstSuit
        // + 1.
        void TrySuit(ShipPartType part) => RefreshShipAttachment((int)part, ShipLooks.FirstSuit + (name.EndsWith('2') ? 2 : 1));
    }

    [ButtonCall]
    public void StartGuideEvent(string guideID)
    {
        Log.Info("StartGuideEvent guideID === " + guideID);
        // Ids without a case are only logged, here and in EndGuideEvent.
        switch (guideID)
        {
            case "GuideWaitBattleMove":
                mGuideMoveLineObject?.SetActive(true);
                mBattleManager.mIsGuideBattleMove = true;
                break;
            case "NeedClickFloater":
                mBattleManager.mIsGuideNeedClickFloater = true;
                mBattleManager.mBattleShipObjectData?.HideFastBuildPaint();
                // Kept so that HasGuideFloater and IsFirstCatchComing can answer for it. The mark
                // below uses the same position; change both together, or it points beside the
                // floater.
                guideFloater = CreateGoldUnit(new(0, 3.5f, 0), 0, 0.6f, "10001", true);
                if (mFloaterClickPosObject != null) mFloaterClickPosObject.Position = new(0, 3.5f, 0);
                break;
            case "StartCabinGuide":
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CLOSE_NEWDISCOVER_DIALOG);
                break;
            case "FirstBattleGuide":
                mBattleExitObject.SetActive(false);
                break;
            case "NeedClickSuperSkill":
                mBattleManager.mIsGuideNeedClickSuperSkill = true;
                break;
            case "NeedClickFastBuild":
                mBattleManager.mIsGuideNeedClickFastBuild = true;
                break;
        }
    }

    [ButtonCall]
    public void EndGuideEvent(string guideID)
    {
        Log.Info("EndGuideEvent guideID === " + guideID);
        // Clears what StartGuideEvent set under the same id; the move line is hidden under an id
        // of its own, GuideFinishBattleMove.
        switch (guideID)
        {
            case "GuideFinishBattleMove": mGuideMoveLineObject?.SetActive(false); break;
            case "NeedClickFastBuild": mBattleManager.mIsGuideNeedClickFastBuild = false; break;
            case "NeedClickSuperSkill": mBattleManager.mIsGuideNeedClickSuperSkill = false; break;
        }
    }
}
