using static System.FormattableString;

namespace Dragonship.Bot;

/// <summary>
/// Finds by trial how strong the enemies of each level should be for the ships that sensible players have there. It prints by how much to
/// multiply the numbers that Ladders.cs holds under "thumb".
/// </summary>
static class Tuner
{
    /// <summary>Three times as many as the proof has, so that the numbers fit nobody's luck.</summary>
    public const int Players = 9;

    const int Rounds = 2;

    /// <summary>How many seconds the boss of each sea should live. His followers come in the first half of them.</summary>
    static readonly double[] bossLives = [42, 45, 55, 60, 60, 60, 62, 65, 75, 75];

    public static void Print(List<List<UserModel>> levels, int firstSea)
    {
        foreach (var ships in levels.Skip(Math.Max(1, (firstSea - 1) * Proof.LevelsPerSea))) // the very first fight is a lesson
        {
            var level = ships[0].mUnlcokLevelID;
            var (sea, isBoss) = (level / 100 % 100, level % 100 == Proof.LevelsPerSea);
            var health = isBoss ? FindBossHealth(ships, level, bossLives[sea - 1]) : FindHealth(ships, level);
            Console.WriteLine(Invariant($"[{level}] = ({health:0.00}, {FindBite(Record(ships, level, health, Rounds), sea, isBoss):0.00})"));
        }
    }

    /// <summary>Enemies last so long that a fight takes a fifth longer than they need to come.</summary>
    static double FindHealth(List<UserModel> ships, int level)
    {
        var most = 1.2 * GetSeconds(0.02);
        return Search(0.5, 2, 3, health => GetSeconds(health) <= most);

        double GetSeconds(double health) => Record(ships, level, health, 1).Average(trial => trial.Fight.Seconds);
    }

    static double FindBossHealth(List<UserModel> ships, int level, double life)
    {
        double health = 1;
        for (var step = 0; step < 2; step++)
        {
            // The middle one counts: one lucky gun must not make the boss hard for all.
            var lives = Record(ships, level, health, 1).Select(trial => trial.Fight.Boss?.Life ?? trial.Fight.Seconds).Order();
            health *= life / lives.ElementAt(ships.Count / 2);
        }
        return health;
    }

    /// <summary>The first sea lets everybody pass. Later an ordinary fight leaves scratches, and a boss takes half the hull and may sink the unlucky.</summary>
    static double FindBite(List<Trial> trials, int sea, bool isBoss)
    {
        var (won, hull, lowest) = (sea, isBoss) switch
        {
            (1, false) => (1.0, .88, .7),
            (1, true) => (1.0, .6, .35),
            (2, false) => (1.0, .8, .25),
            (2, true) => (1.0, .58, .05),
            (_, false) => (1.0, .76, .1),
            _ => (.8, .53, 0.0),
        };
        return Search(0.1, 10, 10, bite =>
        {
            var ends = trials.ConvertAll(trial => trial.Replay(bite));
            return ends.Count(end => end.Lowest > lowest) >= won * ends.Count && ends.Average(end => end.Hull) >= hull;
        });
    }

    static List<Trial> Record(List<UserModel> ships, int level, double health, int rounds) =>
        [.. from ship in ships from round in Enumerable.Range(1, rounds) select new Trial(ship, level, health, 100 + round)];

    /// <summary>The factor between two at which good turns bad, by halving steps.</summary>
    static double Search(double least, double most, int steps, Func<double, bool> isGood)
    {
        for (; steps > 0; steps--)
        {
            var middle = Math.Sqrt(least * most);
            if (isGood(middle)) least = middle;
            else most = middle;
        }
        return Math.Sqrt(least * most);
    }
}
