/*
 * Shows one prize on a card and opens its details on a tap. Init hides all faces and labels,
 * branches on the kind of goods, looks up the row in the static tables and lights the matching
 * face on a card of that quality. It also stores mCurGoodInfo, which ButtonClick hands to the
 * message dialog, so a tap has no effect before Init has run. Init can run again for another
 * prize: the endless turn of the light is then replaced, and it is killed with the object.
 */
namespace Dragonship.MiniGames;

/// <summary>A prize on its card. A tap tells more about it.</summary>
public sealed class GoodsReward : Component
{
    const float TurnTime = 30;

    /// <summary>The card in the colour of the quality, and the light that turns behind a crew member.</summary>
    Image mCardImg, mLightImg;

    /// <summary>A face for each kind of prize, with its picture and its label. Kinds that look alike may share them.</summary>
    SceneObject mPropRootObj, mRoleRoot, mTreasureRoot, mSalvageRoot, mCollectRoot, mShipPartRoot, mSuiPianSignObj;
    Image mPropIconImg, mTreasureIcon, mSalvageIcon, mCollectImg, mShipPartImg, mPropGunSpecailImg;
    HeroUISkeletonCtr mHeroUiSkeletonCtr;
    Text mPropCountTxt, mCollectLvTxt, mShipPartCountTxt;

    bool mIsCanClick = true;
    GoodsInfo? mCurGoodInfo;
    Tween? mSequeue;

    public void Init(GoodsInfo goods, bool isCanClick)
    {
        mIsCanClick = isCanClick;
        // The copy kept for the tap has count 0. Collection writes the count back, because there
        // it is the level, while ShipPart keeps the caller's own object and can be tapped whatever
        // isCanClick says.
        mCurGoodInfo = new(goods.type, goods.ID, 0);
        // A card that is used again would keep parts of its former prize, so everything goes dark
        // before one face is lit.
        foreach (var face in new[] { mPropRootObj, mRoleRoot, mTreasureRoot, mSalvageRoot, mCollectRoot, mShipPartRoot, mSuiPianSignObj }) face.SetActive(false);
        foreach (var part in new Component[] { mLightImg, mPropGunSpecailImg, mPropCountTxt, mCollectLvTxt, mShipPartCountTxt }) part.Object.SetActive(false);
        switch (goods.type)
        {
            case GoodsType.Props: ShowProp(goods); break;
            case GoodsType.Hero: ShowHero(goods); break;
            // A Treasure or Salvage without a row fails its guard and falls through to default,
            // which logs the ID. Collection and ShipPart look up their row inside the case, so a
            // missing one leaves just the label.
            case GoodsType.Treasure when StaticDataInterface.Treasure.GetTreasure(goods.ID) is { } row: ShowPicture(mTreasureRoot, mTreasureIcon, "Treasure/" + row.Icon, row.Quality); break;
            case GoodsType.Salvage when StaticDataInterface.Drift.GetDrift(goods.ID) is { } row: ShowPicture(mSalvageRoot, mSalvageIcon, "Salvage/" + row.Icon, row.Quality); break;
            case GoodsType.Collection:
                mCurGoodInfo.count = goods.count;
                ShowText(mCollectLvTxt, $"Lv.{goods.count}");
                if (StaticDataInterface.Collectibles.GetCollectibles(goods.ID) is { } curio) ShowPicture(mCollectRoot, mCollectImg, "Collections/" + curio.Icon, curio.Quality);
                break;
            case GoodsType.ShipPart:
                (mCurGoodInfo, mIsCanClick) = (goods, true);
                ShowText(mShipPartCountTxt, GameFunction.GetScienceNumberNormalFont(goods.count));
                if (StaticDataInterface.ShipPart.GetShipPartData(goods.ID, 1) is { } part) ShowPicture(mShipPartRoot, mShipPartImg, "PropIcons/" + part.Icon, part.Quality);
                break;
            default: Log.Error("不存在的" + goods.ID); break;
        }
        mSequeue?.Kill();
        mLightImg.Object.LocalRotation = 0;
        // Loops(-1) does not end by itself, so the tween is held in mSequeue for Init and
        // OnDestroy to kill. One round takes 30 seconds.
        mSequeue = mLightImg.Object.TweenRotate(-360, TurnTime).With(Ease.Linear).Loops(-1);
    }

    protected override void OnDestroy() => mSequeue?.Kill();

    void ShowProp(GoodsInfo goods)
    {
        ShowText(mPropCountTxt, GameFunction.GetScienceNumberNormalFont(goods.count));
        if (StaticDataInterface.Props.GetProps(goods.ID) is not { } row)
        {
            Log.Error("prop表中不存在" + goods.ID);
            return;
        }
        var type = (PropType)row.Type;
        ShowPicture(mPropRootObj, mPropIconImg, $"{GoodsItem.FolderOf(type)}/{row.BigIcon}", row.Quality);
        mSuiPianSignObj.SetActive(type is PropType.HeroSuiPian or PropType.TreasureSuiPian);
        if (type != PropType.GunTechnology) return;
        mPropGunSpecailImg.Object.SetActive(true);
        Icons.Show($"QualityImages/txt_pin_{row.Quality}", mPropGunSpecailImg);
    }

    void ShowHero(GoodsInfo goods)
    {
        // The hero is found through the "heroInfo" parameter, not through goods.ID. If it or its
        // row is missing, role and light stay hidden and mCurGoodInfo keeps the ID that Init gave
        // it.
        if (goods.parameters?.GetValueOrDefault("heroInfo") is not HeroBaseInfo hero || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row)
        {
            Log.Error("不存在的" + goods.ID);
            return;
        }
        mCurGoodInfo = new(GoodsType.Hero, hero.heroID, 0) { parameters = new() { ["heroInfo"] = hero } };
        ShowCard(row.Quality);
        mLightImg.Object.SetActive(true);
        mRoleRoot.SetActive(true);
        mHeroUiSkeletonCtr.Init(row.SpineIndex);
    }

    void ShowPicture(SceneObject face, Image icon, string picture, int quality)
    {
        ShowCard(quality);
        face.SetActive(true);
        Icons.Show(picture, icon);
    }

    void ShowCard(int quality) => EngineHelper.UpdateSprite($"Dialog/SanYuanGuiDongDialog/Res/img_sxgd_pinzhi{quality}.png", mCardImg, isSetNativeSize: false);

    static void ShowText(Text label, string text)
    {
        label.Value = text;
        label.Object.SetActive(true);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        // Without goods, or with goods of type None, the tap is dropped before the click sound.
        if (!mIsCanClick || mCurGoodInfo is not { type: not GoodsType.None }) return;
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.OpenGoodsMsgDialog(mCurGoodInfo);
    }
}
