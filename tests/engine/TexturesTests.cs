/*
 * Checks the packing of pictures on a sheet by Skyline and the halving of a picture by
 * PictureTexels. Both tests use random numbers with a fixed seed, so a failure comes back the same
 * way in the next run.
 */
namespace Dragonship.Tests.Engine;

public sealed class TexturesTests
{
    [Fact]
    public void Pictures_on_the_sheet_never_overlap_and_fill_it_well()
    {
        const int side = 512;
        var (skyline, luck) = (new Skyline(side), new Random(7));
        var taken = new bool[side, side];
        var covered = 0;
        // Only a failed placing counts up, so the loop ends once 40 pictures of up to 59 by 59
        // have found no room.
        for (var misses = 0; misses < 40;)
        {
            var (width, height) = (luck.Next(1, 60), luck.Next(1, 60));
            if (!skyline.TryPlace(width, height, out var left, out var top))
            {
                misses++;
                continue;
            }
            for (var y = top; y < top + height; y++)
                for (var x = left; x < left + width; x++)
                {
                    Assert.False(taken[x, y], $"two pictures share the texel {x}, {y}");
                    taken[x, y] = true;
                    covered++;
                }
        }
        // At least four fifths of the sheet must be in use by then.
        Assert.InRange(covered, side * side * 8 / 10, side * side);
    }

    [Theory]
    [InlineData(40, 30)]
    [InlineData(41, 31)]
    [InlineData(1, 1)]
    public void A_halved_picture_keeps_its_colour(int width, int height)
    {
        var luck = new Random(3);
        var texels = new uint[width * height];
        // The same 0 to 15 is added to each colour channel, so the lowest byte stays between 0x60
        // and 0x6f without a carry, and alpha stays 255.
        for (var i = 0; i < texels.Length; i++) texels[i] = 0xff204060 + (uint)luck.Next(0, 16) * 0x010101;
        uint[] buffer = [];
        var half = new PictureTexels(texels, width, width, height).Halve(ref buffer);

        // Odd sizes are rounded up: 41 by 31 becomes 21 by 16, and a single texel remains one. The
        // last column and row must not fade for want of a neighbour, hence the check of alpha
        // below.
        Assert.Equal(((width + 1) / 2, (height + 1) / 2), (half.Width, half.Height));
        for (var y = 0; y < half.Height; y++)
            foreach (var texel in half.Line(y))
            {
                Assert.Equal(255u, texel >> 24);
                Assert.InRange(texel & 255, 0x60u, 0x6fu);
            }
    }
}
