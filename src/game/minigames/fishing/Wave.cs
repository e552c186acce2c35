namespace Dragonship.MiniGames;

/// <summary>A ripple with a fish below it. It fades at the end of the turn in which its time runs out.</summary>
public sealed class Wave : Component
{
    // One turn of the ripple, at its usual speed.
    const float TurnTime = 1.667f;
    const int Track = 1;

    Figure mSkeletonGraphic;

    /// <summary>Marks a kind of fish that the player has not seen.</summary>
    SceneObject? mNewFindObj;
    [SetByCode] FishDialog mFishDialog;
    string mFishId = "";
    float mActiveTimer;
    bool mIsVaild = true;

    public string FishId => mFishId;

    /// <summary>The place on the water that it takes up; null when it has none.</summary>
    public SceneObject? Spot { get; set; }

    public void Init(string fishId, FishDialog dialog)
    {
        (mFishId, mFishDialog) = (fishId, dialog);
        var pace = TurnTime / DrawLife();
        mActiveTimer = pace;
        SpineSpeed(pace);
        mSkeletonGraphic.Completed += _ => EndTurn();
        PlayAnim();
    }

    /// <summary>Lets a hidden ripple come up once more.</summary>
    public void ResetActive()
    {
        Object.SetActive(true);
        Object.SetAsLastSibling();
        mNewFindObj?.SetActive(false);
        (mActiveTimer, mIsVaild) = (DrawLife(), true);
        PlayAnim();
    }

    float DrawLife() =>
        Utils.ParseFloatStrings(StaticDataInterface.Fishing.GetFishReward(FishId)?.WaterTime) is [var least, var most] ? RandomHelper.RandomRange(least, most) : TurnTime;

    public void PlayAnim() => mSkeletonGraphic.Play("animation", loop: true, Track);
    public void SpineSpeed(float speed) => mSkeletonGraphic.Speed = speed;

    [ButtonCall]
    public void ButtonClick()
    {
        if (!mFishDialog.IsStartFishing) return;
        if (mFishDialog.IsFishing)
        {
            DialogManager.Instance.AddTipDialog("正在钓鱼中....");
            return;
        }
        mIsVaild = false;
        SpineSpeed(0);
        mFishDialog.FishAnim(this);
    }

    protected override void OnFrame(float time)
    {
        if (mFishDialog.GuideIndex > 0) return;
        mActiveTimer -= time;
        if (mActiveTimer <= 0) mIsVaild = false;
    }

    void EndTurn()
    {
        if (mIsVaild || mFishDialog.IsCastAt(this)) return;
        mFishDialog.RemoveWave(this);
    }
}
