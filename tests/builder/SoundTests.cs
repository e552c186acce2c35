/*
 * Builds sound recipes in a temporary project through TestBuild and judges the result from
 * outside: one test measures the samples of a plain tone, the other feeds in many damaged recipes.
 * Run must come before FindSound, since it points Assets.Folders at the project.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

public class SoundTests
{
    public const string Beep = "title A beep\nroom 0.1\nvoice tone\n  wave sine\n  env 0.01 0.1 1 0.01\n  at 0 A4 0.5\n";

    [Fact]
    public void A_note_sounds_at_its_pitch_for_its_length()
    {
        using var build = new TestBuild(("Sound/beep.sound", Beep));
        build.Run();
        var bytes = File.ReadAllBytes(Assets.FindSound("Sound/beep.mp3")!);
        // After a 44-byte header each frame takes 4 bytes, two 16-bit channels, of which the left
        // is read.
        var left = Enumerable.Range(0, (bytes.Length - 44) / 4).Select(i => (int)BitConverter.ToInt16(bytes, 44 + i * 4)).ToArray();
        Assert.InRange(left.Length, 44100 * 0.4, 44100 * 0.8);
        var half = left.AsSpan(4410, 13230).ToArray(); // 0.3 s of the held tone
        // Each upward pass through zero is one period: 440 Hz for 0.3 s makes 132, give or take
        // one for where the cut falls.
        Assert.InRange(half.Zip(half.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0), 131, 133);
        Assert.InRange(half.Max(), 1000, 30000);
    }

    [Fact]
    public void A_recipe_with_any_word_missing_or_wrong_is_reported_or_sounds_but_never_stops_the_build()
    {
        const string recipe = """
            title Short
            loop
            tempo 600
            voice a
              wave string 0.4 0.1
              low 0:900 0.1:300
              at 0 C4 0.05 -3
              scatter 2 0 0.1 400 900
            voice b
              wave bell
              tune G3
            balance a -2
            song A B
            section A
              chords G | Am
              a G4 - | 1 3+5
            section B like A
              b x . | Xo
            """;
        var words = recipe.Split(' ', '\n').Where(word => word != "").Distinct();
        // Replace also hits the word inside longer words, so one change can damage several lines.
        var broken = words.SelectMany(word => new[] { "", "?", "0" }, (word, other) => recipe.Replace(word, other)).Select((text, i) => ($"Sound/{i}.sound", text));
        using var build = new TestBuild([.. broken, ("Sound/whole.sound", recipe)]);
        var printed = build.Run(exitCode: 1);
        // The name whole.sound has no number, so a complaint about the intact recipe fails here
        // too.
        Assert.All(printed, line => Assert.Matches(@"^Sound/\d+\.sound\(\d+,\d+\): ", line));
        Assert.NotNull(Assets.FindSound("Sound/whole.mp3"));
    }
}
