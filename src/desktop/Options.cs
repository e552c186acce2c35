using System.Globalization;

namespace Dragonship.Desktop;

/// <summary>What a person may write behind ./play.</summary>
sealed record Options
{
    public const string Help = """
        ./play                starts the game
          --size 540x960      size of the window
          --save DIR          where the save lies
          --seed N            repeats the same luck
          --script FILE       plays a script, see tests/scripts
          --sail STAGE        begins a script at sea, with a ship of this stage
          --fight LEVEL       begins a script with this fight
          --shots DIR         where the script's pictures go
          --fast              plays the script as fast as it goes, where nobody watches
          --headless          without window and sound, as fast as possible
          --log               tells what the game does; errors are always told
          --testers           with the testers' buttons and panel, and a save of its own
          --bench             measures speed and memory
          --bot               plays the whole voyage by itself and tells how it went, see tools/bot/README.md
        """;

    public (int Width, int Height) Size { get; private set; }
    public string? SaveFolder { get; private set; }
    public int? Seed { get; private set; }
    public int? Sail { get; private set; }
    public int? Fight { get; private set; }
    public string? Script { get; private set; }
    public string ShotFolder { get; private set; } = "build/shots";
    public bool Headless { get; private set; }
    public bool Fast { get; private set; }
    public bool Bench { get; private set; }
    public bool Testers { get; private set; }
    public bool Log { get; private set; }

    /// <summary>Whether somebody plays: no script, no measurement.</summary>
    public bool IsPlayed => this is { Script: null, Headless: false, Bench: false };

    /// <summary>Reads the command line; what it does not understand is the message of the exception.</summary>
    public static Options Read(string[] words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            var word = words[i];
            switch (word)
            {
                case "--headless": options.Headless = true; break;
                case "--fast": options.Fast = true; break;
                case "--bench": options.Bench = true; break;
                case "--log": options.Log = true; break;
#if DEBUG
                case "--testers": options.Testers = true; break;
#endif
                case "--size": options.Size = ReadSize(Next()); break;
                case "--save": options.SaveFolder = Path.GetFullPath(Next()); break;
                case "--shots": options.ShotFolder = Next(); break;
                case "--seed": options.Seed = Number(); break;
                case "--sail": options.Sail = Number(); break;
                case "--fight": options.Fight = Number(); break;
                case "--script":
                    options.Script = Next();
                    if (!File.Exists(options.Script)) throw new FormatException($"There is no script \"{options.Script}\"");
                    break;
                default: throw new FormatException($"Unknown option \"{word}\"");
            }

            int Number() => int.TryParse(Next(), CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"{word} wants a whole number");
            string Next() => ++i < words.Length && !string.IsNullOrWhiteSpace(words[i]) ? words[i] : throw new FormatException($"{word} wants a value");
        }
        if (options is { IsPlayed: true, Sail: not null } or { IsPlayed: true, Fight: not null })
            throw new FormatException("--sail and --fight need a --script: who plays begins where his save stands");
        return options;
    }

    static (int, int) ReadSize(string text)
    {
        if (text.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w >= 200 && h >= 200) return (w, h);
        throw new FormatException("--size wants something like 540x960");
    }
}
