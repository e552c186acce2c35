namespace Dragonship.Builder;

/// <summary>
/// Finds room for rectangles on a page. It remembers how far down each stretch of the page is taken and puts the next rectangle
/// where it ends highest.
/// </summary>
sealed class Skyline(int width, int height)
{
    readonly List<(int X, int Width, int Depth)> stretches = [(0, width, 0)];

    /// <summary>How much of the page is in use.</summary>
    public int Depth => stretches.Max(stretch => stretch.Depth);

    public (int X, int Y)? Place(int w, int h)
    {
        var (best, bestY) = (-1, height - h + 1);
        for (var i = 0; i < stretches.Count; i++)
            if (DepthUnder(i, w) is { } y && y < bestY) (best, bestY) = (i, y);
        if (best < 0) return null;

        var x = stretches[best].X;
        stretches.Insert(best, (x, w, bestY + h));
        for (var next = best + 1; next < stretches.Count && stretches[next].X < x + w;)
        {
            var (start, length, depth) = stretches[next];
            var hidden = x + w - start;
            if (hidden >= length) stretches.RemoveAt(next);
            else stretches[next] = (start + hidden, length - hidden, depth);
        }
        return (x, bestY);
    }

    /// <summary>How deep a rectangle must lie that begins with a stretch; null if it would stick out at the right.</summary>
    int? DepthUnder(int first, int w)
    {
        var (depth, end) = (0, stretches[first].X + w);
        if (end > width) return null;
        for (var i = first; i < stretches.Count && stretches[i].X < end; i++) depth = Math.Max(depth, stretches[i].Depth);
        return depth;
    }
}
