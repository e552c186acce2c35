namespace Dragonship.UI.Cabins;

/// <summary>A collectible in the list of those that the player owns.</summary>
public sealed class CollectionItem : Component
{
    GoodsItem mGoodItem;
    Text mNameTxt, mTimeTxt;
    Image[] mPropImgs, mMinPropImgs = [];
    Text[] mPropTxts, mMinPropTxts;
    SceneObject mClickObj, mSellObj, mLightObj, mOnBuildSignObj, mCanChangeSignObj;

    long mCollectUID;
    int mDataIndex;
    bool mIsCanClick;
    Action<int>? mChooseCallBack;
    Action<long>? mSellCallBack;

    /// <summary>Shows an entry, to be chosen for a cabin or to be sold.</summary>
    /// <param name="oldCollectUid">The one that is in the cabin now, or -1.</param>
    public void Init(int dataIndex, CollectType collectType, long oldCollectUid, long collecUID, Action<int> chooseCallBack, Action<long> sellCallBack, bool isClick)
    {
        (mDataIndex, mCollectUID, mChooseCallBack, mSellCallBack, mIsCanClick) = (dataIndex, collecUID, chooseCallBack, sellCallBack, isClick);
        mClickObj.SetActive(isClick);
        mSellObj.SetActive(!isClick);
        mOnBuildSignObj.SetActive(GameFunction.CollectionIsOnBuild().Contains(collecUID));
        SetIsCanChange(isClick && oldCollectUid != -1 && collecUID != oldCollectUid && collecUID == GameFunction.GetShowIsToChangeCollectionEfficiency(collectType));
        if (!UserModel.Instance.mCollectInfos.TryGetValue(collecUID, out var info) || StaticDataInterface.Collectibles.GetCollectibles(info.collectID) is not { } row) return;
        mGoodItem.InitCollection(info.collectID, info.collectLv, true);
        mNameTxt.Value = row.Name;
        mTimeTxt.Value = Utils.GetTimeHMS(row.BasicProductionTime);
        new CollectionOutputs(mPropImgs, mPropTxts, mMinPropImgs, mMinPropTxts)
            .RefresPropImgAndCount(GameFunction.GetCollectionOutPutIncome(info.collectID, info.collectLv), row.BasicProductionTime);
    }

    /// <summary>Marks the one that would give more than the one in the cabin.</summary>
    public void SetIsCanChange(bool isShow) => mCanChangeSignObj.SetActive(isShow);

    public void SetLightState(int dataIndex) => SetLightState(dataIndex == mDataIndex);
    public void SetLightState(bool isLight) => mLightObj.SetActive(isLight && mIsCanClick);

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mChooseCallBack?.Invoke(mDataIndex);
    }

    [ButtonCall]
    public void SellBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mSellCallBack?.Invoke(mCollectUID);
    }
}
