namespace Dragonship.UI.Cabins;

/// <summary>One of the crew in a cabin: strolls, stops to work or to look around, strolls on.</summary>
public sealed class CabinHeroItem : Component
{
    public enum HeroState { None, Idle, Move }

    HeroUISkeletonCtr mHeroUiSkeltonG;
    float mIdleMaxTimer = 1.5f, mMaxMoveTimer = 3, mMoveSpeed = 20;

    SceneObject? mMinTran, mMaxTran;
    HeroState mHeroState;
    float mTimer;

    // 1 to the right, -1 to the left.
    int mDir = 1;

    public ShipBuildType BuildType { get; private set; }
    public long HeroUid { get; private set; } = -1;
    public bool IsUsing { get; private set; }

    public void Init(long heroUid, ShipBuildType cabin, SceneObject min, SceneObject max)
    {
        (HeroUid, BuildType, mMinTran, mMaxTran, IsUsing) = (heroUid, cabin, min, max, true);
        (mHeroState, mTimer) = (HeroState.None, 0);
        if (UserModel.Instance.mMyHeroInfos.TryGetValue(heroUid, out var hero) && StaticDataInterface.Hero.GetData(hero.heroID) is { } row) mHeroUiSkeltonG.Init(row.SpineIndex);
    }

    /// <summary>Gives the figure back, for somebody else.</summary>
    public void ResetData()
    {
        (HeroUid, BuildType, mMinTran, mMaxTran, IsUsing) = (-1, ShipBuildType.None, null, null, false);
        Object.SetActive(false);
    }

    public void UpdateAI(float time)
    {
        if (!IsUsing) return;
        mTimer -= time;
        if (mTimer <= 0) ChangeState();
        if (mHeroState == HeroState.Move) Step(time);
    }

    void ChangeState()
    {
        mHeroState = (HeroState)RandomHelper.RandomRange((int)HeroState.Idle, (int)HeroState.Move + 1);
        if (mHeroState == HeroState.Idle)
        {
            mTimer = mIdleMaxTimer;
            if (RandomHelper.RandomRange(0, 2) == 0) mHeroUiSkeltonG.SetIdleState();
            else mHeroUiSkeltonG.SetWorkState();
            return;
        }
        mTimer = mMaxMoveTimer;
        mHeroUiSkeltonG.SetMoveState();
        Turn(RandomHelper.RandomRange(0, 2) == 0 ? -1 : 1);
    }

    void Step(float time)
    {
        var place = Object.LocalPosition;
        place.X += mDir * mMoveSpeed * time;
        Object.LocalPosition = place;
        if (Object.Position.X <= mMinTran!.Position.X) Turn(1);
        else if (Object.Position.X >= mMaxTran!.Position.X) Turn(-1);
    }

    void Turn(int dir)
    {
        mDir = dir;
        mHeroUiSkeltonG.SetScale(-dir);
    }

    [ButtonCall]
    public void ButtonCLick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (IsUsing) new CabinBuildCommonMsg(BuildType, 1).Open();
    }
}
