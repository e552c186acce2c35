using static System.FormattableString;

namespace Dragonship.Bot;

/// <summary>
/// Fights levels again and again, with the ships that sensible players have there, and with those that have learned nothing for a whole sea.
/// </summary>
static class Proof
{
    public const int LevelsPerSea = 5;

    /// <summary>How many players sail ahead: each finds other guns and another crew.</summary>
    const int Players = 3;

    /// <param name="levels">The ships before each level.</param>
    public static void Print(List<List<UserModel>> levels, int firstSea, int rounds)
    {
        Console.WriteLine("""
            | level | power / advised | won | hull left | seconds | the boss lives | after his death (most) | neglected | won |
            |---|---|---|---|---|---|---|---|---|
            """);
        for (var i = (firstSea - 1) * LevelsPerSea; i < levels.Count; i++)
        {
            var level = levels[i][0].mUnlcokLevelID;
            var (well, neglected) = (Try(levels[i], level, rounds), Try(levels[Math.Max(0, i - LevelsPerSea)], level, rounds));
            var row = StaticDataInterface.Level.GetChapter(level)!;
            var ends = well.Select(fight => fight.Boss).OfType<BossEnd>().ToList();
            var boss = ends.Count == 0 ? "|" : Invariant($"{ends.Average(end => end.Life):0} | {ends.Average(end => end.Aftermath):0} ({ends.Max(end => end.Aftermath):0})");
            Console.WriteLine(Invariant($"| {row.Name} | {Describe(well, row.TargetAttributeScore)} | {boss} | {neglected.Average(fight => fight.Power):0} | {Won(neglected):0%} |"));
        }
    }

    /// <summary>Each dungeon, with the first ship of each player that has about the advised power.</summary>
    public static void PrintDungeons(List<List<UserModel>> levels, int rounds)
    {
        var voyages = Enumerable.Range(0, levels[0].Count).Select(player => levels.Select(ships => (Ship: ships[player], Power: GetPower(ships[player]))).ToList()).ToList();
        Console.WriteLine("| dungeon | power / advised | won | hull left | seconds |\n|---|---|---|---|---|");
        foreach (var row in StaticDataInterface.Dungeon.Rows.ToList())
        {
            var advised = Utils.ParseLongStrings(row.RecommendFightPower)[0];
            var fights = new List<Fight>();
            foreach (var voyage in voyages)
                for (var round = 1; round <= rounds; round++)
                {
                    Voyage.Begin(round, voyage.FirstOrDefault(step => step.Power >= Captain.UsualCourage * advised, voyage[^1]).Ship);
                    fights.Add(Fight.Run(GameFunction.GetBattleData(row.ID, BattleType.Dungeon)));
                }
            Console.WriteLine($"| {row.ID} {row.Name} | {Describe(fights, advised)} |");
        }

        static float GetPower(UserModel ship)
        {
            Voyage.Begin(1, ship);
            return RunningManager.Instance.CurFightPower;
        }
    }

    static string Describe(List<Fight> fights, long advised) =>
        Invariant($"{fights.Average(fight => fight.Power):0} / {advised} | {Won(fights):0%} | {fights.Average(fight => fight.Hull):0%} | {fights.Average(fight => fight.Seconds):0}");

    /// <summary>The ships of several players before each level, up to the end of a sea.</summary>
    public static List<List<UserModel>> GetShips(int lastSea, int players = Players)
    {
        var levels = new List<List<UserModel>>();
        for (var player = 1; player <= players; player++)
        {
            var ships = new List<UserModel>();
            new Captain(100 * player, false) { BeforeLevel = ships.Add, CannotSink = true }.Play(lastSea);
            foreach (var (i, ship) in ships.Index())
            {
                if (i == levels.Count) levels.Add([]);
                levels[i].Add(ship);
            }
        }
        return levels;
    }

    /// <summary>Fights a level so many times with each ship.</summary>
    public static List<Fight> Try(List<UserModel> ships, int level, int rounds) =>
        [.. from ship in ships from round in Enumerable.Range(1, rounds) select Fight.Run(Prepare(ship, level, round))];

    /// <summary>Puts a ship before a level.</summary>
    public static BattleChapterData Prepare(UserModel ship, int level, int seed)
    {
        Voyage.Begin(seed, ship);
        UserModel.Instance.mUnlcokLevelID = level;
        return GameFunction.GetBattleData(level, level / 100000 == 1 ? BattleType.LevelId : BattleType.Challenge);
    }

    public static double Won(List<Fight> fights) => fights.Average(fight => fight.IsWon ? 1 : 0);
}
