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

    public static void Print(int firstSea, int lastSea, int rounds)
    {
        var levels = GetShips(lastSea);
        Console.WriteLine("| level | power / advised | won | hull left | seconds | neglected | won |\n|---|---|---|---|---|---|---|");
        for (var i = (firstSea - 1) * LevelsPerSea; i < levels.Count; i++)
        {
            var level = levels[i][0].mUnlcokLevelID;
            var (well, neglected) = (Try(levels[i], level, rounds), Try(levels[Math.Max(0, i - LevelsPerSea)], level, rounds));
            var row = StaticDataInterface.Level.GetChapter(level)!;
            Console.WriteLine(Invariant($"| {row.Name} | {well.Average(fight => fight.Power):0} / {row.TargetAttributeScore} | {Won(well):0%} | {well.Average(fight => fight.Hull):0%} ")
                + Invariant($"| {well.Average(fight => fight.Seconds):0} | {neglected.Average(fight => fight.Power):0} | {Won(neglected):0%} |"));
        }
    }

    /// <summary>The ships of several players before each level, up to the end of a sea.</summary>
    public static List<List<UserModel>> GetShips(int lastSea)
    {
        var levels = new List<List<UserModel>>();
        for (var player = 1; player <= Players; player++)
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

    /// <summary>Fights a level so many times with each ship; level and ship may be changed before each fight.</summary>
    public static List<Fight> Try(List<UserModel> ships, int level, int rounds, Action<Static_Level_t, BattleChapterData>? change = null, double patience = Fight.MostSeconds)
    {
        var fights = new List<Fight>();
        foreach (var ship in ships)
            for (var round = 1; round <= rounds; round++)
            {
                Voyage.Begin(round, ship);
                UserModel.Instance.mUnlcokLevelID = level;
                var data = GameFunction.GetBattleData(level, BattleType.LevelId);
                change?.Invoke(StaticDataInterface.Level.GetChapter(level)!, data);
                fights.Add(Fight.Run(data, patience));
            }
        return fights;
    }

    public static double Won(List<Fight> fights) => fights.Average(fight => fight.IsWon ? 1 : 0);
}
