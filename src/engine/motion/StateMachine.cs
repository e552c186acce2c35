namespace Dragonship.Engine;

/// <summary>
/// The states of an <see cref="Animator"/>, read from an .animator file. The first state is the one in which it begins.
/// <code>
/// triggers Attack Hurt            # every other parameter is a bool
/// idle    clip idle
///   Moving -> move
/// move    clip move speed 1.2
///   !Moving -> idle
/// attack  clip attack once
///   end -> idle
/// dead    final
/// any                             # changes that are possible in all other states, except final ones
///   Attack -> attack
/// </code>
/// </summary>
sealed class StateMachine
{
    static readonly Dictionary<string, StateMachine> loaded = [];

    readonly Dictionary<string, AnimatorState> states = [];
    readonly HashSet<string> triggers = [];
    readonly HashSet<string> conditions = [];

    static StateMachine() => Assets.OnForget(loaded.Clear);

    public AnimatorState? First { get; private set; }
    public AnimatorState Any { get; } = new("any");
    public IReadOnlyDictionary<string, AnimatorState> States => states;

    public bool IsTrigger(string name) => triggers.Contains(name);
    public bool Knows(string name) => triggers.Contains(name) || conditions.Contains(name);

    /// <summary>The machine of a family with what its member's own file adds; without any file it has no states.</summary>
    public static StateMachine Load(string path, object asker, params ReadOnlySpan<string> files)
    {
        if (loaded.TryGetValue(path, out var known)) return known;
        var machine = new StateMachine();
        var faults = new ContentFaults();
        foreach (var file in files)
            if (Assets.HasText(file)) machine.Read(file, Assets.LoadText(file, asker)!, faults);
        foreach (var fault in faults.Found) Log.Error(fault.ToString());
        return loaded[path] = machine;
    }

    public void Read(string path, string text, ContentFaults faults)
    {
        AnimatorState? state = null;
        var changes = new List<(int Line, AnimatorChange Change)>();
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i];
            if (line.IndexOf('#') is >= 0 and var note) line = line[..note];
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            if (words[0] == "triggers") triggers.UnionWith(words.Skip(1));
            else if (!char.IsWhiteSpace(line[0])) state = ReadState(words, i + 1);
            else if (state == null || words.Length < 3 || words[^2] != "->") faults.Add(path, i + 1, 0, "expected \"CONDITION -> STATE\" below a state");
            else
            {
                var change = new AnimatorChange(words[..^2].Where(word => word != "&").Select(AnimatorCondition.Parse).ToArray(), words[^1]);
                conditions.UnionWith(change.Conditions.Select(condition => condition.Name));
                state.Changes.Add(change);
                changes.Add((i + 1, change));
            }
        }
        foreach (var (line, change) in changes)
            if (!states.ContainsKey(change.Target)) faults.AddUnknown(path, line, 0, "state", change.Target, states.Keys);

        AnimatorState ReadState(string[] words, int number)
        {
            if (words[0] == "any") return Any;
            var read = new AnimatorState(words[0]) { Line = number };
            for (var i = 1; i < words.Length; i++)
            {
                var next = i + 1 < words.Length ? words[i + 1] : "";
                if (words[i] == "clip" && next.Length > 0) (read.Clip, i) = (next, i + 1);
                else if (words[i] == "speed" && float.TryParse(next, System.Globalization.CultureInfo.InvariantCulture, out var speed)) (read.Speed, i) = (speed, i + 1);
                else if (words[i] is "once" or "loop") read.IsLoop = words[i] == "loop";
                else if (words[i] == "final") read.IsFinal = true;
                else faults.Add(path, number, 0, $"\"{words[i]}\" says nothing about a state");
            }
            First ??= read;
            if (First.Name == read.Name) First = read;
            return states[read.Name] = read;
        }
    }
}

sealed class AnimatorState(string name)
{
    public string Name { get; } = name;
    public string Clip { get; set; } = name;
    public float Speed { get; set; } = 1;

    /// <summary>Its line in the file.</summary>
    public int Line { get; init; }
    public bool? IsLoop { get; set; }

    /// <summary>Only its own changes lead out: the dead do not strike back.</summary>
    public bool IsFinal { get; set; }
    public List<AnimatorChange> Changes { get; } = [];
}

/// <summary>A way into another state, open while all conditions hold.</summary>
sealed record AnimatorChange(AnimatorCondition[] Conditions, string Target);

/// <summary>"Moving", "!Moving", or "end" for the end of the clip.</summary>
readonly record struct AnimatorCondition(string Name, bool IsWanted)
{
    public bool IsEnd => Name == "end";
    public static AnimatorCondition Parse(string word) => word[0] == '!' ? new(word[1..], false) : new(word, true);
}
