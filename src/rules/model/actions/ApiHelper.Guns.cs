namespace Dragonship.Model;

// Gun slots, and the cards by which new guns come.
public static partial class ApiHelper
{
    const int Cards = 3;

    // ---- slots

    public static void UpLevelGunSlot(int gunSlot, Action<int>? callback)
    {
        var levels = StaticDataInterface.GunUpLevel;
        if (!UserModel.Instance.mGunSlotInfos.TryGetValue(gunSlot, out var slot)) Refuse($"不存在的炮位{gunSlot}", callback);
        else if (slot.gunLevel >= levels.GetGunMaxLevel()) Refuse("已达最大等级", callback);
        else if (levels.GetGunData(slot.gunLevel) is not { } row) Refuse($"不存在的火炮等级{slot.gunLevel}", callback);
        else if (!GameFunction.GunIsUp(gunSlot, true) || !CostProps(row.UseGoodsIDs, row.UseGoodsCounts, PropChannelType.UpLevelGunSlot)) callback?.Invoke(Refused);
        else
        {
            UserModel.Instance.UpLevelGunSlot(gunSlot);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            callback?.Invoke(Done);
            GameFunction.ExecTaskEvent(TaskType.GunUpLvToLvCount, 1, "-1");
            DataAnalyticsManager.CannonUpgrade(gunSlot.ToString(), slot.gunLevel);
        }
    }

    public static void SetGunIsNew(int slotIndex, string gunID, bool isNewRed)
    {
        if (!UserModel.Instance.mGunSlotInfos.TryGetValue(slotIndex, out var slot) || !slot.gunRedDic.ContainsKey(gunID)) return;
        UserModel.Instance.SetGunRedDic(slotIndex, gunID, isNewRed);
        Emit(Constant.MSG_NOTIFY_REFRESH_GUN_RED);
    }

    /// <summary>Mounts a gun. Its aptitude decides on how many slots it may stand.</summary>
    public static void ChangeGun(int gunSlot, string gunID, Action<int>? callback)
    {
        var player = UserModel.Instance;
        if (!player.mGunSlotInfos.ContainsKey(gunSlot)) Refuse($"不存在的炮位{gunSlot}", callback);
        else if (StaticDataInterface.GunType.GetGunTypeData(gunID) == null) Refuse("不存在的火炮ID", callback);
        else if (!player.mMyGunInfos.TryGetValue(gunID, out var gun)) Refuse("请先获得该火炮", callback);
        else if (player.mGunSlotInfos.Values.Count(slot => slot.gunID == gunID)
            >= StaticDataInterface.GunTechnology.GetGunTechnologyData(gunID, GameFunction.GetGunAptitudeScoreID(gun), (int)AttributeType.TurretCanUseNum))
            Refuse("该火炮已达最大上阵数量", callback);
        else
        {
            player.ChangeGun(gunSlot, gunID);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
            callback?.Invoke(Done);
        }
    }

    public static void ExchangeGunRack(Action<List<int>>? callback)
    {
        var changed = UserModel.Instance.ExchangeGunRack();
        Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
        Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
        callback?.Invoke(changed);
    }

    // ---- cards

    /// <summary>Whether the player can pay for a draw in this room.</summary>
    public static bool CanDrawGunCard(Static_GunCardPool_t room) => PropsIsEnough(Constant.TechnologyPoint, -room.CostTechnologyCount, false);

    /// <summary>Deals three cards; the one that the player picks comes with <see cref="AddMyGunInfo"/>. A draw for a video costs nothing.</summary>
    public static void StartDrawGunCard(int roomID, int guideIndex, bool isAdRefresh, Action<int, List<GunBaseInfo>>? callback)
    {
        if (StaticDataInterface.GunCardPool.GetGunCardData(roomID) is not { } pool)
        {
            Tip($"不存在的火炮房间：{roomID}");
            callback?.Invoke(Refused, []);
            return;
        }
        if (!isAdRefresh && !Pay(Constant.TechnologyPoint, pool.CostTechnologyCount, PropChannelType.None))
        {
            callback?.Invoke(TooFewTechnologyPoints, []);
            return;
        }
        var cards = guideIndex == 1 ? GetFirstGuideDrawGunCards() : GetDrawGunCards(roomID, isAdRefresh);
        callback?.Invoke(Done, cards);
        GameFunction.ExecTaskEvent(TaskType.ExtractXGun, 1, roomID.ToString());
        DataAnalyticsManager.DrawGun(roomID, isAdRefresh);
    }

    /// <summary>The first draw of the tutorial is always the same.</summary>
    public static List<GunBaseInfo> GetFirstGuideDrawGunCards() => GetCards(StaticDataInterface.Configs.GetStringArrayDataById("GuideDrawGunIds"), false);

    static List<GunBaseInfo> GetCards(IEnumerable<string> gunIDs, bool isRefresh) =>
        [.. gunIDs.Select(id => GameFunction.GetGunBaseInfoByGunId(id, isRefresh, false)).OfType<GunBaseInfo>()];

    public static List<GunBaseInfo> GetDrawGunCards(int roomID, bool isRefresh)
    {
        if (StaticDataInterface.GunCardPool.GetGunCardData(roomID) is not { } pool) return [];
        var guns = new List<string>();
        if (ExclusiveGunComes(pool, isRefresh))
        {
            guns.Add(RandomHelper.RandomItem(CellLists.Texts(pool.ExclusiveGunId))!);
            UserModel.Instance.ClearGunRoomFloorTimes(roomID);
        }
        else UserModel.Instance.AddGunRoomFloorTimes(roomID);

        // Better qualities have lower numbers.
        var qualities = Enumerable.Range(pool.MaxQuality, pool.MinQuality - pool.MaxQuality + 1).Reverse().ToList();
        var weights = CellLists.Numbers(isRefresh ? pool.AdQualityWeight : pool.QualityWeight);
        while (guns.Count < Cards && DrawGun(qualities, RandomHelper.RandomItemByWeights(qualities, weights), guns) is { } gun) guns.Add(gun);
        return GetCards(RandomHelper.RandomSortList(guns), isRefresh);
    }

    // Every miss brings the room's own gun nearer; only draws for a video are sure to get it in the end.
    static bool ExclusiveGunComes(Static_GunCardPool_t pool, bool isRefresh)
    {
        var misses = UserModel.Instance.mGunRoomInfos.GetValueOrDefault(pool.ID)?.refreshTimes ?? 0;
        if (isRefresh && misses + 1 >= pool.VariantFloors) return true;
        var chance = pool.VariantBaseProbability + pool.VariantIncrementalProbability * Math.Max(0, misses - pool.VariantProbabilityRefresh);
        return RandomHelper.RandomRange(0f, 1f) <= chance;
    }

    // The draw is paid, so a quality without a gun that is free gives one of the next worse, and behind the worst of the next better.
    static string? DrawGun(List<int> qualities, int drawn, List<string> taken) => qualities
        .OrderBy(quality => quality < drawn).ThenBy(quality => Math.Abs(quality - drawn))
        .Select(quality => StaticDataInterface.GunType.GetGunDatasByQuality(quality, taken, (int)GunKindType.Normal))
        .Where(free => free.Count > 0).Select(free => RandomHelper.RandomItem(free)).FirstOrDefault();

    /// <summary>The room has shown how it opens.</summary>
    public static void AddPlayUnlockAnimGun(int gunCardTypeId, Action<int>? callback)
    {
        UserModel.Instance.AddPlayUnlockGunAnim(gunCardTypeId);
        Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
        callback?.Invoke(Done);
    }
}
