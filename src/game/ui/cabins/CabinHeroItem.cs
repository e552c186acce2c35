/*
 * Moves one borrowed figure between two limits in a cabin. Init claims it, and UpdateAI, called
 * from outside with the time passed, then runs a small state machine: a timer runs out, a flag is
 * set, and the next call draws a new state. ResetData frees the figure, after which UpdateAI does
 * nothing until the next Init.
 */
namespace Dragonship.UI.Cabins;

/// <summary>One of the crew in a cabin: strolls, stops to work or to look around, strolls on.</summary>
public sealed class CabinHeroItem : Component
{
    public enum HeroState { None, Idle, Move }

    HeroUISkeletonCtr mHeroUiSkeltonG;
    float mIdleMaxTimer = 1.5f, mMaxMoveTimer = 3, mMoveSpeed = 20;

    SceneObject? mMinTran, mMaxTran;
    HeroState mHeroState;
    float mIdleTimer, mMoveTimer;
    bool mIsNeedChangeState, mIsUse;
    long mHeroUid = -1;
    ShipBuildType mShipBuildType;

    // 1 to the right, -1 to the left.
    int mDir = 1;

    public ShipBuildType BuildType => mShipBuildType;
    public long HeroUid => mHeroUid;
    public bool IsUsing => mIsUse;

    /// <summary>
    /// Setting the flag here makes the first UpdateAI draw a state at once, whatever the timers
    /// still hold from earlier use. If the hero or its row is not found, the skeleton is not
    /// initialised again.
    /// </summary>
    public void Init(long heroUid, ShipBuildType cabin, SceneObject minTran, SceneObject maxTran)
    {
        (mHeroUid, mShipBuildType, mMinTran, mMaxTran, mIsUse) = (heroUid, cabin, minTran, maxTran, true);
        (mHeroState, mIsNeedChangeState) = (HeroState.None, true);
        if (UserModel.Instance.mMyHeroInfos.TryGetValue(heroUid, out var hero) && StaticDataInterface.Hero.GetData(hero.heroID) is { } row) mHeroUiSkeltonG.Init(row.SpineIndex);
    }

    /// <summary>Gives the figure back, for somebody else.</summary>
    public void ResetData()
    {
        (mHeroUid, mShipBuildType, mMinTran, mMaxTran, mIsUse) = (-1, ShipBuildType.None, null, null, false);
        Object.SetActive(false);
    }

    public void UpdateAI(float time)
    {
        if (!mIsUse) return;
        if (mIsNeedChangeState) ChangeState();
        if (mHeroState == HeroState.Move)
        {
            Step(time);
            mMoveTimer -= time;
        }
        else mIdleTimer -= time;
        // Only the timer of the current state counts. An idle spell of 1.5 with steps of 0.5 ends
        // after three calls, and the fourth changes the state.
        mIsNeedChangeState = (mHeroState == HeroState.Move ? mMoveTimer : mIdleTimer) <= 0;
    }

    void ChangeState()
    {
        // The range begins at Idle, so None is not drawn again; the same state may come twice in a
        // row.
        mHeroState = (HeroState)RandomHelper.RandomRange((int)HeroState.Idle, (int)HeroState.Move + 1);
        if (mHeroState == HeroState.Idle)
        {
            mIdleTimer = mIdleMaxTimer;
            if (RandomHelper.RandomRange(0, 2) == 0) mHeroUiSkeltonG.SetIdleState();
            else mHeroUiSkeltonG.SetWorkState();
            return;
        }
        mMoveTimer = mMaxMoveTimer;
        mHeroUiSkeltonG.SetMoveState();
        Turn(RandomHelper.RandomRange(0, 2) == 0 ? -1 : 1);
    }

    void Step(float time)
    {
        var place = Object.LocalPosition;
        place.X += mDir * mMoveSpeed * time;
        Object.LocalPosition = place;
        // The step is made in local coordinates, but the limits are compared in world ones, as
        // they may have other parents. Each limit sets a fixed direction instead of reversing the
        // present one, so a figure that is still beyond it on the next step keeps walking back.
        if (Object.Position.X <= mMinTran!.Position.X) Turn(1);
        else if (Object.Position.X >= mMaxTran!.Position.X) Turn(-1);
    }

    void Turn(int dir)
    {
        mDir = dir;
        // The scale takes the opposite sign of the walk: -1 to the right, 1 to the left.
        mHeroUiSkeltonG.SetScale(-dir);
    }

    [ButtonCall]
    public void ButtonCLick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (IsUsing) new CabinBuildCommonMsg(BuildType, 1).Open();
    }
}
