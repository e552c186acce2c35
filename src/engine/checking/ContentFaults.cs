using System.Text;

namespace Dragonship.Engine;

/// <summary>Gathers everything that is wrong, so that one run shows it all.</summary>
public sealed class ContentFaults
{
    readonly List<ContentFault> found = [];
    readonly HashSet<ContentFault> known = [];

    public IReadOnlyList<ContentFault> Found => found;

    /// <summary>Adds a fault, once only: a repeated cell is read many times.</summary>
    public void Add(string file, int line, int column, string text)
    {
        var fault = new ContentFault(file, line, column, text);
        if (known.Add(fault)) found.Add(fault);
    }

    /// <summary>Adds a fault at a byte of a text in UTF-8; people count lines and letters.</summary>
    public void Add(string file, ReadOnlySpan<byte> text, long index, string fault)
    {
        var before = text[..(int)index];
        Add(file, before.Count((byte)'\n') + 1, Encoding.UTF8.GetCharCount(before[(before.LastIndexOf((byte)'\n') + 1)..]) + 1, fault);
    }

    /// <summary>Reports an unknown name together with the known one that comes nearest.</summary>
    public void AddUnknown(string file, int line, int column, string kind, string name, IEnumerable<string> known) =>
        Add(file, line, column, $"unknown {kind} \"{name}\"{DidYouMean(name, known)}");

    /// <summary>", did you mean …?" or nothing if no known name resembles this one.</summary>
    public static string DidYouMean(string name, IEnumerable<string> known)
    {
        string? nearest = null;
        var least = Math.Max(2, name.Length / 4) + 1;
        foreach (var candidate in known)
        {
            if (Math.Abs(candidate.Length - name.Length) >= least) continue;
            var distance = Distance(name, candidate);
            if (distance < least) (nearest, least) = (candidate, distance);
        }
        return nearest == null ? "" : $", did you mean \"{nearest}\"?";
    }

    // How many times a letter must be added, dropped, exchanged or swapped with the next to turn one word into the other; capitals do not count.
    static int Distance(string a, string b)
    {
        (a, b) = (a.ToLowerInvariant(), b.ToLowerInvariant());
        var steps = new int[a.Length + 1, b.Length + 1];
        for (var i = 0; i <= a.Length; i++)
            for (var j = 0; j <= b.Length; j++)
            {
                steps[i, j] = i == 0 || j == 0 ? i + j : Math.Min(steps[i - 1, j - 1] + (a[i - 1] == b[j - 1] ? 0 : 1), Math.Min(steps[i - 1, j], steps[i, j - 1]) + 1);
                if (i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1]) steps[i, j] = Math.Min(steps[i, j], steps[i - 2, j - 2] + 1);
            }
        return steps[a.Length, b.Length];
    }
}
