/*
 * Shows a list of goods in one of two forms, chosen by the parameter OneGoodsOrThreeGoods. The
 * single form first plays a bubble, whose burst calls ShowObj to reveal the card; the summary
 * builds its cells at once. Both go through CommonInit, which makes a cell for each of the goods
 * and records it in mRewardObjs. The summary can also exchange its goods for those of a rewarded
 * ad.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>What came out of the water: one catch after each cast, or all of them at the end of the trip.</summary>
public sealed class GetFishOneDialog : BaseDialog
{
    // On its card a catch is larger than on the board.
    const float CardScale = 1.5f;

    SceneObject mGoodItemObj, mCloseBtnObj, mSingleBtnObj, mMuitBtnObj, mExitBtnObj, mContentObj, mLightAnimObj;

    /// <summary>What stands around the goods in each of the two forms.</summary>
    SceneObject mCardObj, mSummaryObj;
    Text mNameTxt;

    readonly List<SceneObject> mRewardObjs = [];
    List<GoodsInfo> data = [];
    /// <summary>
    /// Only the form that was opened sets its action; the other stays null, hence the null checks
    /// at the buttons.
    /// </summary>
    Action? mRewardMoveAct, mFishOver;

    protected override void OnStart()
    {
        data = GetParameter<List<GoodsInfo>>("Goods") ?? [];
        var isOne = GetParameter<bool>("OneGoodsOrThreeGoods");
        mCardObj.SetActive(isOne);
        mSummaryObj.SetActive(!isOne);
        if (isOne) InitOneGoods();
        else InitThreeGoods();
    }

    void InitOneGoods()
    {
        mRewardMoveAct = GetParameter<Action>("goodsMove");
        mContentObj.SetActive(false);
        mCardObj.SetActive(false);
        mLightAnimObj.LocalPosition = GetParameter<Vector3>("effectPos");
        // The callback is handed over before the bubble is switched on, because OnEnable starts
        // the routine that will call it.
        mLightAnimObj.GetComponent<OpenEggWidget>()!.Init(ShowObj);
        mLightAnimObj.SetActive(true);
    }

    void ShowObj()
    {
        AudioManager.Instance.PlaySound("Sound/CardReveal.mp3");
        SetObjInteractActive(isShowCloseObj: true);
        mCardObj.SetActive(true);
        mContentObj.SetActive(true);
        // An empty list, or an id that the table does not know, gives an empty name.
        mNameTxt.Value = data is [var goods, ..] ? StaticDataInterface.Props.GetProps(goods.ID)?.Name ?? "" : "";
        mContentObj.LocalScale = new(CardScale);
        mCardObj.LocalScale = new(0.2f);
        mCardObj.TweenScale(1, 0.35f).With(Ease.OutBack);
        CommonInit(data);
    }

    void InitThreeGoods()
    {
        mFishOver = GetParameter<Action>("FishOver");
        AudioManager.Instance.PlaySound("Sound/Victory.mp3");
        mContentObj.SetActive(true);
        SetObjInteractActive(isShowCloseObj: false);
        CommonInit(data);
    }

    void SetObjInteractActive(bool isShowCloseObj)
    {
        mCloseBtnObj.SetActive(isShowCloseObj);
        mSingleBtnObj.SetActive(!isShowCloseObj);
        mMuitBtnObj.SetActive(!isShowCloseObj);
    }

    void CommonInit(List<GoodsInfo> goods)
    {
        foreach (var good in goods)
        {
            var cell = mGoodItemObj.Instantiate(mContentObj);
            cell.SetActive(true);
            cell.GetComponent<GoodsItem>()!.Init(good, true);
            cell.LocalScale = default;
            // Each cell starts 0.06 seconds after the one before it: the third finds two in the
            // list and waits 0.12. RefreshData empties the list, so its cells count from zero
            // again.
            cell.TweenScale(1, 0.25f).With(Ease.OutBack).Delay(0.06f * mRewardObjs.Count);
            mRewardObjs.Add(cell);
        }
    }

    void RefreshData(List<GoodsInfo> goods)
    {
        foreach (var cell in mRewardObjs) cell.Destroy();
        mRewardObjs.Clear();
        CommonInit(data = goods);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        if (GetDestroy()) return;
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "CloseBtn":
                DialogManager.Instance.DestroyDialog(this);
                mRewardMoveAct?.Invoke();
                break;
            case "SingleBtn" or "ExitBtn":
                DialogManager.Instance.DestroyAllDialog();
                // FishDialog passes ClearCurUI here, which makes the jetty ready for the next
                // trip.
                mFishOver?.Invoke();
                break;
            case "MuitBtn": GameFunction.ShowRewardAd(DataConstant.MuiltGet_FishReward_Ads, TakeTwice); break;
        }
    }

    void TakeTwice()
    {
        // The ad may answer after the dialog has gone. A second answer finds the button hidden and
        // stops too, so the reward is asked for once.
        if (!this.IsAlive() || !mMuitBtnObj.ActiveSelf) return;
        mSingleBtnObj.SetActive(false);
        mMuitBtnObj.SetActive(false);
        mExitBtnObj.SetActive(true);
        ApiHelper.ReceiveFishReward(2, data, (code, goods) =>
        {
            // On any other code the old cells stay, and the exit button shown above still lets the
            // player leave.
            if (code == ApiHelper.Done) RefreshData(goods);
        });
    }
}
