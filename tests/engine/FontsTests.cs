/*
 * Checks how Fonts breaks text into lines, reads colour marks and finds a size that fits, and how
 * FontFinder looks for font files. Most tests lay out a short text in a width given as a number of
 * characters and then count lines or regroup the glyphs by the height of their pen. The last one
 * puts empty files into a folder beside the program and asks FontFinder what it sees.
 */
using System.Numerics;

namespace Dragonship.Tests.Engine;

public sealed class FontsTests
{
    /// <summary>
    /// At size 40 a Chinese character is 40 wide, which is why the tests multiply a number of
    /// characters by 40 to get the width of a line.
    /// </summary>
    static readonly TextStyle plain = new(40, Color.White);

    [Theory]
    [InlineData("扬帆远航扬帆远航", 4, 2)]           // four characters a line
    [InlineData("扬帆远航，扬帆", 4, 2)]             // the comma may not begin a line, so 航 goes down with it
    [InlineData("扬帆远（航）海", 4, 2)]             // nor may an opening bracket end one
    [InlineData("金币 1234 枚", 4, 2)]              // numbers stay whole
    [InlineData("一\n\n二", 10, 3)]
    [InlineData("abcdefghijklmnopqrstuvwxyz", 4, 4)] // a word longer than the line is cut after all
    [InlineData("", 4, 1)]
    public void Lines_break_where_Chinese_allows(string text, int charactersWide, int lines)
    {
        var block = Fonts.Layout(text, plain, charactersWide * 40);
        Assert.Equal(lines, block.LineCount);
        // The tenth allows for rounding; anything more would be a line that sticks out.
        Assert.InRange(block.Size.X, 0, charactersWide * 40 + 0.1f);
    }

    /// <summary>
    /// Punctuation doesn't count as company: filling the first line with four would leave 去。 below,
    /// so 航 goes down too and three remain. With 去了。 two characters stand below and four may stay.
    /// The rule holds for each paragraph, as the case with the line break shows.
    /// </summary>
    [Theory]
    [InlineData("扬帆远航去。", 3)]
    [InlineData("扬帆远航去。\n好", 3)]
    [InlineData("扬帆远航去了。", 4)]
    [InlineData("扬帆远，去。", 4)] // the comma stays where it belongs
    public void No_character_is_left_alone_on_the_last_line(string text, int inFirstLine)
    {
        var glyphs = Fonts.Layout(text, plain, 4 * 40).Glyphs;
        Assert.Equal(inFirstLine, glyphs.Count(glyph => glyph.Pen.Y == glyphs[0].Pen.Y));
    }

    /// <summary>
    /// The break may come well before the line is full: of 一枚、两枚、三枚重来。 eight characters would fit,
    /// but the line ends after the sixth, behind the comma.
    /// </summary>
    [Theory]
    [InlineData("今天的汤会游泳，记得嚼。", 9, "今天的汤会游泳，|记得嚼。")]
    [InlineData("那边漂着东西！点它，我来下钩。", 10, "那边漂着东西！|点它，我来下钩。")]
    [InlineData("三星起，坐镇作战室时所有火炮伤害加两成。", 17, "三星起，|坐镇作战室时所有火炮伤害加两成。")]
    [InlineData("一枚、两枚、三枚重来。", 8, "一枚、两枚、|三枚重来。")]
    [InlineData("船舱里装着三十只猫", 7, "船舱里装着|三十只猫")] // a number stays with what it counts
    [InlineData("伤害:(5%/7.5%/10%/12.5%)", 8, "伤害:(5%/7.5%/|10%/12.5%)")]
    public void Lines_end_with_a_phrase_where_they_can(string text, int charactersWide, string expected)
    {
        // Glyphs on the same line share the height of their pen, so grouping by it gives back the
        // lines in reading order.
        var lines = Fonts.Layout(text, plain, charactersWide * 40).Glyphs.GroupBy(glyph => glyph.Pen.Y).Select(line => string.Concat(line.Select(glyph => (char)glyph.Character)));
        Assert.Equal(expected, string.Join('|', lines));
    }

    /// <summary>
    /// Marks that aren't understood stay visible as plain text: the unclosed one shows its 15
    /// characters and 红, which makes 16. Spaces have no glyph, so "3 &lt; 5" counts three and the
    /// stray end mark eight more.
    /// </summary>
    [Theory]
    [InlineData("<color=#ff0000>红</color>旗", 2)]
    [InlineData("<color=#ff000080>红</color>旗", 2)]
    [InlineData("<color=#ff0000>红<color=#00ff00>绿</color></color>", 2)]
    [InlineData("<color=#ff0000>红", 16)]      // never closed
    [InlineData("<color=red>红</color>", 1)]
    [InlineData("<color=rot>红</color>", 20)]  // no such colour
    [InlineData("3 < 5</color>", 11)]
    public void Only_well_formed_marks_disappear(string text, int visible) =>
        Assert.Equal(visible, Fonts.Layout(text, plain).Glyphs.Length);

    [Fact]
    public void Best_fit_takes_the_largest_size_that_fits()
    {
        var block = Fonts.Fit("一二三四五六七八", plain, new(160, 100), 10);
        // Eight characters at 40 make two lines of four, just 160 wide. On a single line each may
        // take only 160 / 8 = 20.
        Assert.Equal((40, 2), (block.FontSize, block.LineCount));
        Assert.Equal(20, Fonts.Fit("一二三四五六七八", plain, new(160, 100), 10, wrap: false).FontSize);
        // Nothing fits into 20 by 20, so the smallest size allowed is used and the text sticks
        // out.
        Assert.Equal(10, Fonts.Fit("一二三四五六七八", plain, new(20, 20), 10).FontSize);
    }

    [Fact]
    public void The_font_given_away_with_the_game_comes_first_and_no_other_is_overlooked()
    {
        var folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "fonts"));
        try
        {
            string Add(string name)
            {
                var file = Path.Combine(folder.FullName, name);
                // The files are empty, so they can be found only by where they are and what they
                // are called.
                File.WriteAllBytes(file, []);
                return file;
            }
            var (own, strange) = (Add("NotoSansCJK-Bold.ttc"), Add("Unheard-of.otf"));
            Assert.Equal(own, FontFinder.Find()[0].Path);
            Assert.Contains((strange, 0), FontFinder.FindUnknown());
        }
        finally
        {
            // Runs even after a failed check, or later tests would find these empty fonts.
            folder.Delete(recursive: true);
        }
    }
}
