namespace Dragonship.UI.Shop;

/// <summary>Shards on offer, and how far the treasure is that they belong to.</summary>
public sealed class TreasureChooseItem : Component
{
    Text mTreasureNameTxt, mRewardSuiPianTxt, mLvTxt, mCurSuiPianTxt, mDesTxt;
    Image mTreasureImg, mQualityImg, mSuiPianImageFill;
    SceneObject mMaxLvSignObj, mLightObj;
    Action<GoodsInfo> mClickCallBack;

    public GoodsInfo? Offer { get; private set; }

    public void Init(GoodsInfo offer, Action<GoodsInfo> clickCallBack)
    {
        (Offer, mClickCallBack) = (offer, clickCallBack);
        SetLightState(false);
        mRewardSuiPianTxt.Value = $"{offer.count}";
        if (StaticDataInterface.Treasure.GetTreasure(offer.ID) is not { } row) return;
        mTreasureNameTxt.Value = row.Name;
        EngineHelper.UpdateSprite($"Common/ImageRes/Treasure/{row.Icon}.png", mTreasureImg, isSetNativeSize: false);
        EngineHelper.UpdateSprite($"Common/ImageRes/QualityImages/img_tongyong_daojudi{row.Quality}.png", mQualityImg, isSetNativeSize: false);

        var (levels, level, owned) = (StaticDataInterface.TreasureUpLevel, TreasureDialog.LevelOf(offer.ID), UserModel.Instance.mProps.GetValueOrDefault(offer.ID));
        var isHighest = levels.IsMaxLevel(level);
        var needed = levels.GetData(level)?.Exp ?? 1;
        mLvTxt.Value = $"Lv.{Math.Max(level, 1)}";
        mDesTxt.Value = StaticDataInterface.Treasure.GetTreasureDes(offer.ID, level);
        mMaxLvSignObj.SetActive(isHighest);
        mSuiPianImageFill.FillAmount = isHighest ? 1 : owned / (float)needed;
        mCurSuiPianTxt.Value = isHighest ? "已满级" : $"{owned}/{needed}";
    }

    public void SetLightState(bool isChosen) => mLightObj.SetActive(isChosen);

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (Offer != null) mClickCallBack(Offer);
    }
}
