namespace Dragonship.MiniGames;

/// <summary>Counts the rescued boats; their thanks are paid as soon as it opens.</summary>
public sealed class JYXCBoatGameOverDialog : StopDialog
{
    /// <summary>For each load: how many boats came through, and what they pay.</summary>
    Text beingAliveGlod, beingAliveIngot, beingAliveWood, beingAliveFood;
    CountUp glodText, ingotText, woodText, foodText;

    Static_Logistics_t? boatData;
    Action? CloseGame;

    protected override void OnStart()
    {
        boatData = GetParameter<Static_Logistics_t>("boatData");
        CloseGame = GetParameter<Action>("CloseGame");
        Pay(1, beingAliveGlod, glodText);
        Pay(3, beingAliveWood, woodText);
        Pay(4, beingAliveFood, foodText);
        Pay(2, beingAliveIngot, ingotText);
    }

    /// <summary>The thanks for the boats of one kind, counted from 1.</summary>
    void Pay(int kind, Text alive, CountUp amount)
    {
        var count = GetParameter<int>(kind.ToString());
        amount.Show(0);
        if (count <= 0 || boatData == null) return;
        alive.Value = "x" + count;
        var type = (GoodsType)CellLists.Numbers(boatData.RewardTypes)[kind - 1];
        var (id, each) = (CellLists.Texts(boatData.RewardIDs)[kind - 1], CellLists.Counts(boatData.RewardCounts)[kind - 1]);
        // Goods by the minute turn into what a minute is worth to this player.
        if (GameFunction.GetGoodsInfo(type, id, count * each) is not [var goods, ..]) return;
        ApiHelper.UpdateGoods(goods, ShowRewardEffectType.None, default, PropChannelType.JYXCBoatGame);
        amount.Show(goods.count);
    }

    [ButtonCall]
    public void CloseClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy()) return;
        Close();
        CloseGame?.Invoke();
        GoOnSail();
    }
}
