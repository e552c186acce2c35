namespace Dragonship.Bot;

/// <summary>One fight from the approach to the way back.</summary>
/// <param name="IsOnRoute">Not one of the fights that lead on to the next sea.</param>
/// <param name="Power">What the ship had.</param>
/// <param name="Hull">The part of the hull that was left.</param>
sealed record Fight(int Level, bool IsOnRoute, float Power, bool IsWon, double Seconds, double Hull)
{
    const double ReadingTime = 4;

    /// <summary>After this time nobody will win any more.</summary>
    public const double MostSeconds = 600;

    /// <summary>Null unless the fight was won against a boss.</summary>
    public BossEnd? Boss { get; init; }

    /// <param name="look">Called between two taps.</param>
    public static Fight Run(BattleChapterData data, double patience = MostSeconds, Action? look = null)
    {
        var (sea, ship, begin, power) = (Voyage.Sea, Voyage.Ship, World.Time, RunningManager.Instance.CurFightPower);
        sea.StopShipAllAct();
        sea.mCurBattleChapterData = data;
        sea.mIsAutoFight = GameFunction.IsUnlockFunctionBattleSkill(false);
        sea.mScene.StartFight(true);
        double? came = null, sank = null;
        Hands.Work(patience, () =>
        {
            if (sea.mBossData != null) came ??= World.Time;
            if (sea.mBossData is { IsDead: true }) sank ??= World.Time;
            look?.Invoke();
            return sea.mIsGameFinish;
        });
        if (!sea.mIsGameFinish && patience >= MostSeconds) Log.Error($"Level {data.levelID}: nobody wins");
        var isWon = sea.mIsGameFinish && sea.mBattleResult != 0;
        if (!sea.mIsGameFinish) sea.GameFinish(true, false);

        var hull = isWon ? ship.GetCurHp() / ship.AttributeComponent.GetAbilityByType(AttributeType.MaxHp) : 0;
        var fight = new Fight(sea.mCurSelectChapter, data.battleType != BattleType.LevelId, power, isWon, World.Time - begin, hull)
        {
            Boss = isWon && sank is { } death ? new(death - came!.Value, World.Time - death) : null,
        };
        World.Run(ReadingTime);
        DialogManager.Instance.DestroyAllDialog();
        if (isWon && data.battleType != BattleType.Dungeon)
        {
            ship.StartExit(1);
            for (var end = World.Time + MostSeconds; !sea.mIsSail && World.Time < end;) World.Step();
            if (!sea.mIsSail) Log.Error($"Level {data.levelID}: the ship does not come back");
        }
        else Leave(data);
        DialogManager.Instance.DestroyAllDialog();
        return fight;
    }

    static void Leave(BattleChapterData data)
    {
        var sea = Voyage.Sea;
        if (data.battleType == BattleType.LevelId) ApiHelper.EndBattle(data.levelID, false, 1, null); // a dungeon has paid when its result opened
        sea.mScene.mSeaSceneObject.SetActive(true);
        sea.SailStart();
        sea.mScene.EndFight();
        sea.StopShipAllAct();
        Voyage.Ship.Revive();
        sea.ResetAllTurretAngle();
    }
}
