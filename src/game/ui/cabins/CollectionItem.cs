namespace Dragonship.UI.Cabins;

/// <summary>A collectible in the list of those that the player owns.</summary>
public sealed class CollectionItem : Component
{
    GoodsItem mGoodItem;
    Text mNameTxt, mTimeTxt;
    CollectionOutputs mOutputs;
    SceneObject mClickObj, mSellObj, mLightObj, mOnBuildSignObj, mCanChangeSignObj;

    long mCollectUID;
    int mDataIndex;
    Action<int>? mChooseCallBack;
    Action<long>? mSellCallBack;

    /// <summary>Shows an entry, to be chosen for a cabin or to be sold.</summary>
    public void Init(int dataIndex, long collectUID, bool isToChoose, Action<int> chooseCallBack, Action<long> sellCallBack)
    {
        (mDataIndex, mCollectUID, mChooseCallBack, mSellCallBack) = (dataIndex, collectUID, chooseCallBack, sellCallBack);
        mClickObj.SetActive(isToChoose);
        mSellObj.SetActive(!isToChoose);
        mOnBuildSignObj.SetActive(GameFunction.CollectionIsOnBuild().Contains(collectUID));
        if (!UserModel.Instance.mCollectInfos.TryGetValue(collectUID, out var info) || StaticDataInterface.Collectibles.GetCollectibles(info.collectID) is not { } row) return;
        mGoodItem.InitCollection(info.collectID, info.collectLv, true);
        mNameTxt.Value = row.Name;
        mTimeTxt.Value = Utils.GetTimeHMS(row.BasicProductionTime);
        mOutputs.RefresPropImgAndCount(GameFunction.GetCollectionOutPutIncome(info.collectID, info.collectLv), row.BasicProductionTime);
    }

    /// <summary>Marks the one that would give more than the one in the cabin.</summary>
    public void SetIsCanChange(bool isShow) => mCanChangeSignObj.SetActive(isShow);

    public void SetLightState(int dataIndex) => mLightObj.SetActive(dataIndex == mDataIndex);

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
