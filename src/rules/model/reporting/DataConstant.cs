/*
 * Holds the texts that name the places of rewarded videos; passed as adPosition to the video
 * methods of DataAnalyticsManager, such a text goes out unchanged as the fact "ad_position".
 */
namespace Dragonship.Model;

/// <summary>The places where the game offers a rewarded video, as they are counted.</summary>
public static class DataConstant
{
    /// <summary>
    /// The text is the key by which a place is counted, so changing one splits its count in two,
    /// while renaming the constant changes nothing outside. No two texts are alike, and a new one
    /// must differ from the rest too, or two places would be counted as one.
    /// </summary>
    public const string
        AdPosition_EndBattle_ThreeReward = "关卡三倍奖励",
        AdPosition_EndBattle_Retry = "关卡再次尝试",
        AdPosition_EndBattle_Salvaged = "关卡失败捞回",
        AdPosition_Shop_Hero_Ads_Box = "开启商店英雄广告宝箱",
        AdPosition_Shop_SeaMap_Ads_Box = "开启商店海图广告宝箱",
        AdPosition_Shop_Gold_Ads_Box = "开启商店元宝广告宝箱",
        AdPosition_Event_Fire_Ads_Box = "船只失火广告",
        AdPosition_Event_Pub_Refresh = "酒馆刷新英雄",
        AdPosition_Event_Market_Refresh = "黑市刷新物品",
        AdPosition_Event_Altar_Ads_Buy = "祭坛广告购买",
        AdPosition_Event_Tribe_Ads_Buy = "友善部落广告购买",
        AdPosition_Event_Trade_Ads_Buy = "贸易港广告购入",
        AdPosition_Event_Trade_Ads_Sell = "贸易港广告出售",
        AdPosition_Mult_GetFishReward = "双倍钓鱼收获",
        AdPosition_Mult_GetCookReward = "双倍料理收获",
        AdPosition_SanYuan_Add_OpenCount = "三仙归洞多开",
        AdPosition_SanYuan_AddCount = "三仙归洞增加次数",
        AdPosition_GetEventPointCount = "事件广告",
        AdPosition_GetCompassAdCount = "罗盘恢复次数广告",
        AdPosition_GetPuzzleReward = "拼图广告奖励",
        AdPosition_MultSpeed_OnCabinBuild = "舱内藏品广告加速",
        AdPosition_SeaMap_OnTreasure = "宝藏内获取藏宝图",
        AdPosition_RefreshHero_OnShop = "刷新可兑换英雄",
        AdPosition_MultReward_OnDungeons = "波次双倍奖励",
        AdPosition_Refresh_OnBuyGun = "研发刷新火炮",
        FishTime_AddTime_Ads = "钓鱼观看广告增加时间",
        MuiltGet_FishReward_Ads = "双倍钓鱼奖励";
}
