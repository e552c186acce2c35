using static System.FormattableString;

namespace Dragonship.Bot;

/// <summary>
/// Whether 战力 is right for every ship. Players who put guns, hull or crew first sail ahead, and each fight of the voyage is tried with the ship
/// that each of them had when he first had a little more than it asks for.
/// </summary>
static class Mixes
{
    const double Margin = 1.05;

    /// <summary>Of each kind.</summary>
    const int Players = 3;

    static readonly string[] kinds = ["ordinary", "boss", "raid", "elite"];

    public static void Print(int firstSea, int lastSea, int rounds)
    {
        StaticDataInterface.Init();
        var levels = StaticDataInterface.Level.Rows.Where(row => row.Id / 100000 < 3 && row.Id / 100 % 100 >= firstSea && row.Id / 100 % 100 <= lastSea).ToList();
        var leanings = Enum.GetValues<Strength>();
        var fleets = leanings.Select(leaning => Enumerable.Range(1, Players).Select(player => Sail(100 * player, leaning, levels, lastSea)).ToList()).ToList();
        var sums = kinds.ToDictionary(kind => kind, _ => leanings.Select(_ => new List<Fight>()).ToArray());

        Console.WriteLine($"| fight | asks for | {string.Join(" | ", leanings)} |\n|---|---|{string.Concat(leanings.Select(_ => "---|"))}");
        foreach (var row in levels)
        {
            var fights = fleets.ConvertAll(fleet => Proof.Try([.. fleet.Select(ships => ships.GetValueOrDefault(row.Id)).OfType<UserModel>()], row.Id, rounds));
            foreach (var (i, tries) in fights.Index()) sums[KindOf(row.Id)][i].AddRange(tries);
            Console.WriteLine($"| {row.Id} {row.Name} | {row.TargetAttributeScore} | {string.Join(" | ", fights.Select(Describe))} |");
        }
        foreach (var (kind, fights) in sums) Console.WriteLine($"| **{kind}** | | {string.Join(" | ", fights.Select(Describe))} |");
        Console.WriteLine($"| guns, hull, crew | | {string.Join(" | ", fleets.Select(DescribeMakeUp))} |");
    }

    static string KindOf(int level) => kinds[(level / 10000) switch { 10 => level % 100 == Proof.LevelsPerSea ? 1 : 0, 20 => 2, _ => 3 }];

    static string Describe(List<Fight> fights) => fights.Count == 0 ? "" : Invariant($"{Proof.Won(fights):0%}, hull {fights.Average(fight => fight.Hull):0%}");

    /// <summary>The ship that a player had when he was ready for each level; none for the last ones if the voyage ends before.</summary>
    static Dictionary<int, UserModel> Sail(int seed, Strength leaning, List<Static_Level_t> levels, int lastSea)
    {
        var ships = new Dictionary<int, UserModel>();
        var ahead = new Queue<Static_Level_t>(levels.OrderBy(row => row.TargetAttributeScore));
        new Captain(seed, false, leaning) { Courage = Margin, CannotSink = true, Look = Look }.Play(lastSea);
        return ships;

        void Look()
        {
            if (!Captain.HasGun) return;
            while (ahead.TryPeek(out var row) && RunningManager.Instance.CurFightPower >= Margin * row.TargetAttributeScore)
                ships.Add(ahead.Dequeue().Id, Voyage.Copy(UserModel.Instance));
        }
    }

    static string DescribeMakeUp(List<Dictionary<int, UserModel>> fleet)
    {
        double guns = 0, hull = 0, count = 0;
        foreach (var ship in fleet.SelectMany(ships => ships.Values))
        {
            Voyage.Begin(1, ship);
            var power = RunningManager.Instance.CurFightPower;
            guns += Logbook.GetGunPower() / power;
            hull += RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp) / (1 - RunningManager.Instance.GetShipAttribute(AttributeType.AvoidInjury)) / power;
            count++;
        }
        return Invariant($"{guns / count:0%}, {hull / count:0%}, {1 - (guns + hull) / count:0%}");
    }
}
