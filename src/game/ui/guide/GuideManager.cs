using System.Numerics;

namespace Dragonship.UI.Guide;

/// <summary>Leads a new player, one step at a time: looks for the step whose turn it is, shows it and remembers how far the player came.</summary>
public sealed partial class GuideManager : CustomBehaviour
{
    const float Patience = 5;

    readonly List<GuideItem> mListennerGuides = [];
    readonly List<GuideItem> passing = [];
    readonly List<GuideCommand> mGuideTriggerCommands = [];

    GuideUnforceNode mGuideUnforceNode;

    /// <summary>Seconds since the next step of the group under way should have come.</summary>
    float waited;

    static GuideManager() => World.OnReset(() => Instance = null);

    public static GuideManager? Instance { get; private set; }

    /// <summary>The step that shows, or is about to.</summary>
    public GuideItem? mCurGuide { get; private set; }

    /// <summary>Whether the tutorial holds the player: a step shows, or the next of its group is to come.</summary>
    public bool IsGuiding() => mCurGuide != null || mOperationMask.ActiveSelf || Player.mGuideGroupID != 0 || Player.mGuideIndexID != 0;

    public GuideItem? GetCurGuideItem() => mCurGuide;

    static UserModel Player => UserModel.Instance;
    static int LevelAtHand => BattleManager.Instance is { mIsSail: false, mCurBattleChapterData: { } fight } ? fight.levelID : Player.mUnlcokLevelID;

    protected override void OnCreate()
    {
        Instance = this;
        Outside.TriggerCommand = TriggerCommand;
        Outside.FinishedCommand = FinishedCommand;
        Outside.IsGuiding = IsGuiding;
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        Instance = null;
        Outside.TriggerCommand = null;
        Outside.FinishedCommand = null;
        Outside.IsGuiding = null;
    }

    /// <summary>Shows a hint that may be ignored.</summary>
    public void AddUnforceGuide(UnforceGuideItem item) => mGuideUnforceNode.Init(item);

    /// <summary>The tutorial forbids no hint; each knows by itself when it is wanted.</summary>
    public static bool CheckUnforceGuide(UnforceGuideItem item) => true;

    /// <summary>Lets the hand tap at a place of the sea, outside any step.</summary>
    public void StartClickHandByPos(Vector3 worldPosition)
    {
        if (Camera.Main is { } camera) mGuideHand.StartClickGuideByPos(new(camera.WorldToScreen(worldPosition), 0));
    }

    public void EndClickHand() => mGuideHand.EndGuide();

    // ---- the steps of all screens

    public static void AddGuideListenner(List<GuideItem> steps)
    {
        if (Instance is not { } manager || GameSettings.Instance.GAME_GUIDE_OFF) return;
        foreach (var step in steps)
        {
            if (step.Data is not { } row || IsFinished(step, row.ID)) continue;
            if (manager.mListennerGuides.Contains(step)) Log.Error("GuideManager: 重复添加引导");
            else manager.mListennerGuides.Add(step);
        }
        Log.Info("添加引导监听，总监听数: " + manager.mListennerGuides.Count);
    }

    public static void RemoveGuideListenner(List<GuideItem> steps)
    {
        if (Instance is not { } manager || GameSettings.Instance.GAME_GUIDE_OFF) return;
        foreach (var step in steps) manager.mListennerGuides.Remove(step);
        Log.Info("移除引导监听，总监听数: " + manager.mListennerGuides.Count);
        // The screen closes under the step: without this the dark would stay for good.
        if (manager.mCurGuide != null && steps.Contains(manager.mCurGuide)) manager.TakeDown(isDestroyed: true);
    }

    // ---- what the game reports

    /// <summary>Counts until the end of the next frame.</summary>
    public void TriggerCommand(GuideCommand com)
    {
        if (mCurGuide == null && !mGuideTriggerCommands.Contains(com)) mGuideTriggerCommands.Add(com);
    }

    public void FinishedCommand(GuideCommand com)
    {
        if (mCurGuide != null && com == mCurGuide.mFinishedCommand) CurGuideFinished();
    }

    // ---- whose turn it is

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        // Something came between, such as a reward: the step waits until it is gone, or nobody could touch anything.
        if (mCurGuide != null && !IsReachable(mCurGuide)) TakeDown();
        if (mCurGuide == null && mListennerGuides.Count > 0) Select();
        mGuideTriggerCommands.Clear();

        // The player went elsewhere: better a step unsaid than a tutorial that holds back everything else.
        waited = mCurGuide == null && Player.mGuideGroupID != 0 ? waited + time : 0;
        if (waited > Patience) EndGroup(Player.mGuideGroupID);
    }

    void Select()
    {
        passing.Clear();
        passing.AddRange(mListennerGuides);
        foreach (var step in passing)
        {
            if (!CheckGuide(step) || step.IsResume && !IsNext(step)) continue;
            AddGuide(step);
            return;
        }
        // After a restart nothing is next, so a group may go on in its middle.
        if (Player.mGuideGroupID != 0 || Player.mGuideIndexID != 0) return;
        foreach (var step in passing)
        {
            if (!step.IsResume || !CheckGuide(step)) continue;
            AddGuide(step);
            return;
        }
    }

    /// <summary>Whether the player has come exactly to this step.</summary>
    public static bool IsNext(GuideItem step) => step.Data is { } row && step.mGuideGroupID == Player.mGuideGroupID && row.Index == Player.mGuideIndexID;

    // A thing may be built before its lesson comes, and a gun may come to nothing after it, when its price is gone: only the thing itself tells.
    static bool IsFinished(GuideItem step, int group) => step.mMadeBuilding == ShipBuildType.None
        ? Player.mFinishedGuideGroupList.Contains(group) && group != Player.mGuideGroupID
        : IsBuilt(step.mMadeBuilding) || BattleManager.Instance.IsBuilding(step.mMadeBuilding);

    /// <summary>Whether a step may begin now.</summary>
    public bool CheckGuide(GuideItem step)
    {
        if (mCurGuide != null) return false;
        if (step.Data is not { } row)
        {
            Log.Error($"引导数据不存在:组={step.mGuideGroupID},索引={step.mGuideInx}");
            return false;
        }
        var isUnderWay = Player.mGuideGroupID != 0 || Player.mGuideIndexID != 0;
        return (isUnderWay ? IsNext(step) : row.Index == 1 || row.IsBegin)
            && (step.mTriggerCommand == GuideCommand.None || mGuideTriggerCommands.Contains(step.mTriggerCommand))
            && !IsFinished(step, row.ID)
            && row.RequireStage < Player.mUnlcokLevelID
            && (step.mLevel == 0 || step.mLevel == LevelAtHand)
            && (row.RequireGuideGroupID <= 0 || Player.mFinishedGuideGroupList.Contains(row.RequireGuideGroupID))
            && (string.IsNullOrEmpty(row.OpenMod) || GameFunction.IsUnlockFunction(row.OpenMod, false))
            && IsThere(step);
    }

    /// <summary>Whether a step can be done now: its screen is open, and what it points at or makes use of is there.</summary>
    static bool IsThere(GuideItem step) =>
        step.GetComponent<GuideCtrl>()?.IsOpen != false
        && (step.mIsTempArea ? step.mSceneFixSpriteRenderer?.Object : step.mClickImage)?.ActiveInHierarchy != false
        && (step.mNeededBuilding == ShipBuildType.None || IsBuilt(step.mNeededBuilding));

    /// <summary>Whether the player can do what a step asks for: a dialog may have come over it, or its screen may have gone.</summary>
    static bool IsReachable(GuideItem step) => (step.mIsTempArea || step.mClickImage?.ActiveInHierarchy != false) && step.GetComponent<GuideCtrl>()?.IsOpen != false;

    static bool IsBuilt(ShipBuildType type) => type is >= ShipBuildType.Turret1 and <= ShipBuildType.Turret8
        ? Player.mGunSlotInfos.GetValueOrDefault(type - ShipBuildType.Turret1 + 1)?.gunLevel > 0
        : Player.mShipBuildInfos.GetValueOrDefault(type)?.buildLevel > 0;
}
