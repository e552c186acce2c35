namespace Dragonship.MiniGames;

/// <summary>A cup and what lies under it.</summary>
public sealed class WanItem : BaseDialog
{
    /// <summary>The prize stands still behind the cup until the cup has risen.</summary>
    const float SuspenseTime = 1, HiddenSize = 0.45f;

    Button mGoodItemBtn, mWanBtn;
    SceneObject mAdObj, mOpenBeforeGoodItemTran, mOpenAfterGoodItemTran;
    GoodsReward mGoodsReward;
    Figure mSkeletonG;

    GoodsInfo? mGoodInfo;
    Action<int>? mCallBack;
    int mIndex;

    public void Init(GoodsInfo? goods, int index, Action<int> callBack)
    {
        (mGoodInfo, mIndex, mCallBack) = (goods, index, callBack);
        ShowAdObj(false);
        ShowGoodReward(true);
        if (goods == null) return;
        mGoodsReward.Init(goods, true);
        EnableBoth();
        SetSkeletonState("guan");
    }

    public void SetSkeletonState(string clip, Action? callBack = null)
    {
        mSkeletonG.Play(clip);
        if (callBack != null) mSkeletonG.OnceCompleted(callBack);
    }

    /// <summary>Lifts the cup and hands over what was under it; nothing under the empty one.</summary>
    public void OpenRewardSkeletonG(Action<GoodsInfo?> callBack)
    {
        ShowAdObj(false);
        StartSchedulerOnce(() => IsShowReward(true), SuspenseTime);
        SetSkeletonState(mGoodInfo != null ? "xuanzhong" : "meizhong", () => callBack(mGoodInfo));
    }

    public void ShowAdObj(bool isShown) => mAdObj.SetActive(isShown);
    public void ShowGoodReward(bool isShown) => mGoodsReward.Object.SetActive(isShown && mGoodInfo != null);

    /// <summary>Puts the prize in front of the cup, or small behind it.</summary>
    public void IsShowReward(bool isShown)
    {
        var prize = mGoodsReward.Object;
        prize.SetParent(isShown ? mOpenAfterGoodItemTran : mOpenBeforeGoodItemTran, keepWorldPlace: false);
        prize.KillTweens();
        prize.LocalScale = new(HiddenSize);
        if (isShown) prize.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    /// <summary>Either the cup can be tapped, or the prize.</summary>
    public void ShowWarClick(bool isCup)
    {
        mWanBtn.Object.SetActive(isCup);
        mGoodItemBtn.Enabled = !isCup;
    }

    public void ResetEmptyData()
    {
        IsShowReward(false);
        mGoodInfo = null;
        ShowGoodReward(false);
        SetSkeletonState("guan");
        ShowAdObj(false);
        EnableBoth();
    }

    void EnableBoth()
    {
        mWanBtn.Object.SetActive(true);
        mGoodItemBtn.Enabled = true;
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mCallBack?.Invoke(mIndex);
    }
}
