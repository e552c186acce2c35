/*
 * Compares GlyphOutline with a slow but simple calculation and sets a limit to the time it takes.
 * The first test draws the outline of a few random dots and works out each texel anew from all
 * dots; the second keeps the best of several rounds with a large picture.
 */
namespace Dragonship.Tests.Engine;

public sealed class GlyphOutlineTests
{
    [Theory]
    [InlineData(0.25f)]
    [InlineData(1)]
    [InlineData(3.75f)]
    [InlineData(12.5f)]
    public void An_outline_reaches_equally_far_to_all_sides(float radius)
    {
        const int width = 45, height = 37;
        var luck = new Random(5);
        var shape = new byte[width * height];
        for (var dot = 0; dot < 6; dot++) shape[luck.Next(shape.Length)] = (byte)luck.Next(1, 256);
        var grown = new GlyphOutline().Draw(shape, width, height, radius, out var reach);

        // The result is larger than the shape by reach on each side, so both sizes grow by twice
        // that.
        var wide = width + 2 * reach;
        Assert.Equal(wide * (height + 2 * reach), grown.Length);
        for (var i = 0; i < grown.Length; i++)
        {
            var strongest = 0f;
            for (var dot = 0; dot < shape.Length; dot++)
            {
                if (shape[dot] == 0) continue;
                var (x, y) = (i % wide - reach - dot % width, i / wide - reach - dot / width);
                // A dot counts fully up to radius - 0.5 and fades to nothing at radius + 0.5. With
                // radius 1, a texel at distance 1 gets half the dot's value. The strongest dot
                // wins; they don't add up.
                strongest = MathF.Max(strongest, shape[dot] * Math.Clamp(radius + 0.5f - MathF.Sqrt(x * x + y * y), 0, 1));
            }
            // The outline may be up to two steps too weak, but never too strong.
            Assert.InRange(grown[i], strongest - 2, strongest);
        }
    }

    [Fact]
    public void The_outline_of_a_banner_holds_up_no_large_window()
    {
        const int side = 380;
        var shape = new byte[side * side];
        var outline = new GlyphOutline();
        // The best of some rounds, for the first ones also compile the program.
        var taken = Enumerable.Range(0, 10).Min(_ => Effort.Of(() => outline.Draw(shape, side, side, 32, out var _)));
        Assert.InRange(taken, 0, 40);
    }
}
