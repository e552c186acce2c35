/*
 * Tests the driver that plays the interface by script: how it finds buttons by words or path,
 * waits, branches and reports failures, and how text leftovers on the screen are named. The
 * constructor sets up one scene for all tests, a counter text and an upgrade button that raises
 * taps and rewrites the counter. Scripts see progress only through that counter, while the tests
 * compare taps itself.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class DriverTests : IDisposable
{
    readonly UiWorld ui = new();
    readonly Text count;
    int taps;

    public DriverTests()
    {
        count = ui.Box("Count", 0, 500, 300, 50).AddComponent<Text>();
        count.Value = "金币 0";
        var button = ui.Button("Upgrade", 0, 0, 300, 100, clicked: () => count.Value = $"金币 {++taps}");
        // The colour tags are not part of what is seen, so scripts find this button by the two
        // signs between them.
        ui.Box("Label", 0, 0, 300, 100, button.Object).AddComponent<Text>().Value = "<color=#ffe27a>升级</color>";
    }

    public void Dispose() => ui.Dispose();

    [Fact]
    public void A_script_taps_waits_repeats_and_takes_pictures()
    {
        var shots = new List<string>();
        // The last argument gives the text of a script for its name; call more runs the one that
        // taps by path and then waits up to 1 for the counter to show 4. That makes three taps
        // plus one.
        var script = new ScriptDriver("""
            # three taps by words, one by name
            repeat 3
              tap "升级"
            end
            expect "金币 3"
            call more
            wait 0.5
            shot end
            """, "main", name => name == "more" ? "tap Canvas/Upgrade\nuntil \"金币 4\" 1" : "");
        script.Shot += shots.Add;
        script.Run();
        Assert.Equal(4, taps);
        Assert.Equal(["end"], shots);
    }

    [Fact]
    public void A_script_decides_by_what_it_sees()
    {
        // An optional tap on words that are not there is passed over. Rounds one and two raise the
        // counter to 2, then unless skips the third, so two taps remain of three rounds.
        new ScriptDriver("""
            tap? 开战
            repeat 3
              unless "金币 2"
                tap? 升级
                if 开战
                  tap 开战
                end
              end
            end
            expect "金币 2"
            """).Run();
        Assert.Equal(2, taps);
    }

    [Fact]
    public void It_waits_until_nothing_covers_the_button()
    {
        var cover = ui.Picture("Mask", 0, 0, 1080, 1920);
        var waiting = new ScriptDriver("tap 升级");
        for (var i = 0; i < 60; i++)
        {
            // Step returns true while the script still has something to do; here it is held up by
            // the mask for all 60 frames.
            Assert.True(waiting.Step());
            World.Step();
        }
        Assert.Equal(0, taps);
        cover.Destroy();
        waiting.Run();
        Assert.Equal(1, taps);
    }

    [Fact]
    public void It_waits_until_a_button_has_flown_in_but_not_for_one_that_never_rests()
    {
        var panel = ui.Box("Panel", 0, 600, 300, 100);
        panel.TweenAnchored(new(700, 600), 0.5f).With(Ease.Linear);
        ui.Button("Fly", 0, 0, 100, 100, panel, () => taps++);
        ui.Driver.Tap("Fly");
        // An x of exactly 700 shows that the tap came after the flight had ended, not during it.
        Assert.Equal((1, 700), (taps, panel.Rect!.AnchoredPosition.X));

        // A flight of 5 plays the button that never rests; the tap has to land all the same.
        panel.TweenAnchored(new(0, 600), 5).With(Ease.Linear);
        ui.Driver.Tap("Fly");
        Assert.Equal(2, taps);
    }

    /// <summary>
    /// Placeholders, unknown or unclosed tags, overlong fractions, NaN and exponents count as
    /// leftovers, and only the first one is named. The last row must pass: its tag is closed, its
    /// numbers are short and its &lt; and &gt; stand alone.
    /// </summary>
    [Theory]
    [InlineData("1186{0}/{1}1528", "{0}")]
    [InlineData("加<number1>%", "<number1>")]
    [InlineData("<color=#ffe27a>金币", "<color=#ffe27a>")]
    [InlineData("<color=#ffe27a>加8.599999%</color>", "8.599999")]
    [InlineData("命中NaN%", "NaN")]
    [InlineData("1E+07", "1E+07")]
    [InlineData("<color=#ffe27a>8.6%</color> < 1.25万 > 3/4", null)]
    public void A_leftover_is_named_as_soon_as_it_can_be_seen(string words, string? leftover)
    {
        Faults.Expect("Canvas/Count");
        using var watch = new FaultWatch();
        count.Value = words;
        // A hidden text must not be reported, so the same words are checked first hidden and then
        // shown.
        count.Object.SetActive(false);
        World.Step();
        Assert.Empty(watch.Take());

        count.Object.SetActive(true);
        World.Step();
        Assert.Equal(leftover == null ? [] : [$"Canvas/Count: the leftover \"{leftover}\" shows in \"{words}\""], watch.Take());
    }

    /// <summary>
    /// Lines count from 1. A missing end is reported at the if that opened the block, not where the
    /// script stops.
    /// </summary>
    [Theory]
    [InlineData("wait 1\nexpect 木头", "test(2): expect 木头: \"木头\" is not there. On the screen: 金币 0 | 升级")]
    [InlineData("expect-not 升级", "test(1): expect-not 升级: \"升级\" is still there.")]
    [InlineData("tap 开战", "test(1): tap 开战: \"开战\" is not there. On the screen: 金币 0 | 升级")]
    [InlineData("type 阿海", "test(1): type 阿海: no field is there")]
    [InlineData("tap \"升级", "test(1): a quotation mark is missing")]
    [InlineData("if 升级\ntap 升级", "test(1): if 升级: its end is missing")]
    [InlineData("tip 升级", "test(1): unknown command \"tip\"")]
    public void A_failure_tells_the_line_and_what_was_there_instead(string script, string expected)
    {
        var failure = Assert.Throws<DriverException>(() => new ScriptDriver(script, "test").Run());
        // Only the beginning is compared, so a message may go on with more details.
        Assert.StartsWith(expected, failure.Message);
    }
}
