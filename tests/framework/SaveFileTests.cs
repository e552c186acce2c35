/*
 * Tests the save file in a temporary folder of its own: what is written comes back, and killed
 * writers, damaged files, a full disk and a second opener do no harm. Most tests open the save,
 * write, let Dispose or Flush put it on the disk, then open it again and look at values, files and
 * the collected reports. For the kill test the assembly starts itself as a child process, which a
 * module initializer turns into an endless writer. Parent and child share the folder through an
 * environment variable and the counts through standard output.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

public sealed class SaveFileTests : IDisposable
{
    const string WriterVariable = "DRAGONSHIP_TEST_WRITES_SAVES_IN";

    /// <summary>
    /// xUnit makes a new instance for each test case, so neither the folder nor the reports carry
    /// over from one case to the next.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("save").FullName;
    readonly List<string> reports = [];

    string Main => Path.Combine(folder, "save.txt");

    public void Dispose()
    {
        World.Reset();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// A null from SaveFile.Open means that somebody else holds the save. Here that is a mistake in
    /// the test, so it becomes an exception at once.
    /// </summary>
    SaveFile Open() => SaveFile.Open(folder, reports.Add) ?? throw new InvalidOperationException("The save is in use");

    [Fact]
    public void Everything_comes_back_as_it_was()
    {
        var player = new Player
        {
            Name = "龙\"船\n",
            Ratio = float.NaN,
            Chosen = Kind.B,
            Cargo = { ["z"] = 1, ["a"] = long.MaxValue },
            Ranks = { [Kind.B] = float.PositiveInfinity },
            Today = { ["seen"] = true, ["note"] = "3", ["count"] = 4 },
            Cache = "not kept",
        };
        // Taking "z" out and putting it back moves it behind "a". The comparison with a, z below
        // therefore proves that the order of the entries is kept, not just their values.
        player.Cargo.Remove("z");
        player.Cargo["z"] = 2;
        // Nothing is flushed by hand here: the end of the block has to bring both records to the
        // disk before the save is opened again.
        using (var save = Open())
        {
            save.Write("player", player);
            save.Write("time", 30);
        }

        using var again = Open();
        var read = again.Read<Player?>("player", null)!;
        // Tuples compare floats with Equals, for which NaN equals NaN; with == this could not
        // pass. Cache is not serialized and so has the "" of its initializer.
        Assert.Equal((player.Name, player.Ratio, player.Chosen, ""), (read.Name, read.Ratio, read.Chosen, read.Cache));
        Assert.Equal([new("a", long.MaxValue), new("z", 2)], read.Cargo.ToArray());
        Assert.Equal(float.PositiveInfinity, read.Ranks[Kind.B]);
        // A whole number in a dictionary of objects comes back as long, though an int went in: 4
        // becomes 4L.
        Assert.Equal([true, "3", 4L], read.Today.Values);
        Assert.Equal((30, 5, false), (again.Read("time", 0), again.Read("missing", 5), again.Has("missing")));
        Assert.Empty(reports);
    }

    [Fact]
    public void A_process_killed_while_it_writes_leaves_a_whole_save()
    {
        // All rounds share one folder, so each writer goes on from the save that the killed one
        // before it left.
        for (var round = 0; round < 12; round++)
        {
            var written = 0;
            using (var writer = StartWriter())
            {
                // It says what is safe on the disk and writes on; the blow falls at another moment each time.
                for (var i = 0; i < 2; i++) written = int.Parse(writer.StandardOutput.ReadLine()!);
                // The pause grows from 0 to 33 milliseconds.
                Thread.Sleep(round * 3);
                writer.Kill();
                writer.WaitForExit();
            }
            // Opening must succeed although the last holder was killed and closed nothing.
            using var save = Open();
            var state = save.Read("state", (Count: 0, Text: ""));
            // More than the last number read is fine, for the writer may finish further saves
            // before it is killed. Less would mean that a save reported as flushed was lost.
            Assert.True(state.Count >= written, $"{written} was safe, {state.Count} is there");
            // The text follows from the count, so a count from one save beside a text from another
            // is noticed.
            Assert.Equal(LongText(state.Count), state.Text);
        }
        Assert.Empty(reports);
    }

    [Theory]
    [InlineData("")]
    [InlineData("garbage")]
    [InlineData("cut")]
    [InlineData("flipped")]
    public void A_damaged_save_falls_back_to_the_one_before_and_is_kept(string damage)
    {
        Faults.Expect("damaged, kept as");
        // Leaves "second" in the main file and "first" in the save before it, which is what the
        // fallback must find.
        WriteTwice();
        var bytes = File.ReadAllBytes(Main);
        // "cut" drops the last 20 bytes and "flipped" changes a single bit but not the length. The
        // other two cases replace the whole file, with nothing or with plain text.
        if (damage == "cut") bytes = bytes[..^20];
        else if (damage == "flipped") bytes[^8] ^= 1;
        else bytes = System.Text.Encoding.UTF8.GetBytes(damage);
        File.WriteAllBytes(Main, bytes);

        using (var save = Open())
        {
            Assert.Equal("first", save.Read("player", ""));
            Assert.Contains("已恢复", Assert.Single(reports));
            save.Write("player", "third");
        }
        using (var save = Open()) Assert.Equal("third", save.Read("player", ""));
        // Exactly one damaged file is set aside, byte for byte as it was found.
        Assert.Equal(bytes, File.ReadAllBytes(Assert.Single(Directory.GetFiles(folder, "*damaged*"))));
    }

    [Fact]
    public void A_record_that_no_longer_fits_is_taken_from_the_save_before()
    {
        Faults.Expect("存档反序列化失败", "damaged, kept as");
        using (var save = Open())
        {
            save.Write("player", new Player { Name = "whole" });
            // Flushing here makes two saves: the player stands in the earlier one, the string in
            // the one that Dispose writes. The later file is whole, but its record cannot be read
            // as a Player.
            save.Flush();
            save.Write("player", "no player at all");
        }
        using (var save = Open()) Assert.Equal("whole", save.Read<Player?>("player", null)!.Name);
        Assert.Single(reports);
        Assert.Single(Directory.GetFiles(folder, "*damaged*"));
    }

    [Fact]
    public void A_full_disk_leaves_the_old_save_and_is_tried_again()
    {
        WriteTwice();
        using (var save = Open())
        {
            // A folder in the place of the new file fails like a disk without room.
            var obstacle = Directory.CreateDirectory(Path.Combine(folder, "save.new.txt"));
            save.Write("player", "third");
            Assert.False(save.Flush());
            Assert.Contains("存档写入失败", Assert.Single(reports));
            Assert.Contains("second", File.ReadAllText(Main));
            // The failed flush returns false instead of throwing, and the new value stays in
            // memory, so the next Flush can write it.
            Assert.Equal("third", save.Read("player", ""));

            obstacle.Delete();
            Assert.True(save.Flush());
        }
        using var again = Open();
        Assert.Equal("third", again.Read("player", ""));
    }

    [Fact]
    public void Only_one_running_copy_has_the_save()
    {
        using (Open())
        {
            // A held save gives null, unlike a lock that cannot be created, which throws in the
            // next test.
            Assert.Null(SaveFile.Open(folder, reports.Add));
            Assert.False(PlayerPrefsEx.Open(folder));
        }
        Assert.True(PlayerPrefsEx.Open(folder));
    }

    [Fact]
    public void A_lock_that_cannot_be_made_is_no_second_copy()
    {
        // A link into nowhere fails like a disk that is mounted read-only.
        File.CreateSymbolicLink(Path.Combine(folder, "save.lock"), Path.Combine(folder, "nowhere/lock"));
        Assert.ThrowsAny<IOException>(() => SaveFile.Open(folder, reports.Add));
    }

    [Fact]
    public void A_deleted_save_stays_deleted()
    {
        WriteTwice();
        // There are two saves on the disk by now. Clear must remove both, or the older one would
        // come back as a fallback.
        using (var save = Open()) save.Clear();
        using var again = Open();
        Assert.False(again.Has("player"));
        Assert.Empty(Directory.GetFiles(folder, "save.*txt"));
    }

    /// <summary>
    /// The flush in between matters: without it both values would go into one save and there would
    /// be no older one to fall back to.
    /// </summary>
    void WriteTwice()
    {
        using var save = Open();
        save.Write("player", "first");
        save.Flush();
        save.Write("player", "second");
    }

    // This test assembly is a program, too: started with the variable set it writes saves until it is killed.
    Process StartWriter() => Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["exec", typeof(SaveFileTests).Assembly.Location])
    {
        RedirectStandardOutput = true,
        Environment = { [WriterVariable] = folder },
    })!;

    /// <summary>
    /// Runs when the module is loaded, before any test. Without the variable it returns at once;
    /// with it the loop has no end, so the child does not get as far as running tests.
    /// </summary>
    [ModuleInitializer]
    internal static void WriteSaves()
    {
        if (Environment.GetEnvironmentVariable(WriterVariable) is not { } folder) return;
        // Reports go to the error stream because the parent parses each line of standard output as
        // a number.
        var save = SaveFile.Open(folder, Console.Error.WriteLine)!;
        for (var count = save.Read("state", (Count: 0, Text: "")).Count + 1; ; count++)
        {
            save.Write("state", (count, LongText(count)));
            // The number is printed only after a successful flush; the parent relies on it being
            // on the disk.
            if (save.Flush()) Console.WriteLine(count);
        }
    }

    /// <summary>
    /// Count 0 gives the empty text that is also the default for a missing record, so the check
    /// holds even with no save. Count 27 gives 200,000 times "b", since 27 % 26 is 1.
    /// </summary>
    static string LongText(int count) => count == 0 ? "" : new((char)('a' + count % 26), 200_000);

    enum Kind { A, B }

    sealed class Player
    {
        public string Name = "";
        public float Ratio;
        public Kind Chosen;
        public OrderedDictionary<string, long> Cargo = [];
        public Dictionary<Kind, float> Ranks = [];
        public Dictionary<string, object> Today = [];
        [NonSerialized] public string Cache = "";
    }
}
