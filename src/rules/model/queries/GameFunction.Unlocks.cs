/*
 * Decides which functions, ship parts and levels are open, and why the others are not.
 * IsUnlockFunction finds the row for a key, IsOpen tests it against the player's state, and
 * GetReason words the refusal for a tip or for the text on a lock. The many short methods only
 * bind a key to this path. Passing isShow as true can open a tip dialog, so code that merely asks
 * should pass false. Levels follow their own rule, by exploration and order.
 */
namespace Dragonship.Model;

// What is open to the player.
public static partial class GameFunction
{
    /// <summary>
    /// IsOpen has no case for this type, so only holding the row's unlock prop opens such a
    /// function. Tapping it gives no tip, but UnlockCondition still returns its text.
    /// </summary>
    const int ComingSoon = 4;

    /// <summary>Whether a function is open; with isShow a tip says why not.</summary>
    public static bool IsUnlockFunction(string key, bool isShow)
    {
        // An unknown key counts as locked, without a tip. UnlockCondition returns "" for the same
        // key, so "" alone does not prove that a function is open.
        if (StaticDataInterface.Unlock.GetUnlockValue(key) is not { } row) return false;
        if (IsOpen(row)) return true;
        if (isShow && row.Type != ComingSoon && GetReason(row) is { Length: > 0 } reason) DialogManager.Instance.AddTipDialog(reason);
        return false;
    }

    /// <summary>Why a function is locked, to be written on its lock; "" when it is open.</summary>
    public static string UnlockCondition(string key) => StaticDataInterface.Unlock.GetUnlockValue(key) is { } row && !IsOpen(row) ? GetReason(row) : "";

    static bool IsOpen(Static_Unlock_t row)
    {
        var player = UserModel.Instance;
        var needed = Utils.IntParseByString(row.Parameter);
        // Holding the unlock prop opens the row whatever its type. Otherwise type 1 needs the
        // level to be passed: with Parameter 5, mUnlcokLevelID must be 6. Types 2 and 3 are
        // already met when the value equals the Parameter.
        return player.mProps.GetValueOrDefault(row.UnlockPropID) > 0 || row.Type switch
        {
            1 => player.mUnlcokLevelID > needed,
            2 => player.mProps.GetValueOrDefault(Constant.TaskPoint) >= needed,
            3 => player.mShipStage >= needed,
            _ => false,
        };
    }

    // "" when there is nothing to say about it.
    static string GetReason(Static_Unlock_t row)
    {
        var player = UserModel.Instance;
        var needed = Utils.IntParseByString(row.Parameter);
        var privilege = row.UnlockPropID;
        // Checked before the types, because a player who has watched enough videos should be sent
        // to collect the privilege and not told to do more. A video count of 0 or none means that
        // this way does not exist for the row.
        if (privilege.Length > 0 && StaticDataInterface.AdsAssistance.GetAdsTimesByUnlokProp(privilege) is > 0 and var videos && player.mAdsAsstanceTimes >= videos)
            return "请前往远航助力领取特权";
        // The when conditions let a level or ship stage without a row fall through to "", which
        // suppresses the tip instead of showing one without a name.
        switch (row.Type)
        {
            case 1 when StaticDataInterface.Level.GetChapter(needed) is { } level:
                if (privilege.Length == 0) return $"通过{level.Name}解锁";
                // With a privilege there are two ways to open the function, so the text names both
                // the remaining videos and the level.
                return $"再观看{StaticDataInterface.AdsAssistance.GetDisNextTimesByPropsID(player.mReceiveAdsAsstanceTimes, privilege)}个广告或通过{level.Name}解锁";
            case 2: return $"需要{needed}任务点解锁";
            case 3 when StaticDataInterface.ShipData.GetShipData(needed) is { } ship: return $"船只类型达到{ship.Name}解锁";
            case ComingSoon: return "即将开放";
            default: return "";
        }
    }

    /// <summary>
    /// Each of these methods ties a caller to one key of the unlock table. The keys do not always
    /// follow the method names, as with IsUnlockDailyTask and FunctionSevenTask, and a mistyped key
    /// simply reads as locked. Change a key only together with its row.
    /// </summary>
    public static bool IsUnlockCrew(bool isShow) => IsUnlockFunction("FunctionCrew", isShow);
    public static bool IsUnlockShop(bool isShow) => IsUnlockFunction("FunctionShop", isShow);
    public static bool IsUnlockFunctionDownWidget(bool isShow) => IsUnlockFunction("FunctionDownWidget", isShow);
    public static bool IsUnlockFunctionTreasure(bool isShow) => IsUnlockFunction("FunctionTreasure", isShow);
    public static bool IsUnlockFunctionCabinBuild(bool isShow) => IsUnlockFunction("FunctionCabinBuild", isShow);
    public static bool IsUnlockFunctionGunTechnology(bool isShow) => IsUnlockFunction("FunctionGunTechnology", isShow);
    public static bool IsUnlockSign(bool isShow) => IsUnlockFunction("FunctionSignIn", isShow);
    public static bool IsUnlockFunctionWarehouse(bool isShow) => IsUnlockFunction("FunctionWarehouse", isShow);
    public static bool IsUnlockDailyTask(bool isShow) => IsUnlockFunction("FunctionSevenTask", isShow);
    public static bool IsUnlockFunctionMainTaskGuideHand(bool isShow) => IsUnlockFunction("FunctionMainTaskGuideHand", isShow);
    public static bool IsUnlockGun(bool isShow) => IsUnlockFunction("FunctionGun", isShow);
    public static bool IsUnlockBuild(bool isShow) => IsUnlockFunction("FunctionBuild", isShow);
    public static bool IsUnlockFunctionAutoFight(bool isShow) => IsUnlockFunction("FunctionAutoFight", isShow);
    public static bool IsUnlockFunctionMultSpeed(bool isShow) => IsUnlockFunction("FunctionMultSpeed", isShow);
    public static bool IsUnlockFunctionCompass(bool isShow) => IsUnlockFunction("FunctionCompass", isShow);
    public static bool IsUnlockFunctionShipExpansion(bool isShow) => IsUnlockFunction("FunctionShipExpansion", isShow);
    public static bool IsUnlockFunctionAutomaticSalvage(bool isShow) => IsUnlockFunction("FunctionAutomaticSalvage", isShow);
    public static bool IsUnlockFunctionEvent(bool isShow) => IsUnlockFunction("FunctionEvent", isShow);
    public static bool IsUnlockFunctionBattleExit(bool isShow) => IsUnlockFunction("FunctionBattleExit", isShow);
    public static bool IsUnlockFunctionBattleSkill(bool isShow) => IsUnlockFunction("FunctionBattleSkill", isShow);
    public static bool IsUnlockFunctionGunChange(bool isShow) => IsUnlockFunction("FunctionGunChange", isShow);
    public static bool IsUnlockFunctionAdsAssintance(bool isShow) => IsUnlockFunction("FunctionAdsAssistance", isShow);
    public static bool IsUnlockFunctionWeather(bool isShow) => IsUnlockFunction("FunctionWeather", isShow);
    public static bool IsUnlockFunctionDungeon(bool isShow) => IsUnlockFunction("FunctionDungeon", isShow);
    /// <summary>
    /// Uses a key with the _show ending although it takes isShow and can give a tip like the
    /// others.
    /// </summary>
    public static bool IsUnlockFunctionPreGame(bool isShow) => IsUnlockFunction("FunctionPreGame_show", isShow);
    public static bool IsUnlockFunctionChapterReward(bool isShow) => IsUnlockFunction("FunctionChapterReward", isShow);

    // Whoever has a rudder can steer.
    public static bool IsUnlockFunctionSeaMap(bool isShow) =>
        UserModel.Instance.mShipBuildInfos.GetValueOrDefault(ShipBuildType.Rudder)?.buildLevel > 0 || IsUnlockFunction("FunctionSeaMap", isShow);

    /// <summary>
    /// Asks whether to show the entry at all, under a key separate from the one that opens the
    /// function. It passes false, since drawing a screen must not raise tips. The endings differ in
    /// case, _show here and _Show for the treasure.
    /// </summary>
    public static bool IsShowFunctionDungeon() => IsUnlockFunction("FunctionDungeon_show", false);
    public static bool IsShowFunctionTreasure() => IsUnlockFunction("FunctionTreasure_Show", false);
    /// <summary>
    /// Depends only on the ship having reached the highest stage. The unlock table is not asked and
    /// no tip appears.
    /// </summary>
    public static bool IsUnlockShipPart(bool isShow) => UserModel.Instance.mShipStage >= StaticDataInterface.ShipData.GetMaxStage();

    /// <summary>Whether the ship parts are announced, which ends when they open.</summary>
    public static bool IsShowFunctionShipPart() => !IsUnlockShipPart(false) && IsUnlockFunction("FunctionShipSuit_Show", false);

    public static bool IsUnlockFunctionInvitationReward(bool isShow) => false;

    /// <summary>
    /// Stops at the first reward that is not yet received. With no rows at all the answer is true.
    /// </summary>
    public static bool IsGetAllPreGameReward()
    {
        var rows = StaticDataInterface.PreFunctionReward.Rows;
        for (var i = 0; i < rows.Count; i++)
            if (!UserModel.Instance.mPreFunctionRewardIDs.Contains(rows[i].Id)) return false;
        return true;
    }

    /// <summary>The exploration in percent that a level asks for.</summary>
    public static int GetLevelIdRequireExplore(int levelID) => StaticDataInterface.Level.GetChapter(levelID)?.LevelProgress ?? 0;

    /// <summary>Whether a level can be fought. Only with isShow it must also be the next one.</summary>
    public static bool IsUnlockLevelID(int levelID, bool isShow)
    {
        // A level without a row asks for 0, so exploration does not hold it back.
        var needed = GetLevelIdRequireExplore(levelID);
        // Without isShow the order of levels is not looked at, so a true answer here does not mean
        // that the level is next.
        if (!isShow) return UserModel.Instance.mSailExplore >= needed;
        // Missing exploration is reported first, so only one tip appears even if both rules fail.
        // The second rule wants exactly the next level: if that is 7, both 6 and 8 are refused,
        // including a level already passed.
        if (UserModel.Instance.mSailExplore < needed) DialogManager.Instance.AddTipDialog($"需要探索度达到{needed}才可解锁");
        else if (levelID != UserModel.Instance.mUnlcokLevelID) DialogManager.Instance.AddTipDialog("请先挑战前面的关卡");
        else return true;
        return false;
    }
}
