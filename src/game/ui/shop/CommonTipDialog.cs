namespace Dragonship.UI.Shop;

/// <summary>The sheet for an offer of goods, plain or for a film. It does nothing by itself: whoever opens it fills it and closes it.</summary>
public sealed class CommonTipDialog : BaseDialog
{
    public Image mTitleImg, mContentImg, mNormalBtnImg, mMultBtnImg;
    public Sprite[] mTitleSprites = [], mContentSprites = [], mBtnSprites = [];
    public Text mReplaceDesTxt, mFinishedCountTxt, mDoingDownTimeTxt, mRemainRewardCountTxt;
    public GoodsItem[] mGoodItems;

    public ShipBuildType mShipBuildType;
    public List<GoodsInfo> mGoodInfos = [];
    public string mAdDataConstant = "";
    public bool mIsCanGetReward;
}
