/*
 * Takes a dungeon run from entry to payment. StartDungeon lets GetDungeonLock decide whether the
 * player may enter, then fetches the fight data, tells the model and hands the fight to the
 * callback. EndDungeon records the stage reached as progress or as a full clear and pays what is
 * due. The daily reward is a separate claim, steered by a flag for each dungeon id in
 * mDungeonRewardInfos.
 */
namespace Dragonship.Model;

// Dungeons: a few entries a day, each difficulty opening the next.
public static partial class ApiHelper
{
    public static void StartDungeon(int id, Action<int, BattleChapterData?>? callback)
    {
        var row = StaticDataInterface.Dungeon.GetDungeonData(id);
        var refusal = row == null ? $"不存在的副本id：{id}" : GetDungeonLock(row);
        if (row == null || refusal != null)
        {
            Tip(refusal!);
            callback?.Invoke(Refused, null);
            return;
        }
        var fight = GameFunction.GetBattleData(id, BattleType.Dungeon);
        UserModel.Instance.StartDungeon(row.Type);
        callback?.Invoke(Done, fight);
    }

    /// <summary>
    /// Answers the reason for a refusal, or null if the player may enter. With unlockDiff 2,
    /// difficulties 1 and 2 pass and 3 is locked.
    /// </summary>
    static string? GetDungeonLock(Static_Dungeon_t row)
    {
        if (UserModel.Instance.mDungeonInfos.GetValueOrDefault(row.Type) is not { } dungeon || dungeon.unlockDiff < row.Difficult) return "该副本难度未解锁";
        // A limit of 0, or a type without a row, means that entries are not limited. With a limit
        // of 3, entryTimes 2 still passes and 3 is refused.
        var entries = StaticDataInterface.DungeonType.GetDungeonTypeTypeData(row.Type)?.EntryTimes ?? 0;
        return entries > 0 && dungeon.entryTimes >= entries ? "该副本今日次数已用完" : null;
    }

    /// <summary>Gives an entry back.</summary>
    public static void AddChallengeDungeonCount(DungeonsType dungeonsType, Action<int>? callback)
    {
        UserModel.Instance.AddChallengeDungeon((int)dungeonsType);
        callback?.Invoke(Done);
    }

    /// <summary>Pays for the stages that were reached, by waves only for those not paid before.</summary>
    public static void EndDungeon(int id, int rewardStage, Action<int, List<GoodsInfo>>? callback)
    {
        var player = UserModel.Instance;
        if (StaticDataInterface.Dungeon.GetDungeonData(id) is not { } row)
        {
            Refuse($"不存在的副本id：{id}", callback);
            return;
        }
        // Read before the model learns of the new stage, because the payment below starts where
        // the last one ended. Dungeons of DemageType start from 0 each time.
        var paid = row.Type == (int)DungeonsType.DemageType ? 0 : player.mDungeonInfos.GetValueOrDefault(row.Type)?.waveTimes ?? 0;
        if (rewardStage < CellLists.Numbers(row.RewardStage).Count) player.UpdateDuneonWaveTimes(row.Type, rewardStage);
        else player.EndDungeon(row.Type, row.Difficult);

        var (types, ids, counts) = (CellLists.Numbers(row.RewardTypes), CellLists.Texts(row.RewardIDs), CellLists.Counts(row.RewardCounts));
        var granted = new List<GoodsInfo>();
        // With 2 waves paid and stage 5 reached, indexes 2, 3 and 4 are paid; a stage no higher
        // than paid gives an empty list. The ids and counts must be at least as long as the types.
        for (var i = paid; i < Math.Min(rewardStage, types.Count); i++) granted.AddRange(UpdateGoods((GoodsType)types[i], ids[i], counts[i], ShowRewardEffectType.None, default, PropChannelType.EndDungeon));
        callback?.Invoke(Done, granted);
    }

    /// <summary>Takes the daily reward of a dungeon that is cleared.</summary>
    public static void ReceiveDungeonReward(int dungeonID, int mult, Action<int, List<GoodsInfo>>? callback)
    {
        var row = StaticDataInterface.Dungeon.GetDungeonData(dungeonID);
        // The flag has three states: no entry means not cleared, true means the reward waits,
        // false means it was taken.
        if (row == null || !UserModel.Instance.mDungeonRewardInfos.TryGetValue(dungeonID, out var isWaiting)) Refuse("请先通关此副本", callback);
        else if (!isWaiting) Refuse("该奖励已经领取过了", callback);
        else
        {
            UserModel.Instance.ReceiveDungeonReward(dungeonID);
            var granted = UpdateGoods(row.SkipRewardTypes, row.SkipRewardIDs, row.SkipRewardCounts, mult, PropChannelType.ReceiveDungeonReward, ShowRewardEffectType.None);
            callback?.Invoke(Done, granted);
        }
    }
}
