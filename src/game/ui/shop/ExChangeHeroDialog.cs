namespace Dragonship.UI.Shop;

/// <summary>Where badges bring the sailors that luck does not. Every day, and for a film, others come.</summary>
public sealed class ExChangeHeroDialog : BaseDialog
{
    const string Waiting = "今天码头上等着的，都认得这枚徽章。", Gone = "今天等着的都走了，换一批瞧瞧。", Nobody = "认得徽章的都满星了，码头上没人等了。";

    CountUp mPropTxt;
    Text mWordsTxt;
    ExChangeHeroItem[] mExChangeHeroItems;

    /// <summary>Stands where the sailors were.</summary>
    SceneObject mQuayObj;

    /// <summary>The button for new offers while anybody could come, and its used-up look, which stays away: films have no limit here.</summary>
    SceneObject mAdRefrshObj, mNoAdRefreshObj;

    protected override void OnStart()
    {
        mNoAdRefreshObj.SetActive(false);
        RefreshAllExChangeHeroItems();
    }

    protected override void LookAgain(bool isNewDay) => RefreshAllExChangeHeroItems();

    /// <summary>Shows the offers, the best quality first.</summary>
    public void RefreshAllExChangeHeroItems()
    {
        var offers = UserModel.Instance.mHeroBadgeShopInfos.Values.Where(IsUseful).OrderBy(offer => StaticDataInterface.Hero.GetData(offer.heroID)?.Quality).ToList();
        for (var i = 0; i < mExChangeHeroItems.Length; i++)
        {
            mExChangeHeroItems[i].Object.SetActive(i < offers.Count);
            if (i < offers.Count) mExChangeHeroItems[i].InitItem(offers[i], RefreshAllExChangeHeroItems);
        }
        var canOthersCome = GameFunction.GetHeroBadgeShopInfos().Exists(type => type != null);
        mAdRefrshObj.SetActive(canOthersCome);
        mQuayObj.SetActive(offers.Count == 0);
        mWordsTxt.Value = !canOthersCome ? Nobody : offers.Count == 0 ? Gone : Waiting;
        mPropTxt.Show(UserModel.Instance.mProps.GetValueOrDefault(Constant.HeroBadge_ID));
    }

    // Since the morning somebody may have got his last star.
    static bool IsUseful(HeroBadgeShopInfo offer) =>
        offer.isBuy || StaticDataInterface.Hero.GetData(offer.heroID) is { } row && !GameFunction.HeroIsMaxStar(row.HeroTypeID);

    [ButtonCall]
    public void AdRefreshBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.ShowRewardAd(DataConstant.AdPosition_RefreshHero_OnShop, () => ApiHelper.RefreshHeroBadgeShop(code =>
        {
            if (code == ApiHelper.Done && this.IsAlive()) RefreshAllExChangeHeroItems();
        }));
    }

    [ButtonCall]
    public void NoAdRefreshBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.AddTipDialog("今日刷新次数已用尽");
    }

    [ButtonCall]
    public void MsgBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.CreateDialog(Constant.ExChangeHeroMsgDialog);
    }

    [ButtonCall]
    public void CloseBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
