/*
 * Reads the text of a script into a flat list of commands that ScriptDriver runs by counting up.
 * Read goes through the text line by line, lets Parse cut each line into words and check them, and
 * settles blocks with a stack. Repeats and called scripts are written out in place, while an "if"
 * or "unless" stays in the list with the length of its body. Apart from the count of a repeat,
 * numbers are only read when their command runs.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Dragonship.Engine;

/// <summary>A command of a script with its words, and where it stands.</summary>
sealed partial class ScriptLine(string place, string command, string[] words)
{
    /// <summary>How many words each command needs.</summary>
    static int? LeastWords(string command) => command switch
    {
        "wait" or "end" or "restart" => 0,
        "drag" => 2,
        "tap" or "tap?" or "if" or "unless" or "hold" or "type" or "key" or "until" or "until-gone" or "expect" or "expect-not" or "shot" or "show" or "repeat" or "call" => 1,
        _ => null,
    };

    /// <summary>
    /// Group 1 is a quoted word, 2 a comment up to the end of the line, 3 a bare word. \G ties each
    /// match to where the last one ended, so nothing is skipped unseen.
    /// </summary>
    [GeneratedRegex("""\G\s*(?:"((?:[^"\\]|\\.)*)"|(#.*)|([^\s"#]+))""")]
    private static partial Regex Word { get; }

    public string Command => command;

    /// <summary>How many lines stand between an "if" and its end.</summary>
    public int Body { get; private set; }

    /// <summary>
    /// Index 0 is the first word after the command.
    /// </summary>
    public string this[int index] => words[index];

    /// <summary>
    /// The usual value stands in only for a missing word; one that is there but cannot be read
    /// throws.
    /// </summary>
    public float Number(int index, float usual) =>
        index >= words.Length ? usual
        : float.TryParse(words[index], CultureInfo.InvariantCulture, out var number) ? number
        : throw new DriverException($"\"{words[index]}\" is no number");

    /// <summary>So many numbers from a word on, or null when the words are something else.</summary>
    public float[]? Numbers(int from, int count)
    {
        // The count must fit exactly, which tells the forms of a command apart: "drag 木桶 0 -300"
        // has three words, so it fails as four numbers from 0 but passes as two from 1.
        if (words.Length != from + count) return null;
        var numbers = new float[count];
        for (var i = 0; i < count; i++)
            if (!float.TryParse(words[from + i], CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }

    public override string ToString() => $"{place}: {command} {string.Join(' ', words.Select(w => w.Contains(' ') ? $"\"{w}\"" : w))}".TrimEnd();

    /// <summary>All commands in the order in which they run: repeated and called ones are written out.</summary>
    public static List<ScriptLine> Read(string script, string name, Func<string, string>? read)
    {
        var found = new List<ScriptLine>();
        var open = new Stack<(ScriptLine Line, int From)>();
        var number = 0;
        foreach (var text in script.Split('\n'))
        {
            number++;
            if (Parse(text, $"{name}({number})") is not { } line) continue;
            switch (line.Command)
            {
                // The repeat itself is not added, only where its body starts.
                case "repeat": open.Push((line, found.Count)); break;
                case "if" or "unless":
                    found.Add(line);
                    open.Push((line, found.Count));
                    break;
                case "end" when open.TryPop(out var block):
                    var body = found[block.From..];
                    block.Line.Body = body.Count;
                    // The body stands in the list once already: "repeat 3" around two commands
                    // adds two copies, which makes six lines.
                    for (var times = block.Line.Command == "repeat" ? block.Line.Number(0, 1) : 1; times > 1; times--) found.AddRange(body);
                    break;
                case "end": throw new DriverException($"{line}: nothing to end");
                // The called script has a stack of its own, so its blocks must be closed within
                // it.
                case "call" when read != null: found.AddRange(Read(read(line[0]), line[0], read)); break;
                default: found.Add(line); break;
            }
        }
        return open.Count == 0 ? found : throw new DriverException($"{open.Peek().Line}: its end is missing");
    }

    static ScriptLine? Parse(string text, string place)
    {
        var words = new List<string>();
        // Also takes off the \r of Windows line ends; with no blanks left at the end, a failed
        // match can only mean an open quotation mark.
        text = text.TrimEnd();
        var at = 0;
        while (at < text.Length)
        {
            var match = Word.Match(text, at);
            if (!match.Success) throw new DriverException($"{place}: a quotation mark is missing");
            at += match.Length;
            if (match.Groups[2].Success) break;
            words.Add(match.Groups[1].Success ? Regex.Unescape(match.Groups[1].Value) : match.Groups[3].Value);
        }
        if (words.Count == 0) return null;
        if (LeastWords(words[0]) is not { } least) throw new DriverException($"{place}: unknown command \"{words[0]}\"");
        // The count includes the command itself, hence "<=": drag needs three entries. Surplus
        // words pass.
        if (words.Count <= least) throw new DriverException($"{place}: {words[0]} needs {least} words");
        return new(place, words[0], [.. words.Skip(1)]);
    }
}
