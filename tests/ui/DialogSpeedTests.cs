namespace Dragonship.Tests;

public sealed class DialogSpeedTests
{
    const int Rounds = 4;

    /// <summary>Every dialog that there is opens without a fault, and before the player would call it a wait; later in a few frames.</summary>
    [Fact]
    public void Every_dialog_opens_at_once()
    {
        Faults.Expect("不存在的"); // nobody tells them what to show
        var first = new Dictionary<string, double>();
        var later = new Dictionary<string, double>();
        // The best of some rounds, for the first one also compiles the program.
        for (var round = 0; round < Rounds; round++)
        {
            using var player = new TestPlayer();
            _ = DialogManager.Instance;
            Templates.Forget();
            foreach (var path in Templates.Paths.Where(path => path.StartsWith("Dialog/") && path.EndsWith("Dialog.prefab")))
            {
                Note(first, path, Open(path));
                Note(later, path, Open(path));
            }
        }
        Assert.NotEmpty(first);
        var slow = first.Where(dialog => dialog.Value > 200).Select(dialog => $"{dialog.Key}: {dialog.Value:0} ms")
            .Concat(later.Where(dialog => dialog.Value > 50).Select(dialog => $"{dialog.Key} again: {dialog.Value:0} ms"));
        Assert.Empty(slow);
    }

    static double Open(string path)
    {
        var taken = Effort.Of(() =>
        {
            DialogManager.Instance.CreateDialog(path);
            World.Step();
        });
        DialogManager.Instance.DestroyAllDialog();
        World.Run(0.5);
        return taken;
    }

    static void Note(Dictionary<string, double> times, string path, double taken) => times[path] = Math.Min(taken, times.GetValueOrDefault(path, double.MaxValue));
}
