/*
 * Draws the six boxes, three opened for a film and three for diamonds. RefreshFilmBoxes and
 * RefreshBoughtBoxes write the rewards, the uses and the button looks, each through a local Show
 * of its own. Refresh calls both again and again, which keeps the countdowns moving. They change
 * nothing in UserModel, but rely on the limits that ReadConfig has set before.
 */
namespace Dragonship.UI.Shop;

// The boxes: what is in them, how often they still open today, and how their buttons look.
public sealed partial class ShopDialog
{
    // For a film. The flag is the film's mark; it belongs to the icon, which makes way for the countdown.
    Image mHeroAdsButtonBG, mHeroAdsFlag, mSeaMapAdsButtonBG, mSeaMapAdsFlag, mGoldAdsButtonBG, mGoldAdsFlag;
    SceneObject mHeroAdsButtonIcon, mSeaMapAdsButtonIcon, mGoldAdsButtonIcon;
    Text mHeroAdsTimes, mHeroAdsDownTime, mSeaMapAdsTimes, mSeaMapAdsDownTime, mGoldAdsTimes, mGoldAdsDownTime;
    Image mSeaBoxIcon;
    Text mSeaBoxCount, mGoldRewardCount;

    /// <summary>Their buttons and flags: ready, and not.</summary>
    Sprite[] mButtonStatus, mAdsStatus;

    // For diamonds.
    ReadyLook mWoodButtonBg, mSliverButtonBG, mFoodButtonBG;
    Text mWoodRewardCount, mWoodUseGoldCount, mWoodTimes, mSliverRewardCount, mSliverUseGoldCount, mSliverTimes, mFoodRewardCount, mFoodUseGoldCount, mFoodTimes;

    /// <summary>
    /// Until ReadConfig has run these are 0, and each film box would look used up.
    /// </summary>
    int mHeroAdsMaxTimes, mSeaMapAdsMaxTimes, mGoldAdsMaxTimes;
    long mGoldRewardCountValue;

    /// <summary>
    /// Null if the player has no entry for that type; the drawing code then takes the box as unused
    /// and not cooling.
    /// </summary>
    static ShopBoxInfo? Box(ShopBoxType type) => UserModel.Instance.mShopBoxInfos.GetValueOrDefault(type);

    static string Describe(string propID, long count) => $"{StaticDataInterface.Props.GetProps(propID)?.Name} ×{GameFunction.GetScienceNumberNormalFont(count)}";

    void RefreshFilmBoxes()
    {
        mGoldRewardCount.Value = Describe(Constant.Diamond_ID, mGoldRewardCountValue);
        // What the sea map box holds is set by the box entry, not by the config. Without a known
        // prop in it, the icon and the text keep what they had.
        if (Box(ShopBoxType.SeaMap) is { rewardType: GoodsType.Props, rewardID: { } reward } next && StaticDataInterface.Props.GetProps(reward) is { } row)
        {
            Icons.Show("PropIcons/" + row.BigIcon, mSeaBoxIcon);
            mSeaBoxCount.Value = Describe(reward, next.rewardCount);
        }
        Show(Box(ShopBoxType.Hero), mHeroAdsMaxTimes, mHeroAdsButtonBG, mHeroAdsButtonIcon, mHeroAdsFlag, mHeroAdsTimes, mHeroAdsDownTime);
        Show(Box(ShopBoxType.SeaMap), mSeaMapAdsMaxTimes, mSeaMapAdsButtonBG, mSeaMapAdsButtonIcon, mSeaMapAdsFlag, mSeaMapAdsTimes, mSeaMapAdsDownTime);
        Show(Box(ShopBoxType.Gold), mGoldAdsMaxTimes, mGoldAdsButtonBG, mGoldAdsButtonIcon, mGoldAdsFlag, mGoldAdsTimes, mGoldAdsDownTime);

        void Show(ShopBoxInfo? box, int mostTimes, Image button, SceneObject icon, Image flag, Text times, Text downTime)
        {
            var left = mostTimes - (box?.times ?? 0);
            // Cooling counts only while uses are left. With 5 allowed, 2 used and time to wait, 3
            // are left and the countdown takes the icon's place; with all 5 used the icon stays
            // and no countdown shows, though the button is not ready.
            var isCooling = left > 0 && box?.downTime > 0;
            // Both sprite arrays must hold the ready look at 0 and the other at 1.
            var look = left > 0 && !isCooling ? 0 : 1;
            times.Value = $"剩{left}次";
            (button.Sprite, flag.Sprite) = (mButtonStatus[look], mAdsStatus[look]);
            icon.SetActive(!isCooling);
            downTime.Object.SetActive(isCooling);
            if (isCooling) downTime.Value = Utils.GetTimeMS(box!.downTime);
        }
    }

    void RefreshBoughtBoxes()
    {
        if (StaticDataInterface.Shop.GetShopData(UserModel.Instance.mUnlockChapterID) is not { } row) return;
        mWoodRewardCount.Value = Describe(Constant.Wood_ID, row.WoodCount);
        mSliverRewardCount.Value = Describe(Constant.Gold_ID, row.SliverCount);
        mFoodRewardCount.Value = Describe(Constant.Food_ID, row.FoodCount);
        Show(ShopBoxType.Wood, mWoodButtonBg, mWoodUseGoldCount, mWoodTimes);
        Show(ShopBoxType.Sliver, mSliverButtonBG, mSliverUseGoldCount, mSliverTimes);
        Show(ShopBoxType.Food, mFoodButtonBG, mFoodUseGoldCount, mFoodTimes);

        void Show(ShopBoxType type, ReadyLook button, Text price, Text times)
        {
            var used = Box(type)?.times ?? 0;
            times.Value = $"今日 {used}/{row.MaxTimes}";
            // ShowPrice has to stand first: it also writes the price, and after a false condition
            // it would be skipped.
            button.Show(ShowPrice(price, row.UseGoldCount) && used < row.MaxTimes);
        }
    }
}
