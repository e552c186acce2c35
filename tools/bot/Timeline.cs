/*
 * Turns the logbook of a played game into Markdown tables on the console, followed by figures laid
 * out for Ladders.cs. Print picks the finished seas once, and the sea tables and ladders all read
 * that one list, so a row number means the same sea throughout. The small helpers below it format
 * single cells. Fractions go through Invariant, which keeps the decimal point whatever the
 * machine's culture.
 */
using static System.FormattableString;

namespace Dragonship.Bot;

/// <summary>Prints a logbook as tables.</summary>
static class Timeline
{
    /// <summary>How many minutes each sea should take.</summary>
    static readonly double[] aims = [14, 36, 48, 54, 58, 62, 66, 72, 80, 88];

    public static void Print(Logbook log)
    {
        // A sea still under way has To at 0, which would make its minutes negative. The position
        // in this list also picks the entry of aims, so it may hold ten seas at most.
        var seas = log.Seas.Where(sea => sea.IsOver).ToList();
        Console.WriteLine("| minute | first |\n|---|---|");
        foreach (var (what, minute) in log.Firsts.OrderBy(first => first.Value)) Console.WriteLine(Invariant($"| {minute:0.0} | {what} |"));

        Console.WriteLine("\n| sea | minutes (aim) | from – to | ship, new after | won, lost | on the way | power / advised | by guns | guns, deck | crew | islands "
            + "| purchases, longest wait | waited for | missing | earned | left |\n|---|---|---|---|---|---|---|---|---|---|---|---|---|---|---|---|");
        foreach (var (i, sea) in seas.Index())
            Console.WriteLine(Invariant($"| {i + 1} | {sea.Minutes:0} ({aims[i]}) | {sea.From:0} – {sea.To:0} | {sea.Stage}, {sea.ShipAfter:0} min ")
                + Invariant($"| {sea.Won}, {sea.Lost} | {sea.RouteWon}, {sea.RouteLost} ")
                + Invariant($"| {sea.Power:0} / {sea.Advised:0} | {sea.GunPower / sea.Power:0%} | {sea.Guns:0}, {sea.Deck:0} | {sea.Crew} | {sea.Islands} | {sea.Purchases}, {sea.LongestWait:0.0} min ")
                + Invariant($"| {Shares(sea.Waits)} | {Shares(sea.Missing)} | {sea.Income:0} | {Numbers(sea.Left)} |"));

        var slowest = log.Tasks.OrderByDescending(task => task.Minutes).Take(10).Select(task => Invariant($"{task.Id} {task.Minutes:0}"));
        Console.WriteLine($"\n{log.Tasks.Count} main tasks done; most minutes took {string.Join(", ", slowest)}");

        Console.WriteLine("\n| sea | coins, wood, food came from |\n|---|---|");
        foreach (var (i, sea) in seas.Index())
            Console.WriteLine($"| {i + 1} | {string.Join("; ", sea.Sources.OrderByDescending(source => source.Value.Sum()).Take(8).Select(source => $"{source.Key} {Numbers(source.Value)}"))} |");

        // Sums are divided by sums, so a long sea weighs more than a short one.
        Console.WriteLine(Invariant($"""

            for Ladders.cs, from the second entry on:
              power   {Ladder(sea => sea.Power)}
              damage  {Ladder(sea => sea.Damage)}
              hull    {Ladder(sea => sea.Hull)}
            a minute: {seas.Sum(sea => sea.Way) / seas.Sum(sea => sea.Minutes):0} of the way, {seas.Sum(sea => sea.Islands) / seas.Sum(sea => sea.Minutes):0.00} islands
            """));

        string Ladder(Func<SeaEntry, double> of) => string.Join(", ", seas.Select(sea => Round(of(sea))));
    }

    static string Numbers(double[] goods) => string.Join(", ", goods.Select(count => Invariant($"{count:0}")));
    /// <summary>
    /// Gives minutes, not percentages, of the three largest entries; an empty dictionary leaves the
    /// cell blank.
    /// </summary>
    static string Shares(Dictionary<string, double> minutes) => string.Join(", ", minutes.OrderByDescending(part => part.Value).Take(3).Select(part => Invariant($"{part.Key} {part.Value:0}")));

    static string Round(double value)
    {
        // The step is half a unit of the second digit: 1234 gives 50, and so 1250. The logarithm
        // needs a value above zero.
        var step = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1) / 2;
        return Invariant($"{Math.Round(value / step) * step:0}");
    }
}
