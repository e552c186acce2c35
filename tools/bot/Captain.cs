namespace Dragonship.Bot;

/// <summary>Plays as a sensible person does: builds what it can pay, sails on, and fights when the ship is ready.</summary>
sealed class Captain
{
    /// <summary>The part of the advised power with which a sensible player dares to fight.</summary>
    public const double UsualCourage = 0.95;

    /// <summary>Seconds after which it tries all the same.</summary>
    const double Patience = 900;

    const double SecondsPerHint = 7, MostHours = 30;

    /// <summary>An hour a day.</summary>
    const double SecondsPerDay = 3600;

    readonly Quartermaster quartermaster;
    readonly Islands islands;
    double beatenPower, lastTry;
    readonly int seed;
    int heard, days;

    static UserModel Player => UserModel.Instance;

    /// <summary>The task that runs; the last ones come after the last boss.</summary>
    public static Static_Task_t? MainTask => StaticDataInterface.Task.GetTask(Player.mMainTaskID);

    public static bool HasGun => Player.mGunSlotInfos.Values.Any(slot => slot.gunLevel > 0);

    public Logbook Logbook { get; }

    public double Courage { get; init; } = UsualCourage;

    /// <summary>Called with the player's save before the first try of each level.</summary>
    public Action<UserModel>? BeforeLevel { get; init; }

    /// <summary>Called again and again while he sails, also between two purchases.</summary>
    public Action? Look { get; init; }

    /// <summary>The fights that lead on are won whatever happens, to see what ships come of the voyage alone.</summary>
    public bool CannotSink { get; init; }

    public Captain(int seed, bool isTalkative, Strength leaning = Strength.Even)
    {
        Voyage.Begin(seed);
        Logbook = new(isTalkative);
        this.seed = seed;
        NoticeBarrels();
        quartermaster = new(Logbook, leaning);
        islands = new(Logbook);
    }

    void NoticeBarrels()
    {
        var salvaged = Outside.Salvaged;
        Outside.Salvaged = (id, count) =>
        {
            salvaged?.Invoke(id, count);
            Logbook.Note("first barrel");
        };
    }

    public void Play(int seas)
    {
        Hands.Work(30); // the title, two lines of talk
        while ((Player.HasPassedAllChapters() ? MainTask != null : Player.mUnlockChapterID <= seas) && Voyage.Minute < MostHours * 60)
        {
            Logbook.Earned("sea");
            Harvest.Take(Logbook);
            Logbook.Earned("rewards");
            quartermaster.Shop(Look);
            Look?.Invoke();
            Logbook.Earned("sea");
            Logbook.LookAround();
            Listen();
            if (Voyage.Sitting > SecondsPerDay) Sleep();
            else if (Islands.IsThere) islands.Land();
            else if (Player.mChapterState == ChapterState.WaitEnd) islands.GoTo((int)SailRouteEventType.ChapterFinish);
            else if (!Player.HasPassedAllChapters() && IsReady()) FightNext();
            else if (ChooseDungeon() is { } dungeon) Enter(dungeon);
            else if (Player.mShipCompassTimes > 0 && GameFunction.IsUnlockFunctionCompass(false)) islands.Explore();
            else Hands.Work(10);
        }
    }

    void Sleep()
    {
        Logbook.LeaveRoute();
        Voyage.Sleep(seed + ++days);
        NoticeBarrels();
        Logbook.Say($"day {days + 1}");
    }

    /// <summary>A dungeon that is open today and not too hard.</summary>
    static Static_Dungeon_t? ChooseDungeon() =>
        !GameFunction.IsUnlockFunctionDungeon(false) ? null : StaticDataInterface.Dungeon.Rows.LastOrDefault(row =>
            Player.mDungeonInfos.GetValueOrDefault(row.Type) is { } info && StaticDataInterface.DungeonType.GetDungeonTypeTypeData(row.Type) is { } type
            && Player.mUnlcokLevelID > type.UnlockLevelID && info.entryTimes < type.EntryTimes && info.unlockDiff >= row.Difficult
            && RunningManager.Instance.CurFightPower >= Utils.ParseLongStrings(row.RecommendFightPower)[0]);

    void Enter(Static_Dungeon_t dungeon)
    {
        BattleChapterData? data = null;
        ApiHelper.StartDungeon(dungeon.ID, (_, fight) => data = fight);
        if (data == null) return;
        var fight = Fight.Run(data);
        Logbook.Earned("dungeons");
        Logbook.Fought(fight);
        Logbook.Note("first dungeon");
    }

    /// <summary>The tutorial talks as the voyage goes on.</summary>
    void Listen()
    {
        var told = StaticDataInterface.Guide.Rows.Count(row => row.RequireStage < Player.mUnlcokLevelID);
        if (told > heard) Hands.Work((told - heard) * SecondsPerHint);
        heard = told;
    }

    bool IsReady()
    {
        if (!GameFunction.IsUnlockLevelID(Player.mUnlcokLevelID, false) || !HasGun)
        {
            Logbook.WaitsFor("the way");
            return false;
        }
        var advised = StaticDataInterface.Level.GetChapter(Player.mUnlcokLevelID)!.TargetAttributeScore;
        if (RunningManager.Instance.CurFightPower >= Math.Max(advised * Courage, beatenPower * 1.05) || Voyage.Seconds > lastTry + Patience) return true;
        Logbook.WaitsFor("strength");
        return false;
    }

    void FightNext()
    {
        BattleChapterData? data = null;
        ApiHelper.StartBattle(Player.mUnlcokLevelID, (_, fight) => data = fight);
        if (data == null) return;
        if (beatenPower == 0) BeforeLevel?.Invoke(Voyage.Copy(Player));
        if (CannotSink) data.shipAttributes[AttributeType.MaxHp] *= 1000;
        var fight = Fight.Run(data);
        Logbook.Earned("fights");
        Logbook.Fought(fight);
        lastTry = Voyage.Seconds;
        beatenPower = fight.IsWon ? 0 : fight.Power;
    }
}
