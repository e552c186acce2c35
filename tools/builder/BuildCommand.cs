using System.Diagnostics;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>Makes of content/ what the running game loads: pages of pictures, their index, sounds.</summary>
static class BuildCommand
{
    /// <summary>Answers the exit code. Faults are printed, all of them, and leave the pictures of the last good build as they were.</summary>
    public static int Run(string root)
    {
        var time = Stopwatch.StartNew();
        var sources = new SourceFiles(Path.Combine(root, "content"));
        var output = new BuildOutput(Path.Combine(root, "build/content"));
        if (output.IsOf(sources.All)) return 0;
        using var turn = WaitForTurn(Path.Combine(root, "build/builder.lock"));
        output = new(Path.Combine(root, "build/content"));
        if (output.IsOf(sources.All)) return 0; // another builder has just done it

        var faults = new ContentFaults();
        new PictureBuild(sources, Path.Combine(root, "build/drawn"), output, faults).Run();
        new SoundBuild(sources, output, faults).Run();
        foreach (var fault in faults.Found) Console.WriteLine(fault);
        if (faults.Found.Count > 0)
        {
            output.BreakOff();
            return 1;
        }
        output.Finish(sources.All);
        Console.WriteLine($"Content built in {time.Elapsed.TotalSeconds:0.0} s.");
        return 0;
    }

    /// <summary>Two builds at once would write the same files.</summary>
    static FileStream WaitForTurn(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        for (var patience = Stopwatch.StartNew(); ; Thread.Sleep(50))
        {
            try
            {
                return new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (patience.Elapsed.TotalMinutes < 2)
            {
            }
        }
    }
}
