namespace Dragonship.Builder;

/// <summary>
/// The pages of all pictures that share their first two folders. What is shown together lies together: the pictures of a folder, the
/// parts of a figure that wear the same look.
/// </summary>
static class Atlas
{
    /// <summary>Rises whenever the same pictures are arranged differently.</summary>
    public const int Version = 3;

    const int PageSize = 1024; // small, for the game unpacks a whole page to draw one picture of it
    const int Gutter = 2;

    public static List<Page> Arrange(string name, IEnumerable<(PictureSource Source, Cell Cell)> pieces)
    {
        var (pages, shared) = (new List<Page>(), 0);
        var known = new HashSet<string>();
        var skyline = new Skyline(PageSize, PageSize);
        var places = new List<(Cell, int, int)>();

        // A figure drawn as one picture is seldom asked for, so those come last.
        var ordered = pieces
            .OrderBy(piece => piece.Source.IsFigure && piece.Cell.Name == "")
            .ThenBy(piece => Path.GetDirectoryName(piece.Source.Path), StringComparer.Ordinal)
            .ThenBy(piece => piece.Source.IsFigure ? piece.Source.Path : "", StringComparer.Ordinal)
            .ThenBy(piece => LookOf(piece.Cell.Name), StringComparer.Ordinal)
            .ThenByDescending(piece => piece.Cell.Height)
            .ThenByDescending(piece => piece.Cell.Width);
        foreach (var (source, cell) in ordered)
        {
            if (!known.Add(cell.Hash)) continue;
            if (Math.Max(cell.Width, cell.Height) > PageSize - 2 * Gutter)
            {
                pages.Add(new($"{name}/{source.Name}{cell.Name}.page", cell.Width, cell.Height, 0, [(cell, 0, 0)]));
                continue;
            }
            if (skyline.Place(cell.Width + 2 * Gutter, cell.Height + 2 * Gutter) is not { } place)
            {
                Finish();
                place = skyline.Place(cell.Width + 2 * Gutter, cell.Height + 2 * Gutter)!.Value;
            }
            places.Add((cell, place.X + Gutter, place.Y + Gutter));
        }
        if (places.Count > 0) Finish();
        return pages;

        void Finish()
        {
            pages.Add(new($"{name}.{++shared}.page", PageSize, skyline.Depth, Gutter, places));
            skyline = new(PageSize, PageSize);
            places = [];
        }
    }

    /// <summary>The "101" of "sail_101"; empty for what is shown at rest.</summary>
    static string LookOf(string part) => part.LastIndexOf('_') is > 0 and var end ? part[end..] : "";
}
