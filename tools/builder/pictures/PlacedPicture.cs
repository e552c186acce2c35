/*
 * Makes the sprites and figure data of one picture from its source, its cells and their places on
 * the pages. A cell is found by its name, and its hash then leads to page and position. Sizes and
 * origins are divided by the scale of the source to give native pixels, while Uv is a share of the
 * whole page.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>A drawn picture whose cells have found their places, by their hashes, on the pages of an atlas.</summary>
sealed class PlacedPicture(PictureSource source, IEnumerable<Cell> cells, IReadOnlyDictionary<string, (TexturePage Page, int X, int Y)> places)
{
    readonly Dictionary<string, Cell> cells = cells.ToDictionary(cell => cell.Name);
    readonly string stem = source.Path[..^Path.GetExtension(source.Path).Length];

    /// <summary>The picture at rest. One with frames shows the first.</summary>
    public Sprite MakeSprite()
    {
        // A picture with frames has no cell named "", only "1" and up, so the first frame has to
        // stand for the whole.
        if (source.Frames == 1) return Whole("", []);
        return Whole("1", [.. Enumerable.Range(1, source.Frames).Select(frame => Whole($"{frame}", []))]);
    }

    /// <summary>
    /// Without tiles the range is empty and nothing comes out.
    /// </summary>
    public IEnumerable<Sprite> MakeTiles() =>
        from tile in Enumerable.Range(1, source.Tiles.Columns * source.Tiles.Rows)
        let cell = cells[$"{tile}"]
        select new Sprite { Path = $"{stem}_{tile}", Page = places[cell.Hash].Page, Uv = UvOf(cell), Size = SizeOf(cell), Origin = SizeOf(cell) / 2 };

    public FigureData MakeFigure()
    {
        var drawn = source.Groups.Where(group => !group.IsAnchor).ToList();
        var names = drawn.Select(group => group.Id).ToHashSet();
        // With "face" and a hidden "face_2", both land under "face". "face_2" is then no key of
        // its own and becomes a look instead of a slot.
        var looks = drawn.ToLookup(group => group.SlotAmong(names));
        var slots = drawn.Where(group => looks.Contains(group.Id)).ToList();
        return new()
        {
            Path = source.Path,
            Slots = [.. slots.Select(MakeSlot)],
            Anchors = source.Groups.Where(group => group.IsAnchor).ToDictionary(group => group.Id["anchor_".Length..], group => JointOf(group) - source.Origin),
            Min = -source.Origin,
            Max = new Vector2(source.Width, source.Height) / source.Scale - source.Origin,
        };

        // Parent is an index into slots, so Slots must keep that order; it is -1 if there is no
        // parent or the parent is no slot. Looks are placed by the joint of their slot, not by a
        // pivot of their own.
        FigureSlot MakeSlot(PictureGroup slot) => new()
        {
            Name = slot.Id,
            Parent = slots.FindIndex(parent => parent.Id == slot.Parent),
            Pivot = JointOf(slot) - source.Origin,
            Hidden = slot.Hidden,
            Extra = slot.Extra,
            Look = Part(slot.Id, JointOf(slot)),
            Looks = looks[slot.Id].Where(look => look != slot).ToDictionary(look => look.Id, look => Part(look.Id, JointOf(slot))),
        };
    }

    Vector2 JointOf(PictureGroup group) => group.Pivot ?? source.Origin;

    Sprite Whole(string name, Sprite[] frames)
    {
        var cell = cells[name];
        return new()
        {
            Path = source.Path,
            Page = places[cell.Hash].Page,
            Uv = UvOf(cell),
            Size = SizeOf(cell),
            Origin = source.Origin,
            Border = source.Border,
            Slots = source.Slots,
            Frames = frames,
        };
    }

    /// <summary>A part of a figure is cut to what is drawn and has its joint as origin; null if there is nothing to see.</summary>
    Sprite? Part(string name, Vector2 joint)
    {
        if (!cells.TryGetValue(name, out var cell)) return null;
        // Top counts downwards, the game upwards. In a drawing 100 high at scale 2, a cell with
        // Left 20, Top 10 and Height 30 has its lower left corner at (10, 30).
        var corner = new Vector2(cell.Left, source.Height - cell.Top - cell.Height) / source.Scale;
        return new() { Path = $"{stem}/{name}", Page = places[cell.Hash].Page, Uv = UvOf(cell), Size = SizeOf(cell), Origin = joint - corner };
    }

    Vector2 SizeOf(Cell cell) => new Vector2(cell.Width, cell.Height) / source.Scale;

    Vector4 UvOf(Cell cell)
    {
        // The place is that of the cell itself, inside its gutter. On a page 1024 wide, a cell 128
        // wide at x = 256 runs from 0.25 to 0.375.
        var (page, x, y) = places[cell.Hash];
        return new Vector4(x, y, x + cell.Width, y + cell.Height) / new Vector4(page.Width, page.Height, page.Width, page.Height);
    }
}
