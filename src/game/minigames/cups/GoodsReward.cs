namespace Dragonship.MiniGames;

/// <summary>A prize on its card. A tap tells more about it.</summary>
public sealed class GoodsReward : Component
{
    const string Pictures = "Common/ImageRes/";
    const float TurnTime = 30;

    /// <summary>The card in the colour of the quality, and the light that turns behind a crew member.</summary>
    Image mCardImg, mLightImg;
    Image mIconImg, mPropGunSpecailImg;
    SceneObject mSuiPianSignObj;
    HeroUISkeletonCtr mHeroUiSkeletonCtr;
    Text mCountTxt;

    bool mIsCanClick = true;
    GoodsInfo? mCurGoodInfo;
    Tween? mSequeue;

    public void Init(GoodsInfo goods, bool isCanClick)
    {
        mIsCanClick = isCanClick;
        mCurGoodInfo = new(goods.type, goods.ID, 0);
        foreach (var part in new Component[] { mLightImg, mIconImg, mPropGunSpecailImg, mHeroUiSkeletonCtr, mCountTxt }) part.Object.SetActive(false);
        mSuiPianSignObj.SetActive(false);
        switch (goods.type)
        {
            case GoodsType.Props: ShowProp(goods); break;
            case GoodsType.Hero: ShowHero(goods); break;
            case GoodsType.Treasure when StaticDataInterface.Treasure.GetTreasure(goods.ID) is { } row: ShowPicture("Treasure/" + row.Icon, row.Quality); break;
            case GoodsType.Salvage when StaticDataInterface.Drift.GetDrift(goods.ID) is { } row: ShowPicture("Salvage/" + row.Icon, row.Quality); break;
            case GoodsType.Collection:
                mCurGoodInfo.count = goods.count;
                ShowText($"Lv.{goods.count}");
                if (StaticDataInterface.Collectibles.GetCollectibles(goods.ID) is { } curio) ShowPicture("Collections/" + curio.Icon, curio.Quality);
                break;
            case GoodsType.ShipPart:
                (mCurGoodInfo, mIsCanClick) = (goods, true);
                ShowText(GameFunction.GetScienceNumberNormalFont(goods.count));
                if (StaticDataInterface.ShipPart.GetShipPartData(goods.ID, 1) is { } part) ShowPicture("PropIcons/" + part.Icon, part.Quality);
                break;
            default: Log.Error("不存在的" + goods.ID); break;
        }
        mSequeue?.Kill();
        mLightImg.Object.LocalRotation = 0;
        mSequeue = mLightImg.Object.TweenRotate(-360, TurnTime).With(Ease.Linear).Loops(-1);
    }

    protected override void OnDestroy() => mSequeue?.Kill();

    void ShowProp(GoodsInfo goods)
    {
        ShowText(GameFunction.GetScienceNumberNormalFont(goods.count));
        if (StaticDataInterface.Props.GetProps(goods.ID) is not { } row)
        {
            Log.Error("prop表中不存在" + goods.ID);
            return;
        }
        var type = (PropType)row.Type;
        ShowPicture(type switch { PropType.HeroSuiPian => "HeroIcon/", PropType.TreasureSuiPian => "Treasure/", _ => "PropIcons/" } + row.BigIcon, row.Quality);
        mSuiPianSignObj.SetActive(type is PropType.HeroSuiPian or PropType.TreasureSuiPian);
        if (type != PropType.GunTechnology) return;
        mPropGunSpecailImg.Object.SetActive(true);
        EngineHelper.UpdateSprite($"{Pictures}QualityImages/txt_pin_{row.Quality}.png", mPropGunSpecailImg, isSetNativeSize: false);
    }

    void ShowHero(GoodsInfo goods)
    {
        if (goods.parameters?.GetValueOrDefault("heroInfo") is not HeroBaseInfo hero || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row)
        {
            Log.Error("不存在的" + goods.ID);
            return;
        }
        mCurGoodInfo = new(GoodsType.Hero, hero.heroID, 0) { parameters = new() { ["heroInfo"] = hero } };
        ShowCard(row.Quality);
        mLightImg.Object.SetActive(true);
        mHeroUiSkeletonCtr.Object.SetActive(true);
        mHeroUiSkeletonCtr.Init(row.SpineIndex);
    }

    void ShowPicture(string picture, int quality)
    {
        ShowCard(quality);
        mIconImg.Object.SetActive(true);
        EngineHelper.UpdateSprite($"{Pictures}{picture}.png", mIconImg, isSetNativeSize: false);
    }

    void ShowCard(int quality) => EngineHelper.UpdateSprite($"Dialog/SanYuanGuiDongDialog/Res/img_sxgd_pinzhi{quality}.png", mCardImg, isSetNativeSize: false);

    void ShowText(string text)
    {
        mCountTxt.Value = text;
        mCountTxt.Object.SetActive(true);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        if (!mIsCanClick || mCurGoodInfo is not { type: not GoodsType.None }) return;
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.OpenGoodsMsgDialog(mCurGoodInfo);
    }
}
