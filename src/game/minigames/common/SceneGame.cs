namespace Dragonship.MiniGames;

/// <summary>How the games with a scene of their own come to an end.</summary>
public static class SceneGame
{
    /// <summary>Shows what was collected, which the player owns already, and the chest that was earned. From there the way leads back to the ship.</summary>
    public static void ShowResult(string goodsID, long count, int chestLevel, CollectType chestType) =>
        DialogManager.Instance.CreateDialog(Constant.MiniGameClearDialog, new()
        {
            ["goodsInfoList"] = new List<GoodsInfo> { new(GoodsType.Props, goodsID, count) },
            ["rewardLever"] = chestLevel,
            ["ColectType"] = (int)chestType,
        });
}
