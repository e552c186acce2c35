namespace Dragonship.UI.Shop;

/// <summary>Where badges bring the sailors that luck does not. Every day, and for a film, others come.</summary>
public sealed class ExChangeHeroDialog : BaseDialog
{
    CountUp mPropTxt;
    ExChangeHeroItem[] mExChangeHeroItems;

    protected override void OnStart() => RefreshAllExChangeHeroItems();

    /// <summary>Shows the offers, the best quality first.</summary>
    public void RefreshAllExChangeHeroItems()
    {
        var offers = UserModel.Instance.mHeroBadgeShopInfos.Values.OrderBy(offer => StaticDataInterface.Hero.GetData(offer.heroID)?.Quality).ToList();
        for (var i = 0; i < mExChangeHeroItems.Length; i++)
        {
            mExChangeHeroItems[i].Object.SetActive(i < offers.Count);
            if (i < offers.Count) mExChangeHeroItems[i].InitItem(offers[i], RefreshAllExChangeHeroItems);
        }
        mPropTxt.Show(UserModel.Instance.mProps.GetValueOrDefault(Constant.HeroBadge_ID));
    }

    [ButtonCall]
    public void AdRefreshBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.ShowRewardAd(DataConstant.AdPosition_RefreshHero_OnShop, () => ApiHelper.RefreshHeroBadgeShop(code =>
        {
            if (code == 0 && this.IsAlive()) RefreshAllExChangeHeroItems();
        }));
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
