/*
 * Keeps the diary of one voyage: when things happened first, how long tasks held, and figures for
 * each sea. Figures go into the last entry of Seas, which Now returns, until EndSea fills in the
 * closing values and adds a new one. Several methods record only the difference since an earlier
 * call, so the moment of the call decides which source, wait or sea gets it. Fought closes a sea
 * by itself when a won fight off the route ends the chapter.
 */
namespace Dragonship.Bot;

/// <summary>Writes down when what happened.</summary>
sealed class Logbook(bool isTalkative)
{
    static readonly string[] goods = [Constant.Gold_ID, Constant.Wood_ID, Constant.Food_ID];

    readonly HashSet<SailRouteEventType> stops = [];
    /// <summary>
    /// Totals at the last call of Earned, in the order of goods. They start at zero, so the first
    /// source is also credited with whatever the player began with.
    /// </summary>
    readonly long[] counted = new long[SeaEntry.Goods];
    /// <summary>
    /// The first three are minutes of the voyage; wayBefore is the part of the running route's
    /// distance that earlier seas already have.
    /// </summary>
    double lastPurchase, lastTask, lastRound, wayBefore;

    static UserModel Player => UserModel.Instance;
    /// <summary>
    /// Amounts are divided by this to be comparable between seas: with a TimeGold of 50, 200 wood
    /// count as 4.
    /// </summary>
    static double Unit => StaticDataInterface.Chapter.GetChapter(Player.mUnlockChapterID)!.TimeGold;
    SeaEntry Now => Seas[^1];

    public List<SeaEntry> Seas { get; } = [new()];

    /// <summary>The minute of everything that happened for the first time.</summary>
    public Dictionary<string, double> Firsts { get; } = [];

    /// <summary>The main tasks that are done, and for how many minutes each one held the chain.</summary>
    public List<(string Id, double Minutes)> Tasks { get; } = [];

    /// <summary>What the player would like next and cannot pay.</summary>
    public Wish? Wants { get; set; }

    public void Say(string text)
    {
        if (isTalkative) Console.WriteLine(FormattableString.Invariant($"{Voyage.Minute,6:0.0} {text}"));
    }

    public void Note(string first)
    {
        // TryAdd keeps the earliest minute and refuses later ones, so callers may note the same
        // thing every round.
        if (Firsts.TryAdd(first, Voyage.Minute)) Say(first);
    }

    // ---- at sea

    public bool HasSeen(SailRouteEventType stop) => stops.Contains(stop);

    public void Saw(SailRouteEventType stop)
    {
        Now.Islands++;
        Note("first island");
        // Add is false for a kind already known, so the count is compared only when the set has
        // grown.
        if (stops.Add(stop) && stops.Count == StaticDataInterface.SailEvent.Rows.Count) Note("every stop and small game");
    }

    /// <summary>The route ends with the sitting.</summary>
    public void LeaveRoute()
    {
        // If a sea ended at distance 300 and the route ends at 450, the new sea gets only 150.
        Now.Way += RunningManager.Instance.mSailRouteInfo.distance - wayBefore;
        wayBefore = 0;
    }

    /// <summary>Looks at the ship once a round.</summary>
    public void LookAround()
    {
        if (BattleShipObjectData.IsBuilt(ShipBuildType.Rudder)) Note("the ship moves");
        if (Player.mGunSlotInfos.Values.Any(slot => slot.gunLevel > 0)) Note("first gun");
        if (Player.mMyHeroInfos.Count > 1) Note("second crew member");
        if (Player.mMyGunInfos.Count > 1) Note("gun drawn");
        if (Player.mShipBuildInfos.Any(facility => (int)facility.Key > 2000 && facility.Value.buildLevel > 0)) Note("first cabin");
    }

    /// <summary>Why the next fight must wait, since the last round.</summary>
    public void WaitsFor(string what)
    {
        // Time since the last call or the last fight, whichever was later, because Fought moves
        // lastRound too.
        var passed = Voyage.Minute - lastRound;
        Now.Waits[what] = Now.Waits.GetValueOrDefault(what) + passed;
        // The same minutes are also booked on the good that the wish lacks, so Waits and Missing
        // overlap and must not be added up.
        if (Wants?.Shortage is { } missing) Now.Missing[missing] = Now.Missing.GetValueOrDefault(missing) + passed;
        lastRound = Voyage.Minute;
    }

    // ---- goods

    /// <summary>All that came since the last call came from here.</summary>
    public void Earned(string source)
    {
        if (!Now.Sources.TryGetValue(source, out var sums)) Now.Sources.Add(source, sums = new double[SeaEntry.Goods]);
        for (var i = 0; i < SeaEntry.Goods; i++)
        {
            var total = Player.mTotalProps.GetValueOrDefault(goods[i]);
            // A gain is measured in the Unit of the moment it is booked; earlier sums are not
            // converted when the chapter changes.
            sums[i] += (total - counted[i]) / Unit;
            counted[i] = total;
        }
    }

    public void Bought(string what)
    {
        Now.Purchases++;
        // lastPurchase survives the end of a sea, so a gap across two seas counts whole in the
        // later one.
        Now.LongestWait = Math.Max(Now.LongestWait, Voyage.Minute - lastPurchase);
        lastPurchase = Voyage.Minute;
        Say($"{what}   [coins {Wish.Have(Constant.Gold_ID)} wood {Wish.Have(Constant.Wood_ID)} food {Wish.Have(Constant.Food_ID)}]");
    }

    public void Promoted()
    {
        Bought($"ship stage {Player.mShipStage}");
        Note("new ship");
        // Zero means no new ship yet, so only the first promotion in a sea is kept, in minutes
        // since that sea began.
        if (Now.ShipAfter == 0) Now.ShipAfter = Voyage.Minute - Now.From;
    }

    /// <summary>The running main task is done, and its reward about to be taken.</summary>
    public void TaskDone()
    {
        Say($"task done: {Player.mMainTaskID} {StaticDataInterface.Task.GetDiscription(Player.mMainTaskID)}");
        // Reads the running task's ID, so it must come before the next task takes its place.
        Tasks.Add((Player.mMainTaskID!, Voyage.Minute - lastTask));
        lastTask = Voyage.Minute;
    }

    // ---- fights

    public void Fought(Fight fight)
    {
        var level = StaticDataInterface.Level.GetChapter(fight.Level)!;
        Say(FormattableString.Invariant($"{(fight.IsWon ? "WON " : "LOST")} {level.Name} {fight.Seconds:0} s, hull {fight.Hull:0%}, power {fight.Power:0} of {level.TargetAttributeScore}"));
        // Restarts the waiting clock, or the next WaitsFor would count the time up to this fight
        // as waiting.
        lastRound = Voyage.Minute;
        // The order of the cases matters: both kinds of route fights are caught first, so the last
        // two see only fights off the route.
        switch (fight)
        {
            case { IsOnRoute: true, IsWon: true }: Now.RouteWon++; break;
            case { IsOnRoute: true }: Now.RouteLost++; break;
            case { IsWon: false }: Now.Lost++; break;
            default:
                Now.Won++;
                Note("first victory");
                (Now.Power, Now.Advised) = (fight.Power, level.TargetAttributeScore);
                if (Player.mChapterState == ChapterState.WaitEnd || Player.HasPassedAllChapters()) EndSea();
                break;
        }
    }

    /// <summary>Closes the entry of the sea.</summary>
    public void EndSea()
    {
        // Read first and stored after LeaveRoute, which sets wayBefore to 0. The route goes on,
        // and the next sea must count from here.
        var way = RunningManager.Instance.mSailRouteInfo.distance;
        LeaveRoute();
        wayBefore = way;
        Now.To = Voyage.Minute;
        Now.Stage = Player.mShipStage;
        Now.GunPower = GetGunPower();
        Now.Damage = GetDamage();
        Now.Hull = RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp);
        Now.Left = [.. goods.Select(id => Wish.Have(id) / Unit)];
        // Slots without a gun count as level 0 and pull the average down. Average throws if there
        // are no slots at all.
        Now.Guns = Player.mGunSlotInfos.Values.Average(slot => slot.gunLevel);
        Now.Deck = Player.mShipBuildInfos.Values.Where(facility => (int)facility.buildTypeID < 1000).Average(facility => facility.buildLevel);
        Now.Crew = Player.mMyHeroInfos.Count;
        // From here on Now is the new entry, so everything about the finished sea must be written
        // above.
        Seas.Add(new() { From = Voyage.Minute });
        Note($"sea {Seas.Count}");
    }

    /// <summary>The guns' part of 战力.</summary>
    public static double GetGunPower() => Player.mGunSlotInfos.Keys.Sum(slot => RunningManager.Instance.CurFightPower - GameFunction.GetShipFightPower(slot, ""));

    /// <summary>What guns and skills could do in a second.</summary>
    static double GetDamage()
    {
        var data = GameFunction.GetBattleData(Player.mUnlcokLevelID, BattleType.LevelId);
        // Damage times average critical gain, per cooldown: 100 damage, chance 0.2, addition 0.5
        // and 2 s give 100 * 1.1 / 2 = 55.
        var guns = data.gunDataInfos.Values.Where(gun => gun.gunLevel > 0).Sum(gun => gun.attributes[AttributeType.GunDamage]
            * (1 + gun.attributes[AttributeType.CritProbability] * gun.attributes[AttributeType.CritDamageAddition]) / gun.attributes[AttributeType.GunCoolCD]);
        // Each hero counts with twice his attack per cooldown of his first skill: attack 50 and 10
        // s give 10.
        return guns + data.heroDataInfos.Values.Sum(hero => 2 * hero.attributes[AttributeType.Attack]
            / StaticDataInterface.Skill.GetSkillByID(StaticDataInterface.Hero.GetData(hero.heroID)!.Skill1)!.CD);
    }
}
