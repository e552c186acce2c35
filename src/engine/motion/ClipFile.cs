using System.Globalization;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Reads .clips files:
/// <code>
/// clip move 0.6 loop              # name, seconds
///   leg_front  turn  0: 38  0.3: -26
///   limb_*     turn  0: -12  0.5: 12  lag 0.1
///   all        rise  0: 0  0.15: 5 outQuad  0.3: 0
///   face       look  face_2
/// always 4                        # lies under all clips
///   face       look  0: face  3.8: face_4
/// </code>
/// A clip's head may also say "mix 0.2" (seconds of transition), "scatter" (begins anywhere, so that a crowd does not move in step), "like
/// OTHER" (takes its lines, stretched to the own length) and "under SLOT" (what sinks below that slot is hidden).
/// A value without a time holds through the clip. "lag" lets each further slot of the line follow later, "every" repeats the line's keys in
/// a time of its own. "all" is the figure as a whole.
/// </summary>
sealed class ClipFile(string path, ContentFaults faults)
{
    static readonly string[] kinds = ["turn", "slide", "rise", "scale", "alpha", "look"];

    int lineNumber;

    /// <summary>Adds the file's clips to those that are there, replacing clips of the same name.</summary>
    public void ReadInto(Dictionary<string, Clip> clips, string text)
    {
        Clip? clip = null;
        foreach (var raw in text.Split('\n'))
        {
            lineNumber++;
            var line = raw.AsSpan();
            if (line.IndexOf('#') is >= 0 and var note) line = line[..note];
            var words = line.ToString().Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            if (!char.IsWhiteSpace(raw[0]))
            {
                clip = ReadHead(words, clips);
                continue;
            }
            if (clip == null) Fault("a line before the first \"clip\"");
            else if (ReadLine(words, clip.Length) is { } read) clip.Lines.Add(read);
        }
    }

    Clip? ReadHead(string[] words, Dictionary<string, Clip> clips)
    {
        var isAlways = words[0] == "always";
        var lengthAt = isAlways ? 1 : 2;
        if (!isAlways && words[0] != "clip" || words.Length <= lengthAt || !TryNumber(words[lengthAt], out var length) || length <= 0)
        {
            Fault("expected \"clip NAME SECONDS\" or \"always SECONDS\"");
            return null;
        }
        var (isLoop, isScattered, mix, under) = (isAlways, isAlways, 0.12f, "");
        var lines = new List<ClipLine>();
        for (var i = lengthAt + 1; i < words.Length; i++)
        {
            var next = i + 1 < words.Length ? words[i + 1] : "";
            switch (words[i])
            {
                case "loop": isLoop = true; break;
                case "scatter": isScattered = true; break;
                case "under" when next.Length > 0: under = next; i++; break;
                case "mix" when TryNumber(next, out mix): i++; break;
                case "like" when clips.TryGetValue(next == "always" ? "" : next, out var model): lines.AddRange(model.Lines.Select(line => line.Stretch(length / model.Length))); i++; break;
                case "like": Fault($"no clip \"{next}\" above{ContentFaults.DidYouMean(next, clips.Keys)}"); i++; break;
                default: Fault($"\"{words[i]}\" says nothing about a clip{ContentFaults.DidYouMean(words[i], ["loop", "scatter", "mix", "like", "under"])}"); break;
            }
        }
        Clip? first = null;
        foreach (var name in isAlways ? [""] : words[1].Split(','))
        {
            var clip = new Clip { Name = name, Length = length, IsLoop = isLoop, IsScattered = isScattered, Mix = mix, Under = under, Lines = first?.Lines ?? lines };
            clips[name] = clip;
            first ??= clip;
        }
        return first;
    }

    ClipLine? ReadLine(string[] words, float length)
    {
        var kind = words.Length < 3 ? -1 : Array.IndexOf(kinds, words[1]);
        if (kind < 0)
        {
            Fault(words.Length < 3 ? "expected \"SLOT turn|slide|rise|scale|alpha|look VALUE\"" : $"unknown movement \"{words[1]}\"{ContentFaults.DidYouMean(words[1], kinds)}");
            return null;
        }
        var keys = new List<ClipKey>();
        var (time, lag, every) = (0f, 0f, 0f);
        for (var i = 2; i < words.Length; i++)
        {
            var word = words[i];
            if (word[^1] == ':' && TryNumber(word[..^1], out time))
            {
                if (time > length || keys.Count > 0 && time <= keys[^1].Time) Fault($"the time {word[..^1]} does not lie between the key before and the clip's end");
            }
            else if (word == "lag" && i + 1 < words.Length && TryNumber(words[i + 1], out lag)) i++;
            else if (word == "every" && i + 1 < words.Length && TryNumber(words[i + 1], out every)) i++;
            else if ((ClipValue)kind == ClipValue.Look) keys.Add(new(time, default, word == "none" ? "" : word, Ease.Step));
            else if (TryValue(word, out var value)) keys.Add(new(time, value, "", Ease.InOutSine));
            else if (keys.Count > 0 && char.IsLetter(word[0]) && Enum.TryParse<Ease>(word, ignoreCase: true, out var ease)) keys[^1] = keys[^1] with { Ease = ease };
            else Fault($"\"{word}\" is neither a value nor an ease{ContentFaults.DidYouMean(word, Enum.GetNames<Ease>())}");
        }
        if (keys.Count == 0)
        {
            Fault("no value");
            return null;
        }
        return new() { Slots = words[0].Split(','), Value = (ClipValue)kind, Keys = keys.ToArray(), Lag = lag, Every = every, Number = lineNumber };
    }

    // One number counts for both directions.
    static bool TryValue(string word, out Vector2 value)
    {
        value = default;
        var comma = word.IndexOf(',');
        if (!TryNumber(comma < 0 ? word : word[..comma], out value.X)) return false;
        value.Y = value.X;
        return comma < 0 || TryNumber(word[(comma + 1)..], out value.Y);
    }

    static bool TryNumber(string word, out float number) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    void Fault(string text) => faults.Add(path, lineNumber, 0, text);
}
