namespace Dragonship.Engine;

/// <summary>Makes the shape of a light that runs along the inner edge of a picture and fades inwards.</summary>
static class RimLight
{
    // In pixels of the game, so that a finer drawing has no thinner light; but on coarse ones it takes some texels to show.
    const float Reach = 3.5f;
    const int LeastReach = 7;

    /// <summary>The strength of the light over the picture.</summary>
    public static byte[] Draw(PictureTexels picture, float texelsPerPixel)
    {
        var (width, height) = (picture.Width, picture.Height);
        var reach = Math.Max(LeastReach, (int)MathF.Round(Reach * texelsPerPixel));
        var opacity = new byte[width * height];
        for (var y = 0; y < height; y++)
        {
            var line = picture.Line(y);
            for (var x = 0; x < width; x++) opacity[y * width + x] = (byte)(line[x] >> 24);
        }

        // Far from any edge the blurred shape is as opaque as the shape itself, at the edge half as much.
        var blurred = Blur(Blur(opacity, reach, width, height, 1, width), reach, height, width, width, 1);
        for (var i = 0; i < opacity.Length; i++) opacity[i] = (byte)(opacity[i] * Math.Min(255, 2 * (255 - blurred[i])) / 255);
        return opacity;
    }

    /// <summary>The mean over neighbours along lines whose texels lie <paramref name="step"/> apart; outside there is nothing.</summary>
    static byte[] Blur(byte[] from, int reach, int length, int lines, int step, int lineStep)
    {
        var to = new byte[from.Length];
        for (var line = 0; line < lines; line++)
        {
            var start = line * lineStep;
            var sum = 0;
            for (var i = -reach; i < length; i++)
            {
                if (i + reach < length) sum += from[start + (i + reach) * step];
                if (i - reach - 1 >= 0) sum -= from[start + (i - reach - 1) * step];
                if (i >= 0) to[start + i * step] = (byte)(sum / (2 * reach + 1));
            }
        }
        return to;
    }
}
