using System.Diagnostics;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>
/// Draws pictures into files of cells. Few are drawn right here; for many, further processes of this program each take one after the
/// other (<see cref="Serve"/>), because only one thread of a process may draw.
/// </summary>
sealed class DrawingPool(string contentFolder, string cellFolder, ContentFaults faults)
{
    const int WorthAProcess = 25;

    public static string CellFile(string cellFolder, PictureSource source) => Path.Combine(cellFolder, $"{source.Hash}-{PictureDrawer.Version}");

    public void Draw(IReadOnlyList<PictureSource> sources)
    {
        var processes = Math.Min(Environment.ProcessorCount, sources.Count / WorthAProcess);
        if (processes < 2)
        {
            foreach (var source in sources) Report(source.Path, DrawOne(contentFolder, cellFolder, source));
            return;
        }
        var waiting = new Queue<PictureSource>(sources);
        Parallel.For(0, processes, new() { MaxDegreeOfParallelism = processes }, _ =>
        {
            using var drawer = StartDrawer();
            while (Next() is { } source)
            {
                drawer.StandardInput.WriteLine(source.Path);
                Report(source.Path, drawer.StandardOutput.ReadLine() ?? "the drawing program has ended");
            }
            drawer.StandardInput.Close();
            drawer.WaitForExit();
        });

        PictureSource? Next()
        {
            lock (waiting) return waiting.TryDequeue(out var source) ? source : null;
        }
    }

    /// <summary>The other end: draws each picture named on a line of the input and answers with a line, empty if all went well.</summary>
    public static int Serve(string contentFolder, string cellFolder)
    {
        while (Console.ReadLine() is { } path)
        {
            var source = PictureSource.Read(contentFolder, path, new());
            Console.WriteLine(source == null ? "has changed meanwhile" : DrawOne(contentFolder, cellFolder, source));
        }
        return 0;
    }

    /// <summary>What went wrong, or "".</summary>
    static string DrawOne(string contentFolder, string cellFolder, PictureSource source)
    {
        try
        {
            Cell.Save(CellFile(cellFolder, source), PictureDrawer.Draw(contentFolder, source));
            return "";
        }
        catch (Exception e) // the library throws whatever it likes at shapes that it does not understand
        {
            return $"cannot be drawn: {e.Message.ReplaceLineEndings(" ")}";
        }
    }

    Process StartDrawer()
    {
        var program = Environment.ProcessPath!;
        string[] self = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [typeof(DrawingPool).Assembly.Location] : [];
        return Process.Start(new ProcessStartInfo(program, [.. self, "draw", contentFolder, cellFolder]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
    }

    void Report(string path, string fault)
    {
        if (fault == "") return;
        lock (faults) faults.Add(path, 1, 1, fault);
    }
}
