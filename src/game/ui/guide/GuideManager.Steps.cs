/*
 * Runs a single tutorial step from its start to its end. AddGuide claims mCurGuide and, after any
 * delay, ExecGuid shows the words and, by the step's type, the hole, the hand and whatever waits
 * for a tap or drag. A finished step goes through CurGuideFinished, which stores the progress; one
 * whose screen has gone goes through TakeDown, which stores nothing. Both use ClearScreen to undo
 * what was shown, and it still needs mCurGuide, so that is cleared afterwards.
 */
using System.Numerics;

namespace Dragonship.UI.Guide;

// Shows a step and ends it.
public sealed partial class GuideManager
{
    /// <summary>
    /// TipHeight is a share of this object's height; DrawTolerance is how far a drag may miss the
    /// wanted one.
    /// </summary>
    const float TipHeight = 0.3f, DrawTolerance = 200;

    GuidanceCut mCircleCtrl, mRectCtrl;
    TipCtrl mTipCtrl;
    GuideDialogue mDialogueGuideCtrl;
    GuideHand mGuideHand;

    /// <summary>Full-screen blockers: until a step shows, and for its first moments.</summary>
    SceneObject mOperationMask, mDelayOperationMask;

    /// <summary>What of the step that shows waits for a tap or drag.</summary>
    EventTriggerListener? listener;
    /// <summary>
    /// Listen sets either this or the listener; ClearScreen lets go of both.
    /// </summary>
    Button? button;
    /// <summary>
    /// Tells TakeDown whether mOnGuideStart was due, and so whether mOnGuideEnd is owed.
    /// </summary>
    bool isShown;

    /// <summary>Touches do not count yet.</summary>
    public bool mIsMaskTouch { get; private set; }

    /// <summary>Begins a step, unless one is under way.</summary>
    public void AddGuide(GuideItem step)
    {
        if (mCurGuide != null) return;
        // Claimed before the delay, so no other step can slip in while this one waits.
        mCurGuide = step;
        if (step.mDelayTime <= 0)
        {
            ExecGuid(step);
            return;
        }
        mOperationMask.SetActive(true);
        StartSchedulerOnce(() => ExecGuid(step), step.mDelayTime);
    }

    void ExecGuid(GuideItem step)
    {
        mOperationMask.SetActive(false);
        if (!IsThere(step))
        {
            TakeDown(); // it went while the step waited, and comes again
            return;
        }
        isShown = true;
        mGuideUnforceNode.StopGuide();
        step.mOnGuideStart?.Invoke(step.Object);
        // The calls just made may have ended this step; drawing it now would leave things on the
        // screen that nobody takes down.
        if (mCurGuide != step) return;
        mIsMaskTouch = step.mMaskTouchDelayTime > 0;
        mDelayOperationMask.SetActive(mIsMaskTouch);
        if (mIsMaskTouch) StartSchedulerOnce(AllowTouch, step.mMaskTouchDelayTime);

        var tip = step.Data!.Tip;
        // On a height of 1000 the words stand 300 above the middle, 300 below it or right on it.
        var place = new Vector2(0, Object.Rect!.Height * step.mGuideTipsPosition switch { GuidePosition.Top => TipHeight, GuidePosition.Bottom => -TipHeight, _ => 0 });
        // Words alone need no hole, hand or listener: DialogClickEvent ends them.
        if (step.mGuideType == GuideType.Dialogue)
        {
            mDialogueGuideCtrl.Init(tip, place, step.mIsMaskBlack);
            return;
        }
        mTipCtrl.Init(tip, place);
        if (GameSettings.Instance.GAME_GUIDE_SHOW_TEMPAREA && step is { mIsTempArea: true, mClickImage: { } area })
        {
            area.SetActive(true);
            area.GetComponent<Graphic>()!.Color = Color.Black;
        }
        if (step.mGuideType == GuideType.Click) ShowClick(step);
        else if (step.mGuideType == GuideType.Draw) ShowDraw(step);
    }

    void AllowTouch()
    {
        mIsMaskTouch = false;
        mDelayOperationMask.SetActive(false);
    }

    void ShowClick(GuideItem step)
    {
        // Without a hand the dark is what points out the target, so it is shown even if the step
        // does not ask for it.
        Cut(step, step.mIsMaskBlack || !step.mIsShowHand);
        mGuideHand.StartClickGuide(step);
        // Such a step ends by its command, so no tap is listened for.
        if (step.mFinishedCommand != GuideCommand.None) return;
        if (step.mClickGuideContineType == GuideContinueType.ClickAll)
        {
            // The full-screen blocker itself becomes the thing to tap, and it passes nothing on.
            mOperationMask.SetActive(true);
            Listen(mOperationMask, false);
        }
        else if (step.mClickImage is { } target) Listen(target, step.mEnablePass);
    }

    // A button tells of its tap before it acts, which may close its screen.
    void Listen(SceneObject target, bool passes)
    {
        // A button's own event is preferred; enablePass then plays no part.
        button = target.GetComponent<Button>();
        if (button != null)
        {
            button.Clicked += OnTapped;
            return;
        }
        // GetListener also switches the target on, which brings up a temporary area that was
        // hidden until now.
        listener = EventTriggerListener.GetListener(target);
        listener.enablePass = passes;
        listener.onClick += ClickEvent;
    }

    void ShowDraw(GuideItem step)
    {
        Cut(step, step.mIsMaskBlack);
        mGuideHand.StartDrawGuide(step);
        if (step.mFinishedCommand != GuideCommand.None || step.mClickImage is not { } target) return;
        listener = EventTriggerListener.GetListener(target);
        listener.onEndDrag += EndDragEvent;
    }

    void Cut(GuideItem step, bool isDark)
    {
        var isRound = step.mGuideShape == GuideShape.Circle;
        mCircleCtrl.Object.SetActive(isRound);
        mRectCtrl.Object.SetActive(!isRound);
        (isRound ? mCircleCtrl : mRectCtrl).Init(step, isDark);
    }

    // ---- what ends it

    void ClickEvent(SceneObject sender, PointerEvent e)
    {
        if (mIsMaskTouch) return;
        CurGuideFinished();
        AudioManager.Instance.PlayDefaultClickSound();
    }

    void OnTapped()
    {
        if (!mIsMaskTouch) CurGuideFinished();
    }

    void EndDragEvent(SceneObject sender, PointerEvent e)
    {
        if (mCurGuide is not { mGuideType: GuideType.Draw } step) return;
        // A step without both ends has nothing to compare with, so any drag ends it.
        if (step is { mIsNotCheckDrawLen: false, mDrawStart: { } start, mDrawEnd: { } end })
        {
            var wanted = end.Position - start.Position;
            // Compares the drag with the wanted one as arrows, wherever it began: for (300, 0) a
            // drag of (150, 50) misses by about 158 and counts, while one of (50, 0) misses by 250
            // and does not.
            var miss = Vector2.Distance(new(wanted.X, wanted.Y), e.Place - e.PressPlace);
            Log.Info($"{miss}");
            if (miss >= DrawTolerance) return;
        }
        CurGuideFinished();
    }

    /// <summary>The player has read what was said.</summary>
    [ButtonCall]
    public void DialogClickEvent()
    {
        // Taps count only for a dialogue that no command ends, once touches are allowed and while
        // the words are up.
        if (mCurGuide is not { mGuideType: GuideType.Dialogue, mFinishedCommand: GuideCommand.None } || mIsMaskTouch || !mDialogueGuideCtrl.mIsVailed) return;
        AudioManager.Instance.PlayDefaultClickSound();
        CurGuideFinished();
    }

    void CurGuideFinished()
    {
        if (mCurGuide is not { Data: { } row } step) return;
        ClearScreen();
        // The last step marks its group as finished and resets the progress to 0, 0. Any other
        // stores the next place: step 2 of group 5 leaves 5, 3.
        if (StaticDataInterface.Guide.IsFinishGuide(row.ID, row.Index)) EndGroup(row.ID);
        else ApiHelper.RefreshGuide(row.ID, row.Index + 1, null);
        if (row.SkipGuideGroupID > 0) ApiHelper.AddFinishedGuideGroupID(row.SkipGuideGroupID, null);
        step.mOnGuideEnd?.Invoke(step.Object);
        DataAnalyticsManager.OnGuideEvent(row.ID, row.Index, row.Remark);
        // Cleared last, so an AddGuide called from mOnGuideEnd is still turned away.
        mCurGuide = null;
    }

    static void EndGroup(int group)
    {
        ApiHelper.AddFinishedGuideGroupID(group, null);
        ApiHelper.RefreshGuide(0, 0, null);
    }

    /// <summary>Ends a step that does not count, because its screen is gone. One that is being destroyed has nobody left to hear of it.</summary>
    void TakeDown(bool isDestroyed = false)
    {
        // Both are copied because ClearScreen resets isShown and mCurGuide is null by the time
        // mOnGuideEnd runs.
        var (step, hasBegun) = (mCurGuide!, isShown);
        ClearScreen();
        mCurGuide = null;
        if (hasBegun && !isDestroyed) step.mOnGuideEnd?.Invoke(step.Object);
    }

    void ClearScreen()
    {
        RemoveAllScheduler(); // also a step that was about to show
        isShown = false;
        // The scheduled call was just removed, so the touch block has to be lifted here.
        AllowTouch();
        mOperationMask.SetActive(false);
        mCircleCtrl.Object.SetActive(false);
        mRectCtrl.Object.SetActive(false);
        mTipCtrl.Close();
        mDialogueGuideCtrl.Close();
        mGuideHand.EndGuide();
        // The button belongs to its screen and only loses the handler, while the listener is
        // destroyed with all its handlers.
        if (button != null) button.Clicked -= OnTapped;
        if (listener != null) World.Destroy(listener);
        (button, listener) = (null, null);
        if (mCurGuide is { mIsTempArea: true, mClickImage: { } area }) area.SetActive(false);
    }
}
