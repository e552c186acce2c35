/*
 * Checks the root element of one SVG and turns its attributes into a PictureSource. Read first
 * looks through all elements, then takes the size, and only then reads frames, tiles, borders,
 * groups and places, because ToGame needs the corner, size, zoom and scale that ReadSize sets.
 * Every problem goes through Fault, which also clears a flag; Read looks at that flag twice and
 * returns null if it is down. This state belongs to a single picture, so each one needs a reader
 * of its own.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>Takes sizes, places and joints out of an SVG and reports whatever the game could not use.</summary>
sealed class SvgReader(string path, XElement root, ContentFaults faults)
{
    /// <summary>
    /// CheckElements reports any other name that begins with "data-", so a new attribute must be
    /// entered here before a picture can use it.
    /// </summary>
    static readonly string[] ownAttributes =
        ["data-slice", "data-origin", "data-scale", "data-frames", "data-tiles", "data-slots", "data-pivot", "data-parent", "data-skeleton"];

    // Drawn differently from machine to machine, or not at all.
    static readonly string[] unwanted = ["text", "image", "filter", "mask", "style", "script", "foreignObject"];

    bool sound = true;
    /// <summary>
    /// The corner is that of the viewBox, in its units; the size is in pixels of the drawing.
    /// </summary>
    Vector2 corner, size;
    /// <summary>
    /// Pixels of the drawing for one unit of the viewBox, and pixels of the drawing for one native
    /// pixel. A length in the SVG times zoom / scale is thus a length in the game.
    /// </summary>
    float zoom = 1, scale = 1;

    public PictureSource? Read(string hash)
    {
        if (root.Name.LocalName != "svg")
        {
            Fault(root, $"<{root.Name.LocalName}> is no picture, it must begin with <svg>");
            return null;
        }
        CheckElements();
        ReadSize();
        // What follows divides by these sizes and scales, so it must not run on bad ones.
        if (!sound) return null;

        var frames = (int)(Numbers(root, "data-frames", 1)?[0] ?? 1);
        if (frames < 1 || size.X % frames != 0) Fault(root, $"{size.X} pixels cannot be cut into {frames} equal frames");
        var tiles = Numbers(root, "data-tiles", 2) is { } cut ? (Columns: (int)cut[0], Rows: (int)cut[1]) : default;
        // (0, 0) means no tiles. Tiles and frames exclude each other, as the cells of both are
        // named by numbers from 1.
        if (tiles != (0, 0) && (tiles.Columns < 1 || tiles.Rows < 1 || size.X % tiles.Columns != 0 || size.Y % tiles.Rows != 0 || frames > 1))
            Fault(root, $"{size.X} x {size.Y} pixels cannot be cut into {tiles.Columns} x {tiles.Rows} equal tiles");
        var border = Numbers(root, "data-slice", 4) ?? [0, 0, 0, 0];
        if ((border[0] + border[2]) * zoom > size.X || (border[1] + border[3]) * zoom > size.Y) Fault(root, "the borders of data-slice are larger than the picture");
        var groups = ReadGroups();
        // ToList makes the reading happen now; left lazy, faults in data-slots would come only
        // after the check below.
        var slots = root.DescendantsAndSelf().SelectMany(element => Places(element, "data-slots")).ToList();
        var origin = Place(root, "data-origin");
        if (!sound) return null;

        // One frame in native pixels. A drawing of 128 x 32 with 4 frames at scale 2 gives 16 x
        // 16, and without data-origin the origin is its middle, (8, 8).
        var cell = new Vector2(size.X / frames, size.Y) / scale;
        return new()
        {
            Path = path,
            Hash = hash,
            Width = (int)size.X,
            Height = (int)size.Y,
            Scale = scale,
            Origin = origin ?? cell / 2,
            Border = new Vector4(border[0], border[3], border[2], border[1]) * (zoom / scale),
            Frames = frames,
            Tiles = tiles,
            Slots = slots,
            Groups = groups,
        };
    }

    void ReadSize()
    {
        // A missing width or height becomes 0 and is caught by the next line. One that cannot be
        // read has its fault already, and the test of sound keeps a second one away.
        size = new(Numbers(root, "width", 1)?[0] ?? 0, Numbers(root, "height", 1)?[0] ?? 0);
        if (sound && (size.X < 1 || size.Y < 1 || size != new Vector2((int)size.X, (int)size.Y))) Fault(root, "width and height must be whole numbers of pixels");
        var box = Numbers(root, "viewBox", 4) ?? [0, 0, size.X, size.Y];
        corner = new(box[0], box[1]);
        // Compares the proportions without dividing: a viewBox of 50 x 25 fits 100 x 50, since 50
        // * 50 = 25 * 100. One zoom then serves both directions.
        if (sound && (box[2] <= 0 || box[2] * size.Y != box[3] * size.X)) Fault(root, $"the viewBox is {box[2]} x {box[3]}, width and height are {size.X} x {size.Y}");
        zoom = size.X / box[2];
        scale = Numbers(root, "data-scale", 1)?[0] ?? 1;
        if (scale <= 0) Fault(root, "data-scale must be above 0");
    }

    /// <summary>The parts of a figure. Without a single joint the picture is a plain one, and its groups are nobody's business.</summary>
    List<PictureGroup> ReadGroups()
    {
        var groups = root.Elements().Where(element => element.Attribute("id") != null && element.Name.LocalName == "g").ToList();
        if (!groups.Any(group => group.Attribute("data-pivot") != null)) return [];
        // Only groups with an id become parts, so anything else right below the root, except defs,
        // would be missing from the figure.
        foreach (var loose in root.Elements().Except(groups))
            if (loose.Name.LocalName != "defs") Fault(loose, $"<{loose.Name.LocalName}> belongs to no part of this figure: put it into a group with an id");
        var names = groups.Select(group => group.Attribute("id")!.Value).ToHashSet();
        foreach (var parent in groups.Select(group => group.Attribute("data-parent")))
            if (parent != null && !names.Contains(parent.Value))
                Fault(parent, $"no slot \"{parent.Value}\"{ContentFaults.DidYouMean(parent.Value, names)}");
        // Hidden follows the display attribute alone, and a group without child elements counts as
        // empty, which makes it a place without a picture.
        return [.. groups.Select(group => new PictureGroup(
            group.Attribute("id")!.Value,
            Place(group, "data-pivot"),
            group.Attribute("data-parent")?.Value,
            group.Attribute("display")?.Value == "none",
            group.Attribute("data-skeleton")?.Value == "extra",
            !group.HasElements))];
    }

    void CheckElements()
    {
        // All ids are gathered before any reference is checked, because an element may refer to
        // one further down. The root's own id is not among them.
        var ids = new HashSet<string>();
        foreach (var id in root.Descendants().Select(element => element.Attribute("id")))
            if (id != null && !ids.Add(id.Value)) Fault(id, $"a second \"{id.Value}\"");

        foreach (var element in root.DescendantsAndSelf())
        {
            if (unwanted.Contains(element.Name.LocalName)) Fault(element, $"<{element.Name.LocalName}> has no place in a picture");
            foreach (var attribute in element.Attributes())
            {
                var (name, value) = (attribute.Name.LocalName, attribute.Value);
                if (name.StartsWith("data-") && !ownAttributes.Contains(name))
                    Fault(attribute, $"unknown attribute \"{name}\"{ContentFaults.DidYouMean(name, ownAttributes)}");
                // "#glow" in an href and "url(#glow)" elsewhere both give "glow". An href to
                // another file is looked up as an id too, and so reported.
                var target = name == "href" ? value.TrimStart('#') : value.StartsWith("url(#") ? value[5..].TrimEnd(')') : null;
                if (target != null && !ids.Contains(target))
                    Fault(attribute, $"nothing has the id \"{target}\"{ContentFaults.DidYouMean(target, ids)}");
            }
        }
    }

    /// <summary>A place in the drawing as the game sees it.</summary>
    Vector2 ToGame(float x, float y) => new Vector2((x - corner.X) * zoom, size.Y - (y - corner.Y) * zoom) / scale;

    /// <summary>
    /// With a drawing of 100 x 50, a viewBox of 0 0 50 25 and scale 2, the point (10, 5) lies at
    /// pixel (20, 10) from the top left and becomes (10, 20) in the game.
    /// </summary>
    Vector2? Place(XElement element, string name) => Numbers(element, name, 2) is { } at ? ToGame(at[0], at[1]) : null;

    IEnumerable<Vector2> Places(XElement element, string name)
    {
        var numbers = Numbers(element, name, 0) ?? [];
        if (numbers.Length % 2 != 0) Fault(element.Attribute(name)!, $"{name} has an x without a y");
        return numbers.Chunk(2).Where(at => at.Length == 2).Select(at => ToGame(at[0], at[1]));
    }

    /// <summary>The numbers of an attribute, as many as asked for (0 = any); null if it is not there or wrong.</summary>
    float[]? Numbers(XElement element, string name, int count)
    {
        // Null for a missing attribute brings no fault, so callers may put in a default. After a
        // wrong value they do the same, but sound is down by then and Read gives up.
        if (element.Attribute(name) is not { } attribute) return null;
        var words = attribute.Value.Split([' ', ',', '\n'], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            // The invariant culture keeps "1.5" the same number on machines that write a decimal
            // comma.
            if (float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i])) continue;
            Fault(attribute, $"{name}: \"{words[i]}\" is no number");
            return null;
        }
        if (count == 0 || numbers.Length == count) return numbers;
        Fault(attribute, $"{name} needs {count} numbers, not {numbers.Length}");
        return null;
    }

    /// <summary>
    /// Line and column are known only because the document was loaded with SetLineInfo.
    /// </summary>
    void Fault(IXmlLineInfo at, string text)
    {
        faults.Add(path, at.LineNumber, at.LinePosition, text);
        sound = false;
    }
}
