namespace Dragonship.MiniGames;

/// <summary>Counts the rescued boats; their thanks are paid as soon as it opens.</summary>
public sealed class JYXCBoatGameOverDialog : StopDialog
{
    /// <summary>For the boats of kind 1 to 4: how many came through, and what they pay.</summary>
    Text[] mAliveTexts;
    CountUp[] mAmounts;

    protected override void OnStart()
    {
        if (GetParameter<Static_Logistics_t>("boatData") is not { } row) return;
        var (types, ids, counts) = (Utils.ParseIntStrings(row.RewardTypes), Utils.ParseStrings(row.RewardIDs), Utils.ParseIntStrings(row.RewardCounts));
        for (var kind = 0; kind < mAliveTexts.Length; kind++)
        {
            var count = GetParameter<int>((kind + 1).ToString());
            mAmounts[kind].Show(0);
            if (count <= 0) continue;
            mAliveTexts[kind].Value = "x" + count;
            // Goods by the minute turn into what a minute is worth to this player.
            if (GameFunction.GetGoodsInfo((GoodsType)types[kind], ids[kind], (long)count * counts[kind]) is not [var goods, ..]) continue;
            ApiHelper.UpdateGoods(goods, PropChannelType.JYXCBoatGame);
            mAmounts[kind].Show(goods.count);
        }
    }

    [ButtonCall]
    public void CloseClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy()) return;
        Close();
        GetParameter<Action>("CloseGame")?.Invoke();
        GoOnSail();
    }
}
