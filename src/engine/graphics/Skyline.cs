namespace Dragonship.Engine;

/// <summary>Finds room for rectangles on a square: each goes where its upper edge stays lowest.</summary>
sealed class Skyline(int side)
{
    readonly List<(int X, int Y, int Width)> steps = [(0, 0, side)];

    public void Clear()
    {
        steps.Clear();
        steps.Add((0, 0, side));
    }

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        (x, y) = (0, int.MaxValue);
        var first = -1;
        for (var i = 0; i < steps.Count && steps[i].X + width <= side; i++)
        {
            var floor = 0;
            for (int at = i, left = width; left > 0; left -= steps[at++].Width) floor = Math.Max(floor, steps[at].Y);
            if (floor + height > side || floor >= y) continue;
            (first, x, y) = (i, steps[i].X, floor);
        }
        if (first < 0) return false;

        // What the new step covers goes; the last one may stick out to the right.
        var covered = width;
        while (covered > 0 && steps[first].Width <= covered)
        {
            covered -= steps[first].Width;
            steps.RemoveAt(first);
        }
        if (covered > 0) steps[first] = (steps[first].X + covered, steps[first].Y, steps[first].Width - covered);
        steps.Insert(first, (x, y + height, width));
        return true;
    }
}
