using static System.FormattableString;

namespace Dragonship.Bot;

/// <summary>
/// Finds by trial how strong the enemies of each level should be for the ships that sensible players have there. It prints by how much to
/// multiply the numbers that Ladders.cs holds under "thumb".
/// </summary>
static class Tuner
{
    public static void Print(int firstSea, int lastSea)
    {
        foreach (var ships in Proof.GetShips(lastSea).Skip((firstSea - 1) * Proof.LevelsPerSea))
        {
            var level = ships[0].mUnlcokLevelID;
            var (sea, number) = (level / 100 % 100, level % 100);
            var health = FindHealth(ships, level, number == Proof.LevelsPerSea ? 1.3 : 1.2);
            Console.WriteLine(Invariant($"[{level}] = ({health:0.00}, {FindBite(ships, level, health, sea, number):0.00})"));
        }
    }

    /// <summary>Enemies last so long that a fight takes so many times as long as they need to come.</summary>
    static double FindHealth(List<UserModel> ships, int level, double stretch)
    {
        const float unsinkable = 1000;
        var most = GetSeconds(0.02, Fight.MostSeconds) * stretch;
        return Search(0.25, 4, 4, health => GetSeconds(health, 1.2 * most) <= most);

        double GetSeconds(double health, double patience) => Proof.Try(ships, level, 1, (row, data) =>
        {
            row.EnemyInitialHPkPower *= (float)health;
            data.shipAttributes[AttributeType.MaxHp] *= unsinkable;
        }, patience).Average(fight => fight.Seconds);
    }

    /// <summary>The first sea lets everybody pass; later most fights are won, and few without a scratch.</summary>
    static double FindBite(List<UserModel> ships, int level, double health, int sea, int number)
    {
        var won = sea == 1 ? 1 : sea == 2 ? 0.85 : 0.8;
        var hull = Math.Max(0.35, 0.9 - 0.15 * (sea - 1) - 0.04 * number);
        return Search(0.25, 4, 4, bite =>
        {
            var fights = Proof.Try(ships, level, 2, (row, _) =>
            {
                row.EnemyInitialHPkPower *= (float)health;
                row.EnemyInitialAtkPower *= (float)bite;
            });
            return Proof.Won(fights) >= won && fights.Average(fight => fight.Hull) >= hull;
        });
    }

    /// <summary>The greatest factor between two that is still good, by halving steps.</summary>
    static double Search(double least, double most, int steps, Func<double, bool> isGood)
    {
        for (; steps > 0; steps--)
        {
            var middle = Math.Sqrt(least * most);
            if (isGood(middle)) least = middle;
            else most = middle;
        }
        return least;
    }
}
