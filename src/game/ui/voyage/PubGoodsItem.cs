namespace Dragonship.UI.Voyage;

/// <summary>A sailor for hire.</summary>
public sealed class PubGoodsItem : Component
{
    static readonly Color canPay = Color.FromBytes(235, 235, 228), cannotPay = Color.FromBytes(244, 69, 87);

    GoodsItem mGoodsItem;
    Text mNameTxt, mDesTxt, mCostCount;
    Image mCostIcon;
    SceneObject mBuyObj, mNoBuyObj;
    ReadyLook mBuyLook;
    PubHeroInfo mHeroInfo;

    public void Init(PubHeroInfo hero)
    {
        mHeroInfo = hero;
        mGoodsItem.InitRole(hero.heroTypeID, true);
        if (StaticDataInterface.Hero.GetDataByTypeID(hero.heroTypeID) is { } row) (mNameTxt.Value, mDesTxt.Value) = (row.Name, row.Des);
        if (StaticDataInterface.Props.GetProps(hero.costPropsID) is { } cost)
            EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{cost.SmallIcon}.png", mCostIcon, isSetNativeSize: false);
        mCostCount.Value = GameFunction.GetScienceNumberNormalFont(hero.costPropsCount);
        var isEnough = ApiHelper.PropsIsEnough(hero.costPropsID, -hero.costPropsCount, false);
        mCostCount.Color = isEnough ? canPay : cannotPay;
        mBuyLook.Show(isEnough);
        ShowBought();
    }

    void ShowBought()
    {
        mBuyObj.SetActive(!mHeroInfo.isBuy);
        mNoBuyObj.SetActive(mHeroInfo.isBuy);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "buyed") DialogManager.Instance.AddTipDialog("已雇佣该英雄");
        else if (name == "buy") RunningManager.Instance.BuySailRoutePubHero(mHeroInfo.heroTypeID, (code, hired) =>
        {
            if (code != 0) return;
            ShowBought();
            GameFunction.OpenRewardDialog(hired);
        });
    }
}
