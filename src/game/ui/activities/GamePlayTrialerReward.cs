/*
 * Shows one gift in one of three states and passes clicks to its owner. Init only stores the gift
 * and the callback; one of the three state setters must follow, and each draws through SetState.
 */
namespace Dragonship.UI.Activities;

/// <summary>A gift that waits, shines or is taken. While it waits, a tap tells what it is.</summary>
public sealed class GamePlayTrialerReward : Component
{
    SceneObject mLigthObj, mCanGetObj, mRewardClickObj, mHaveGetRewardObj;
    GoodsItem mGoodItem;

    /// <summary>Degrees a second.</summary>
    float mRotateSpeed = 20;

    GoodsInfo goods;
    Action mClickCallBack;

    public void Init(GoodsInfo goods, Action clicked) => (this.goods, mClickCallBack) = (goods, clicked);

    public void SetNoGetState() => SetState(TaskStatus.Pending);
    public void SetCanGetState() => SetState(TaskStatus.Completed);
    public void SetHaveGetState() => SetState(TaskStatus.Received);

    void SetState(TaskStatus status)
    {
        // The owner sets the state of its unused slots too, which never got a gift; they are
        // skipped here.
        if (goods == null) return;
        mGoodItem.Init(goods, status == TaskStatus.Pending);
        mHaveGetRewardObj.SetActive(status == TaskStatus.Received);
        foreach (var mark in new[] { mLigthObj, mCanGetObj, mRewardClickObj }) mark.SetActive(status == TaskStatus.Completed);
    }

    /// <summary>
    /// Scaled by the frame's time, so the turn is even at any frame rate: 20 degrees a second make
    /// a full turn in 18.
    /// </summary>
    protected override void OnFrame(float time) => mLigthObj.LocalRotation += mRotateSpeed * time;

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mClickCallBack();
    }
}
