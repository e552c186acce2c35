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
        }, isCreated =>
        {
            if (!isCreated) SailOn();
        });

    /// <summary>Leaves the stop and goes back to sea.</summary>
    public static void SailOn()
    {
        DialogManager.Instance.DestroyAllDialog();
        SceneHelper.Instance.LoadSceneAsync(Constant.MainScene);
        RunningManager.Instance.EndSailRouteEvent(null);
        BattleManager.Instance.SailStart();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
    }
}
