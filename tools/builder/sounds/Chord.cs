using System.Text.RegularExpressions;

namespace Dragonship.Builder;

/// <summary>A chord's bass and tones, in semitones above C.</summary>
sealed record Chord(int Bass, int[] Tones)
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11], ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9], ["sus4"] = [0, 5, 7], ["add9"] = [0, 2, 4, 7], ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9],
    };

    public static Chord? Read(string? text)
    {
        var m = Regex.Match(text ?? "", "^([A-G][#b]?)([^/]*)/?([A-G][#b]?)?$");
        if (!m.Success || !kinds.TryGetValue(m.Groups[2].Value, out var kind)) return null;
        var root = Semitone(m.Groups[1].Value);
        return new(m.Groups[3].Success ? Semitone(m.Groups[3].Value) : root, [.. kind.Select(t => root + t)]);
    }

    /// <summary>How far a note name lies above its octave's C.</summary>
    public static int Semitone(string name) => "C D EF G A B".IndexOf(name[0]) + name.Count(c => c == '#') - name.Count(c => c == 'b');

    /// <summary>The lowest place of a tone at or above a pitch.</summary>
    public static double Above(double pitch, int tone) => pitch + ((tone - pitch) % 12 + 12) % 12;
}
