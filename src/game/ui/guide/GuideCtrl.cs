namespace Dragonship.UI.Guide;

/// <summary>Hands the steps that stand beside it to the tutorial for as long as their screen lives.</summary>
public sealed class GuideCtrl : CustomBehaviour
{
    const float ResumeDelay = 0.05f;

    public List<GuideItem> mGuideList = [];

    /// <summary>What must be on the screen for the steps to begin, if not the object itself.</summary>
    SceneObject? mScreen;

    /// <summary>The steps are about the open sea, and wait until the ship is at leisure.</summary>
    bool mIsAtSea;

    /// <summary>Whether the player sees what the steps speak of, and has time for it: nothing hides it and no dialog lies over it.</summary>
    public bool IsOpen => (mScreen ?? Object).ActiveInHierarchy && (!mIsAtSea || BattleManager.Instance.IsAtLeisure)
        && !(GetComponent<BaseDialog>() is { } own ? DialogManager.IsCovered(own) : DialogManager.Instance.IsDialogExist());

    protected override void OnCreate()
    {
        mGuideList = [.. Object.Components.OfType<GuideItem>()];
        GuideManager.AddGuideListenner(mGuideList);
    }

    protected override void OnDestroy() => GuideManager.RemoveGuideListenner(mGuideList);

    /// <summary>Begins the first step that may; one in the middle of a group only when asked for and next in turn.</summary>
    [ButtonCall]
    public void CheckAllGuide(bool notFirstBeginCheck)
    {
        if (Manager is not { } manager) return;
        foreach (var step in mGuideList)
            if ((notFirstBeginCheck || !step.IsResume) && manager.CheckGuide(step) && (!step.IsResume || GuideManager.IsNext(step))) manager.AddGuide(step);
    }

    public void CheckGuide(GuideItem step)
    {
        if (Manager is not { } manager || !manager.CheckGuide(step)) return;
        if (!step.IsResume) manager.AddGuide(step);
        else StartSchedulerOnce(() =>
        {
            if (manager.CheckGuide(step)) manager.AddGuide(step);
        }, ResumeDelay);
    }

    static GuideManager? Manager => GameSettings.Instance.GAME_GUIDE_OFF ? null : GuideManager.Instance;
}
