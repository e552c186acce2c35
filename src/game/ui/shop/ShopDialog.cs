/*
 * Sells hero draws and boxes for diamonds, opens other boxes for films, and leads to the badge
 * exchange. OnStart reads the config, draws everything once and then leaves Refresh to a
 * scheduler. ButtonClick turns a button's name into an ApiHelper call, whose result comes back to
 * ShowDrawn or ShowBought; these stop at any code but Done, and otherwise show the goods and
 * redraw. Boxes for films pass through WatchFor first. What is shown comes from UserModel and the
 * tables, so Refresh can run at any time once the config is read.
 */
namespace Dragonship.UI.Shop;

/// <summary>Hires crew for diamonds, opens boxes for diamonds or a film, and leads to the exchange of badges.</summary>
public sealed partial class ShopDialog : BaseDialog
{
    /// <summary>
    /// The row of the draw table that holds the guarantee, and the quality whose count is set
    /// against it. They are used together in Refresh and have to change together.
    /// </summary>
    const int GuaranteeRow = 3, GuaranteedQuality = (int)QualityType.Q103;

    static readonly Color canPay = Color.White, cannotPay = Color.FromBytes(244, 69, 87);

    CountUp mExchangeGoldTxt;
    Text mHero1Gold, mHero10Gold, mFloorTimes;
    ReadyLook mHero1GoldButtonBG, mHero10GoldButtonBG;
    SceneObject mRedOne, mRedTen, mDiamondHero1Button;
    long mHeroGold1, mHeroGold10;

    // A template may name it: a draw for sharing is never offered.
    SceneObject? mShareHero1Button;

    /// <summary>Who welcomes the player, and the pictures that pop up once the shop is open.</summary>
    CanvasGroup mOrnament;
    SceneObject[] mIcon;

    static StaticConfig Config => StaticDataInterface.Configs;

    protected override void OnStart()
    {
        ShowHero1Button();
        Enter();
        // Has to come before the first Refresh: with prices and limits still at 0, both draws
        // would look affordable and the film boxes used up.
        ReadConfig();
        Refresh();

        // Boxes cool down, and the exchange takes badges.
        StartScheduler(Refresh, 1, -1);
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/Shop/DebugButtons.prefab", Object);
    }

    void ReadConfig()
    {
        mHeroGold1 = Config.GetLongDataById("ShopHeroBoxGold1");
        mHeroGold10 = Config.GetLongDataById("ShopHeroBoxGold10");
        mHeroAdsMaxTimes = Config.GetIntDataById("ShopHeroAdsBoxTimes");
        mSeaMapAdsMaxTimes = Config.GetIntDataById("ShopSeaMapAdsBoxTimes");
        mGoldAdsMaxTimes = Config.GetIntDataById("ShopGoldAdsBoxTimes");
        mGoldRewardCountValue = Config.GetLongDataById("ShopGoldAdsBoxReward");
    }

    /// <summary>
    /// Hides the ornament and shrinks the pictures to nothing before their tweens are set up, so
    /// that none is seen during its delay. The pictures follow one another by 0.04: the first waits
    /// 0.25, the sixth 0.45.
    /// </summary>
    void Enter()
    {
        const float time = 0.25f;
        mOrnament.Alpha = 0;
        mOrnament.TweenAlpha(1, 2 * time).Delay(time);
        for (var i = 0; i < mIcon.Length; i++)
        {
            mIcon[i].LocalScale = default;
            mIcon[i].TweenScale(1, time).With(Ease.OutBack).Delay(time + i * 0.04f);
        }
    }

    void Refresh()
    {
        var player = UserModel.Instance;
        mExchangeGoldTxt.Show(player.mProps.GetValueOrDefault(Constant.HeroBadge_ID));
        // The text gives Floors less the count kept for the guaranteed quality: with Floors 50 and
        // a count of 12 it says 38. A missing count is taken as 0.
        if (StaticDataInterface.DrawCard.GetDrawData(GuaranteeRow) is { } draw)
            mFloorTimes.Value = $"再招{draw.Floors - player.mDrawCardHeroTimes.GetValueOrDefault(GuaranteedQuality)}位，必来一位紫色好手";
        ShowDraw(mHeroGold1, mHero1Gold, mHero1GoldButtonBG, mRedOne);
        ShowDraw(mHeroGold10, mHero10Gold, mHero10GoldButtonBG, mRedTen);
        RefreshFilmBoxes();
        RefreshBoughtBoxes();
    }

    /// <summary>
    /// The mark on the button follows the same answer as its look, so it shows just while the draw
    /// can be paid for.
    /// </summary>
    static void ShowDraw(long price, Text priceText, ReadyLook button, SceneObject red)
    {
        var isEnough = ShowPrice(priceText, price);
        button.Show(isEnough);
        red.SetActive(isEnough);
    }

    /// <summary>Writes a price in diamonds, red if there are too few; answers whether there are enough.</summary>
    static bool ShowPrice(Text text, long price)
    {
        // No entry for diamonds counts as 0, and having exactly the price is enough.
        var isEnough = UserModel.Instance.mProps.GetValueOrDefault(Constant.Diamond_ID) >= price;
        text.Value = GameFunction.GetScienceNumberNormalFont(price);
        text.Color = isEnough ? canPay : cannotPay;
        return isEnough;
    }

    /// <summary>A single draw is always paid in diamonds.</summary>
    public void ShowHero1Button()
    {
        mShareHero1Button?.SetActive(false);
        mDiamondHero1Button.SetActive(true);
    }

    [ButtonCall]
    public void StartGuideEvent(string parameter)
    {
        if (parameter == "shareButton") ShowHero1Button();
    }

    // ----

    [ButtonCall("heroAds")]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Close": GetComponent<DialogActionDoMoveY>()!.CloseAnim(this); break;
            case "hero1": ApiHelper.OpenShopHeroBoxByGold(1, false, ShowDrawn); break;
            case "hero10": ApiHelper.OpenShopHeroBoxByGold(10, false, ShowDrawn); break;
            // Shared draws have no limit, and no platform here can tell whether anything was shared.
            case "heroShare": DialogManager.Instance.AddTipDialog("这里没法分享"); break;
            // The opening call is only handed over here; WatchFor passes it on to ShowRewardAd, or
            // drops it when the box stays closed.
            case "seaMap": WatchFor(ShopBoxType.SeaMap, mSeaMapAdsMaxTimes, DataConstant.AdPosition_Shop_SeaMap_Ads_Box, OpenSeaMapBox); break;
            case "GoldAds": WatchFor(ShopBoxType.Gold, mGoldAdsMaxTimes, DataConstant.AdPosition_Shop_Gold_Ads_Box, () => ApiHelper.OpenShopGoldBoxByAds(ShowBought)); break;
            case "wood": ApiHelper.OpenShopWoodBoxByGold(ShowBought); break;
            case "sliver": ApiHelper.OpenShopSliverBoxByGold(ShowBought); break;
            case "food": ApiHelper.OpenShopFoodBoxByGold(ShowBought); break;
            case "ExchangeBtn":
                ApiHelper.StartEntryHeroBadgeShop();
                DialogManager.Instance.CreateDialog(Constant.ExChangeHeroDialog);
                break;
        }
    }

    void ShowDrawn(int code, List<GoodsInfo> drawn, long badges)
    {
        if (code != ApiHelper.Done) return;
        // The keys must be those that TenLotteriesDialog reads, and badgeCount has to stay a long,
        // as it is read there as one.
        DialogManager.Instance.CreateDialog(Constant.TenLotteriesDialog, new() { ["goodlist"] = drawn, ["badgeCount"] = badges });
        Refresh();
    }

    void ShowBought(int code, List<GoodsInfo> goods)
    {
        if (code != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(goods);
        // The answer can arrive after the shop was closed. The goods are still shown then, but the
        // shop's own texts are left alone.
        if (this.IsAlive()) Refresh();
    }

    void OpenSeaMapBox() => ApiHelper.OpenShopSeaMapBoxByAds((code, goods) =>
    {
        ShowBought(code, goods);
        // ShowBought does not tell its caller how it went, so the code is tested again before
        // others hear of new treasure.
        if (code == ApiHelper.Done) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TREASURECOUNT, this);
    });

    // Nobody shall watch a film for a box that stays closed.
    static void WatchFor(ShopBoxType type, int mostTimes, string adPosition, Action open)
    {
        // A missing box passes both tests and goes on to the film, because a comparison with null
        // is false. The limit is tested before the cooldown, so a box with 5 of 5 uses gone and
        // time left to wait gets the tip about the limit.
        var box = Box(type);
        if (box?.times >= mostTimes) DialogManager.Instance.AddTipDialog("今日已达次数上限");
        else if (box?.downTime > 0) DialogManager.Instance.AddTipDialog("宝箱收集中");
        else GameFunction.ShowRewardAd(adPosition, open);
    }

    /// <summary>Helps those who test the game; without the debug tool it does nothing.</summary>
    [ButtonCall]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        DialogManager.Instance.AddTipDialog("GM功能：已恢复次数");
        if (name == "AddBadge")
        {
            DialogManager.Instance.AddTipDialog("GM获得徽章");
            ApiHelper.UpdateProps(Constant.HeroBadge_ID, 100, ShowRewardEffectType.Fly, PropChannelType.None);
        }
        // A name outside these five, AddBadge among them, gives None and so resets none of the
        // boxes named here.
        var type = name switch
        {
            "heroAdsTimes" => ShopBoxType.Hero,
            "seaMapAdsTimes" => ShopBoxType.SeaMap,
            "goldAdsTimes" => ShopBoxType.Gold,
            "woodTimes" => ShopBoxType.Wood,
            "sliberTimes" => ShopBoxType.Sliver,
            _ => ShopBoxType.None,
        };
        // Writes to the entry held in UserModel, which the Refresh below reads. Both values are
        // cleared, because either a full count or a remaining cooldown alone would keep a film box
        // closed.
        if (Box(type) is { } box) (box.times, box.downTime) = (0, 0);
        Refresh();
    }
}
