/*
 * Shows one sailor with his price and sends the hiring when he is tapped. Words come from the hero
 * table, while price and bought state come from the stop's own record.
 */
namespace Dragonship.UI.Voyage;

/// <summary>A sailor for hire.</summary>
public sealed class PubGoodsItem : OfferItem
{
    Text mHireTxt;
    PubHeroInfo mHeroInfo;

    public void Init(PubHeroInfo hero)
    {
        // Held so that the answer to the purchase can read isBuy from the same record.
        mHeroInfo = hero;
        mGoodsItem.InitRole(hero.heroTypeID, true);
        if (StaticDataInterface.Hero.GetDataByTypeID(hero.heroTypeID) is { } row) ShowWords(row.Name, row.Des);
        // Ownership is tested first, so the star limit matters only for a sailor already on board:
        // at the limit he brings a badge, below it a card.
        mHireTxt.Value = !GameFunction.IsAlreadyHasHero(hero.heroTypeID) ? "雇佣"
            : GameFunction.HeroIsMaxStar(hero.heroTypeID) ? "换徽章" : "收名帖"; // who is on board already leaves a card, or what it is worth
        ShowPrice(hero.costPropsID, hero.costPropsCount);
        ShowBought(hero.isBuy);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "buyed") DialogManager.Instance.AddTipDialog("已雇佣该英雄");
        else if (name == "buy") RunningManager.Instance.BuySailRoutePubHero(mHeroInfo.heroTypeID, (code, hired) =>
        {
            if (code != ApiHelper.Done) return;
            ShowBought(mHeroInfo.isBuy);
            GameFunction.OpenRewardDialog(hired);
        });
    }
}
