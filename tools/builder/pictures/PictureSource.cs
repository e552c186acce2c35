using System.Numerics;
using System.Security.Cryptography;
using System.Xml;
using System.Xml.Linq;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>
/// What an SVG says beside its shapes. Places are those of the game: native pixels from the lower left corner, y up, whatever scale and
/// corner the drawing has.
/// </summary>
sealed class PictureSource
{
    /// <summary>Under the content folder, with its extension.</summary>
    public required string Path { get; init; }

    /// <summary>Changes with the text of the picture.</summary>
    public required string Hash { get; init; }

    /// <summary>The size of the whole drawing, with all its frames.</summary>
    public int Width { get; init; }
    public int Height { get; init; }

    /// <summary>How many times too large it is drawn, so that it can be shown enlarged.</summary>
    public float Scale { get; init; } = 1;

    public Vector2 Origin { get; init; }
    public Vector4 Border { get; init; }
    public int Frames { get; init; } = 1;
    public (int Columns, int Rows) Tiles { get; init; }
    public IReadOnlyList<Vector2> Slots { get; init; } = [];

    /// <summary>The parts of a moving figure; empty for a plain picture.</summary>
    public IReadOnlyList<PictureGroup> Groups { get; init; } = [];

    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);
    public bool IsFigure => Groups.Count > 0;

    /// <summary>Reads one picture; null and a fault if it cannot be used.</summary>
    public static PictureSource? Read(string folder, string path, ContentFaults faults)
    {
        try
        {
            var text = File.ReadAllBytes(System.IO.Path.Combine(folder, path));
            var root = XDocument.Load(new MemoryStream(text), LoadOptions.SetLineInfo).Root!;
            return new SvgReader(path, root, faults).Read(Convert.ToHexString(MD5.HashData(text)));
        }
        catch (XmlException e)
        {
            faults.Add(path, Math.Max(1, e.LineNumber), Math.Max(1, e.LinePosition), e.Message.Split(" Line ")[0]);
        }
        catch (IOException e)
        {
            faults.Add(path, 0, 0, e.Message);
        }
        return null;
    }
}
