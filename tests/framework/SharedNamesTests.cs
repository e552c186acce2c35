/*
 * Searches the game's own source text with regular expressions for names in string literals and
 * compares them with the other side: dialog parameters, settings, animator triggers and sound
 * files. The sources are read once and shared by the tests. Each test gathers its faults as lines
 * with file and line number and passes them to AssertNone, which fails with the whole list.
 */
using System.Text.RegularExpressions;

namespace Dragonship.Tests;

/// <summary>Names that two places share as mere text. Misspelt in one of them they fail nowhere else, for the game goes on with whatever it shows for want of better.</summary>
public partial class SharedNamesTests
{
    // These are fixed, though only one side uses them: handed over for nothing, or there for a caller who wants more.
    static readonly string[] oneSided =
    [
        "DungeonsOverDialog isWin", "GetFishOneDialog guidexIndex", "GunStrengthenDialog isAdd",
        "GunInfoDialog callBack", "GunInfoDialog isAdd", "GunTechnologyMsgDialog gunTechnologyID", "RatInfestationDialog goodIds",
    ];

    static readonly (string Name, string Text)[] sources = [.. Directory.EnumerateFiles(Path.Combine(GameTables.ContentFolder, "../src"), "*.cs", SearchOption.AllDirectories)
        .Select(file => (Path.GetFileName(file), File.ReadAllText(file)))];

    [Fact]
    public void Every_dialog_is_handed_what_it_asks_for_and_nothing_else()
    {
        // Maps the name of a constant to the file name of its prefab, without folder and
        // extension. Constants that hold other text are left out, and openings that use them are
        // skipped below.
        var dialogs = typeof(Constant).GetFields().Where(field => field.GetValue(null) is string path && path.EndsWith(".prefab", StringComparison.Ordinal))
            .ToDictionary(field => field.Name, field => Path.GetFileNameWithoutExtension((string)field.GetValue(null)!));
        var (handed, asked) = (new Dictionary<string, string>(), new Dictionary<string, string>());
        foreach (var (file, text) in sources)
        {
            // The name ends at the first dot, so "ShopDialog.Items.cs" would count as part of
            // ShopDialog.
            var dialog = file.Split('.')[0];
            // CloseAndCallBack matches without a captured name and stands for the key "callBack".
            // TryAdd keeps the first place where a key is asked for.
            if (dialogs.ContainsValue(dialog))
                foreach (Match key in Asking().Matches(text)) asked.TryAdd($"{dialog} {(key.Groups[1].Success ? key.Groups[1] : "callBack")}", Place(file, text, key.Index));
            // A match reaches to the brace that closes the initializer, nested ones counted, or
            // ends just behind the name of a variable.
            foreach (Match opening in Opening().Matches(text))
            {
                if (!dialogs.TryGetValue(opening.Groups["dialog"].Value, out var opened)) continue;
                // For a variable the search goes back to its last assignment before the call. The
                // text from there on covers both its initializer and keys that are set one by one
                // afterwards.
                var start = opening.Groups["variable"] is { Success: true } variable ? text.LastIndexOf($"{variable} = ", opening.Index, StringComparison.Ordinal) : opening.Index;
                if (start < 0) continue; // the next line of an argument list, not parameters
                foreach (Match key in Key().Matches(text[start..(opening.Index + opening.Length)])) handed.TryAdd($"{opened} {key.Groups[1]}", Place(file, text, start + key.Index));
            }
        }
        // Looks in both directions, so a misspelt key usually shows up twice: once as handed over
        // and once as asked for.
        AssertNone(handed.Where(key => !asked.ContainsKey(key.Key) && !oneSided.Contains(key.Key)).Select(key => $"{key.Value}: handed over, but never asked for: {key.Key}")
            .Concat(asked.Where(key => !handed.ContainsKey(key.Key) && !oneSided.Contains(key.Key)).Select(key => $"{key.Value}: asked for, but never handed over: {key.Key}")));
    }

    /// <summary>
    /// Each part in braces becomes ".+", so "GunPriority{slot}" is looked for as "^GunPriority.+$"
    /// and one matching row is enough.
    /// </summary>
    [Fact]
    public void The_table_has_every_setting_that_the_code_asks_for()
    {
        GameTables.Load();

        // A name may be put together: "GunPriority{slot}".
        AssertNone(Unknown("""(?:DataById|Setting)\(\$?"([^"]+)"\)""",
            name => StaticDataInterface.Configs.Rows.Any(row => Regex.IsMatch(row.Key, $"^{Regex.Replace(name, @"\{.+?\}", ".+")}$"))));
    }

    [Fact]
    public void Some_figure_knows_every_trigger_that_the_code_sets()
    {
        Assets.Folders = GameTables.BuiltContent;
        var all = new StateMachine();
        // One machine reads all the animator files, so a trigger passes if any figure knows it,
        // not necessarily the one it is set on.
        foreach (var path in ContentFiles.All(".animator")) all.Read(path, Assets.LoadText(path)!, new());
        AssertNone(Unknown("""Set\w*(?:Trigger|Status|Bool)\("(\w+)""", name => all.Knows(name) || name == "Start")); // fixed, though nothing waits for it
    }

    [Fact]
    public void Every_sound_that_the_code_names_is_there()
    {
        Assets.Folders = GameTables.BuiltContent;
        // The code names sounds by their source format, but the built content is searched for a
        // .wav: "Sound/Coin.mp3" is looked up as "Sound/Coin.wav".
        AssertNone(Unknown("\"(Sound/[^\"]+)\"", name => Assets.FindFile(Path.ChangeExtension(name, ".wav")) != null));
    }

    /// <summary>
    /// The pattern must capture the name as its first group, for that is what gets checked and
    /// reported.
    /// </summary>
    static IEnumerable<string> Unknown(string pattern, Predicate<string> isKnown) =>
        from source in sources
        from Match use in Regex.Matches(source.Text, pattern)
        where !isKnown(use.Groups[1].Value)
        select $"{Place(source.Name, source.Text, use.Index)}: nothing is called {use.Groups[1]}";

    static string Place(string file, string text, int index) => $"{file}({text.AsSpan(0, index).Count('\n') + 1})";

    /// <summary>
    /// Joining first shows all faults in a single run; no faults give an empty text, which passes.
    /// </summary>
    static void AssertNone(IEnumerable<string> faults)
    {
        if (string.Join('\n', faults) is { Length: > 0 } all) Assert.Fail(all);
    }

    /// <summary>
    /// Only a literal that is the sole argument counts. A key held in a variable is not seen.
    /// </summary>
    [GeneratedRegex("""(?:GetParameter[^(]*|ContainsKey)\("(\w+)"\)|CloseAndCallBack""")]
    private static partial Regex Asking();

    /// <summary>The parameters follow in braces, which may hold others, or were gathered in a variable before.</summary>
    [GeneratedRegex("""Constant\.(?<dialog>\w+),\s*(?:new[^{};]+\{(?>[^{}]+|\{(?<inner>)|\}(?<-inner>))*(?(inner)(?!))\}|(?<variable>\w+)[,)])""")]
    private static partial Regex Opening();

    /// <summary>
    /// Depends on the spacing: the bracket, one blank, then the equals sign.
    /// </summary>
    [GeneratedRegex("""\["(\w+)"\] =""")]
    private static partial Regex Key();
}
