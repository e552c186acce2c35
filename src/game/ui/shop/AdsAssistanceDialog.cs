namespace Dragonship.UI.Shop;

/// <summary>What the films are good for that the player watches anywhere in the game: a ladder of presents.</summary>
public sealed class AdsAssistanceDialog : BaseDialog, IMessageHandler
{
    SceneObject mLaterObj;
    GoodsItem[] mGoodsItems;

    /// <summary>After how many films each of them comes.</summary>
    Text[] mTimesTxts;

    protected override void OnStart()
    {
        Refresh();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/AdsAssistanceDialog/DebugButtons.prefab", Object);
    }

    protected override void OnEnable() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_UP_GETPROPS_ABS, this);
    protected override void OnDisable() => MessageManager.Instance.RemoveListenerAll(this);
    public void MessageCallbackHandler(string route, object? msg) => Refresh();

    void Refresh()
    {
        var steps = StaticDataInterface.AdsAssistance.GetNextTimesShowReward(UserModel.Instance.mReceiveAdsAsstanceTimes, mGoodsItems.Length);
        mLaterObj.SetActive(steps.Count > 0);
        for (var i = 0; i < mGoodsItems.Length; i++)
        {
            var step = steps.ElementAtOrDefault(i);
            mGoodsItems[i].Object.Parent!.SetActive(step != null);
            if (step == null) continue;
            mGoodsItems[i].Init(GameFunction.GetGoodsInfo(step.RewardTypes, step.RewardIDs, step.RewardsCount)[0], true);
            mTimesTxts[i].Value = $"第{step.AdsID}次";
        }
    }

    [ButtonCall]
    public void Close()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }

    /// <summary>Helps those who test the game; without the debug tool it does nothing.</summary>
    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        ApiHelper.AddAdsAssistanceTimes();
        DialogManager.Instance.AddTipDialog("观看1次广告");
    }
}
