using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>Reads all content as the game would and prints everything that is wrong in it.</summary>
static class CheckCommand
{
    /// <summary>Answers the exit code: 1 if there is any fault. The folders are the texts and what was built from the rest.</summary>
    public static int Run(params IEnumerable<string> folders)
    {
        Assets.Folders = [.. folders];
        var faults = ContentCheck.Run().Found;
        foreach (var fault in faults) Console.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? "The content is sound." : $"{faults.Count} faults in the content.");
        return faults.Count == 0 ? 0 : 1;
    }
}
