/*
 * Draws one present on a track and lets a tap claim it. PointTrack.Show calls Init, which gets the
 * row through the subclass's Bind, keeps the threshold and goods, then draws state and picture.
 * Whether it is ahead, ready or taken is worked out from the player's data at each use and not
 * stored here, so ShowState has to run again after a claim.
 */
namespace Dragonship.UI.Activities;

/// <summary>A present on a track of points: ahead, ready or taken. Each activity has its own points and records.</summary>
public abstract class PointRewardItem : Component
{
    const float ReadyScale = 1.2f;

    /// <summary>Degrees a second.</summary>
    float mRotateSpeed = 45;

    Image mQualityLightImg, mRewardIcon;
    SceneObject mCanGetObj, mCanGetLightObj, mGetSignObj;
    Text mProcessTxt;
    HeroUISkeletonCtr mHeroUISkeletonCtr;
    GoodsInfo? mCurGoodInfo;

    /// <summary>What the track holds here.</summary>
    protected sealed record Present(int RequirePoint, string Type, string ID, string Count);

    /// <summary>Stands on a plate that comes and goes with it.</summary>
    protected abstract Text AmountTxt { get; }
    protected abstract string PointID { get; }
    protected abstract bool mIsGetReward { get; }

    /// <summary>Takes up the row of this id; null where the table has none.</summary>
    protected abstract Present? Bind(string id);
    protected abstract void Receive(Action<int, List<GoodsInfo>> answer);

    /// <summary>After how many points it comes.</summary>
    public int RequirePoint { get; private set; }

    /// <summary>
    /// An id without a row is logged and ends here, before the threshold, state or picture change.
    /// PointTrack reads RequirePoint right after this call to place the item.
    /// </summary>
    public void Init(string id)
    {
        if (Bind(id) is not { } present)
        {
            Log.Error("不存在的" + id);
            return;
        }
        RequirePoint = present.RequirePoint;
        mProcessTxt.Value = $"{RequirePoint}";
        mCurGoodInfo = ShownGoods.Of((GoodsType)Utils.IntParseByString(present.Type), present.ID, Utils.LongParseByString(present.Count));
        // Comes before ShowGoods, which may give up on unknown goods; the signs for ready and
        // taken are then already set.
        ShowState();
        ShowGoods(mCurGoodInfo);
    }

    void ShowState()
    {
        // A player without an entry for these points counts as 0. With a threshold of 50, 49
        // points are not enough and 50 are, unless the present is taken.
        var isReady = !mIsGetReward && UserModel.Instance.mProps.GetValueOrDefault(PointID) >= RequirePoint;
        mGetSignObj.SetActive(mIsGetReward);
        mQualityLightImg.Object.SetActive(!mIsGetReward);
        mCanGetObj.SetActive(isReady);
        mCanGetLightObj.SetActive(isReady);
        SetCanGetAnim(isReady);
    }

    void SetCanGetAnim(bool isReady) => mRewardIcon.Object.LocalScale = new(isReady ? ReadyScale : 1);

    void ShowGoods(GoodsInfo goods)
    {
        // Stays null for other goods and for a hero missing from the table, so below it also tells
        // which of the two ways to draw applies.
        var hero = goods.type == GoodsType.Hero ? StaticDataInterface.Hero.GetDataByTypeID(goods.ID) : null;
        // Each arm needs both the kind and a row in that kind's table. A missing row falls through
        // to the last arm, which gives quality 0 unless a hero was found.
        var (picture, quality) = goods.type switch
        {
            GoodsType.Props when StaticDataInterface.Props.GetProps(goods.ID) is { } row => ($"{GoodsItem.FolderOf((PropType)row.Type)}/{row.BigIcon}", row.Quality),
            GoodsType.Treasure when StaticDataInterface.Treasure.GetTreasure(goods.ID) is { } row => ("Treasure/" + row.Icon, row.Quality),
            GoodsType.Salvage when StaticDataInterface.Drift.GetDrift(goods.ID) is { } row => ("Salvage/" + row.Icon, row.Quality),
            GoodsType.Collection when StaticDataInterface.Collectibles.GetCollectibles(goods.ID) is { } row => ("Collections/" + row.Icon, row.Quality),
            _ => ("", hero?.Quality ?? 0),
        };
        // Quality 0 stands for goods not found. Leaving here keeps the icon, amount and light as
        // they were.
        if (quality == 0)
        {
            Log.Error("不存在的" + goods.ID);
            return;
        }
        // Icon and amount plate show for things, the skeleton for heroes. Both sides are set each
        // time, since the same item can be bound to another present later.
        mRewardIcon.Object.SetActive(hero == null);
        AmountTxt.Object.Parent!.SetActive(hero == null);
        mHeroUISkeletonCtr.Object.SetActive(hero != null);
        if (hero != null) mHeroUISkeletonCtr.Init(hero.SpineIndex);
        else Icons.Show(picture, mRewardIcon);
        AmountTxt.Value = GameFunction.GetScienceNumberNormalFont(goods.count);
        Icons.Show($"QualityImages/img_tongyong_pinzhiguang{quality}", mQualityLightImg);
    }

    /// <summary>
    /// Scaled by the frame's time, so the pace does not depend on the frame rate: at 45 degrees a
    /// second a full turn takes 8 seconds.
    /// </summary>
    protected override void OnFrame(float time) => mCanGetLightObj.LocalRotation -= mRotateSpeed * time;

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Null until an Init has found its row.
        if (mCurGoodInfo == null) return;
        if (mIsGetReward) DialogManager.Instance.AddTipDialog("已经领取过奖励");
        else if (UserModel.Instance.mProps.GetValueOrDefault(PointID) < RequirePoint) GameFunction.OpenGoodsMsgDialog(mCurGoodInfo);
        else Receive((code, granted) =>
        {
            // Any other code leaves the present as it is, so it can be tapped again. On success
            // ShowState reads the player's record, which must hold the claim by then.
            if (code != ApiHelper.Done) return;
            GameFunction.OpenRewardDialog(granted);
            ShowState();
        });
    }
}
