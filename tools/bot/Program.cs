/*
 * Starts the bot from the command line: the first argument chooses a set of test fights or the
 * tuner, and anything else plays a voyage and prints its timeline. The exit code is 0 after a
 * clean run, 1 if faults were caught on the way, and 2 with the help text if an argument cannot be
 * read.
 */
global using Dragonship.Battle;
global using Dragonship.Data;
global using Dragonship.Engine;
global using Dragonship.Framework;
global using Dragonship.Model;
global using Dragonship.Sea;
global using AttributeType = Dragonship.Model.AttributeType;
global using TaskStatus = Dragonship.Model.TaskStatus;
using System.Globalization;
using Dragonship.Bot;

const string Help = """
    ./play --bot [SEAS] [--seed N] [--log]    plays from the first minute to the end of that sea (10) and tells how it went
    ./play --bot fights [FROM] [TO] [TIMES]   fights all levels of these seas with a well-kept ship, and with a neglected one
    ./play --bot dungeons [TIMES]             fights all dungeons with ships of the advised power
    ./play --bot mixes [FROM] [TO] [TIMES]    fights also on the route, with ships that lean on guns, hull or crew
    ./play --bot tune [FROM] [TO]             finds out how strong their enemies should be
    """;

Assets.Folders = ["content", "build/content"];
Log.Least = LogLevel.Error;
Log.Written += (_, text) => Console.Error.WriteLine(text);
using var watch = new FaultWatch();
try
{
    // IndexOf gives -1 without the option, and the seed is 1. A --seed with nothing after it has
    // no default and leads to the help text.
    var seed = Array.IndexOf(args, "--seed") is >= 0 and var at ? Number(at + 1) : 1;
    if (args is ["fights", ..]) Proof.Print(Proof.GetShips(Number(2, 10)), Number(1, 1), Number(3, 2));
    else if (args is ["mixes", ..]) Mixes.Print(Number(1, 1), Number(2, 10), Number(3, 2));
    else if (args is ["dungeons", ..]) Proof.PrintDungeons(Proof.GetShips(10), Number(1, 2));
    else if (args is ["tune", ..]) Tuner.Print(Proof.GetShips(Number(2, 10), Tuner.Players), Number(1, 1));
    else
    {
        // An unknown word also lands here, fails to parse as a number and so brings up the help.
        var seas = args is [var first, ..] && !first.StartsWith("--") ? Number(0) : 10;
        var captain = new Captain(seed, args.Contains("--log"));
        captain.Play(seas);
        Timeline.Print(captain.Logbook);
    }
    // Faults collected during the run do not stop it; they are reported at the end, each by its
    // first line.
    var faults = watch.Take();
    foreach (var fault in faults) Console.Error.WriteLine($"The bot met a fault: {fault.Split('\n')[0]}");
    return faults.Length == 0 ? 0 : 1;
}
catch (FormatException)
{
    Console.Error.WriteLine(Help);
    return 2;
}

// The default stands in only for a missing argument. One that is there must be a number, so
// "fights --log" ends in the help.
int Number(int at, int? otherwise = null) => at < args.Length ? int.Parse(args[at], CultureInfo.InvariantCulture) : otherwise ?? throw new FormatException();
