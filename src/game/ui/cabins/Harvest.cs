namespace Dragonship.UI.Cabins;

static class Harvest
{
    /// <summary>Brings in all that is ready on the ship, and shows it as one heap.</summary>
    public static void ReceiveAll() => ApiHelper.OneKeyReceiveCabinAllReward((_, goods) =>
    {
        var heap = new List<GoodsInfo>();
        foreach (var good in goods) ApiHelper.Merge(heap, good);
        GameFunction.OpenRewardDialog(heap);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_ONEKEY_RECIEVEREWARD);
    });
}
