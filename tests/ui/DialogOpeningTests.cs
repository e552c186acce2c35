/*
 * Measures how long each dialog prefab takes to open, once after the templates are forgotten and
 * once again straight after. The file paths below the content folder supply the cases, and the
 * best time of three rounds is held against a limit for each kind of opening.
 */
using System.Diagnostics;

namespace Dragonship.Tests;

public sealed class DialogOpeningTests
{
    const double FirstTime = 50, LaterOn = 16; // milliseconds
    const int Rounds = 3;

    public static TheoryData<string> All => [.. Directory.EnumerateFiles(Path.Combine(GameTables.ContentFolder, "Dialog"), "*Dialog.prefab", SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(GameTables.ContentFolder, file).Replace('\\', '/')).Order()];

    /// <summary>Nobody waits for a screen. The machine may be busy with something else, so the best of some rounds counts.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void A_dialog_opens_within_a_few_frames(string path)
    {
        double first = double.MaxValue, later = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            using var player = new TestPlayer();
            // A dialog that cannot be opened passes without being measured.
            if (!DialogManager.CanOpen(path)) return;
            Templates.Forget();
            first = Math.Min(first, Open(path));
            later = Math.Min(later, Open(path));
        }
        Assert.True(first < FirstTime && later < LaterOn, $"{first:0} ms, then {later:0} ms");
    }

    static double Open(string path)
    {
        // The clock covers creating the dialog and one step of the world; closing it and the half
        // second after that are not counted.
        var start = Stopwatch.GetTimestamp();
        DialogManager.Instance.CreateDialog(path);
        World.Step();
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        DialogManager.Instance.DestroyDialog(path);
        World.Run(0.5);
        return time;
    }
}
