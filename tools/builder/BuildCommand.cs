using System.Diagnostics;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>Makes of content/ what the running game loads: pages of pictures, their index, sounds.</summary>
static class BuildCommand
{
    /// <summary>Answers the exit code. A fault anywhere leaves the last good build as it was.</summary>
    public static int Run(string root)
    {
        var time = Stopwatch.StartNew();
        var contentFolder = Path.Combine(root, "content");
        var files = new DirectoryInfo(contentFolder).GetFiles("*", SearchOption.AllDirectories)
            .Where(file => file.Extension is ".svg" or ".sound" or ".voices" || file.Name == "ALIASES.txt")
            .OrderBy(file => file.FullName, StringComparer.Ordinal).ToList();
        var output = new BuildOutput(Path.Combine(root, "build/content"));
        if (output.IsOf(files)) return 0;

        var faults = new ContentFaults();
        var paths = files.ToLookup(file => file.Extension, file => Path.GetRelativePath(contentFolder, file.FullName).Replace('\\', '/'));
        new PictureBuild(contentFolder, Path.Combine(root, "build/drawn"), output, faults).Run([.. paths[".svg"]]);
        if (faults.Found.Count > 0)
        {
            foreach (var fault in faults.Found) Console.WriteLine(fault);
            return 1;
        }
        output.Finish(files);
        Console.WriteLine($"Content built in {time.Elapsed.TotalSeconds:0.0} s.");
        return 0;
    }
}
