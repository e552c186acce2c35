/*
 * Shows a list of collection rewards as one card at a time. OnStart takes the list and calls
 * ShowNext; each tap on OK raises mShowIndex and calls it again. When no further collection stands
 * at that index, the optional callback runs and the dialog closes.
 */
namespace Dragonship.UI.Rewards;

/// <summary>Introduces new animals, plants and curios one by one, with what each will yield.</summary>
public sealed class CollectionShowDialog : BaseDialog
{
    /// <summary>
    /// Seconds for one full turn of the circle.
    /// </summary>
    const float CircleTime = 2;

    Image mCollectionQualityBg, mCollectionIcon;
    Text mCollectionName, mCollectionLevel, mTime;

    /// <summary>The first two yields stand beside small pictures, the others in cells.</summary>
    Image[] mPropImgs;
    Text[] mPropTxts;
    GoodsItem[] mGoodsItems;
    SceneObject mCard, mHightLightObj;
    Image mCircleImage;

    /// <summary>Degrees a second that the light turns.</summary>
    float mRotateSpeed = 45;

    List<GoodsInfo> mRewardList = [];
    int mShowIndex;

    public override bool IsCelebration => true;

    protected override void OnStart()
    {
        mCircleImage.Object.TweenRotateBy(360, CircleTime).With(Ease.Linear).Loops(-1);
        if (GetParameter<List<GoodsInfo>>("collectionShowInfo") is not { } rewards) return;
        mRewardList = rewards;
        ShowNext();
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        // Scaled by the frame time, so the speed does not depend on the frame rate: at 45 degrees
        // a second a turn takes 8 seconds.
        mHightLightObj.LocalRotation -= mRotateSpeed * time;
    }

    void ShowNext()
    {
        // An index past the end gives null and so ends the show. An entry of another type ends it
        // too, and whatever follows is not shown, so callers should pass collections only.
        if (mRewardList.ElementAtOrDefault(mShowIndex) is not { type: GoodsType.Collection } reward)
        {
            GetParameter<Action>("callBack")?.Invoke();
            DialogManager.Instance.DestroyDialog(this);
            return;
        }
        mCard.LocalScale = new(0.6f);
        mCard.TweenScale(1, 0.3f).With(Ease.OutBack);
        AudioManager.Instance.PlaySound("Sound/CardReveal.mp3");
        if (StaticDataInterface.Collectibles.GetCollectibles(reward.ID) is not { } row) return;
        Icons.Show($"QualityImages/img_tongyong_daojudi{row.Quality}", mCollectionQualityBg);
        Icons.Show("Collections/" + row.Icon, mCollectionIcon);
        mCollectionName.Value = row.Name;
        mCollectionLevel.Value = $"{reward.count}";
        mTime.Value = Utils.GetTimeHMS(row.BasicProductionTime);
        // For a collection, count is its level: it is shown as such above and decides the yields
        // here.
        ShowYields(GameFunction.GetCollectionOutPutIncome(reward.ID, (int)reward.count));
    }

    void ShowYields(List<GoodsInfo> yields)
    {
        for (var i = 0; i < mPropImgs.Length; i++)
        {
            // Picture and text i belong together. Both are hidden when there are fewer yields or
            // the prop has no row.
            var row = i < yields.Count ? StaticDataInterface.Props.GetProps(yields[i].ID) : null;
            mPropImgs[i].Object.SetActive(row != null);
            mPropTxts[i].Object.SetActive(row != null);
            if (row == null) continue;
            Icons.Show("PropIcons/" + row.SmallIcon, mPropImgs[i]);
            mPropTxts[i].Value = GameFunction.GetScienceNumberNormalFont(yields[i].count);
        }
        for (var i = 0; i < mGoodsItems.Length; i++)
        {
            // The cells go on where the pictures stop: with two pictures, cell 0 shows yield 2.
            // Cells left over are hidden.
            var yield = yields.ElementAtOrDefault(i + mPropImgs.Length);
            mGoodsItems[i].Object.SetActive(yield != null);
            if (yield != null) mGoodsItems[i].Init(yield, true);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // A tap while the dialog is being destroyed would move past the end once more and run the
        // callback twice.
        if (name != "OK" || GetDestroy()) return;
        mShowIndex++;
        ShowNext();
    }
}
