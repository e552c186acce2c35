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

    // How many letters must be added, dropped or exchanged to turn one word into the other; capitals do not count.
    static int Distance(string a, string b)
    {
        var row = new int[b.Length + 1];
        for (var j = 0; j <= b.Length; j++) row[j] = j;
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var change = char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1;
                (diagonal, row[j]) = (row[j], Math.Min(diagonal + change, Math.Min(row[j], row[j - 1]) + 1));
            }
        }
        return row[b.Length];
    }
}
