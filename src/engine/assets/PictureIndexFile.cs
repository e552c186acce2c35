/*
 * Turns a PictureIndex into bytes and back, with sprites and pages referred to by their number in
 * a list instead of being repeated. ToBytes first lets InOrder number every sprite, then writes
 * the version, the pages, the sprites, the names and the figures; Read takes them back in that
 * same sequence. Nothing in the bytes marks where a field begins, so each write must be matched by
 * a read of the same type at the same place. A change on one side therefore needs the same change
 * on the other and a higher Version.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>The file of a <see cref="PictureIndex"/>: pages, sprites (parts before the whole), their names, figures.</summary>
public static class PictureIndexFile
{
    /// <summary>Rises with every change of the format, so that an old build is made anew.</summary>
    public const int Version = 1;

    public static byte[] ToBytes(PictureIndex index)
    {
        var bytes = new MemoryStream();
        using var file = new BinaryWriter(bytes);
        file.Write(Version);
        var numbers = new Dictionary<Sprite, int>();
        // InOrder also fills the numbers, so it must run before the sprites, names and looks below
        // are written, which all look their sprites up there.
        var sprites = InOrder(index, numbers);

        // Pages are gathered from the sprites, so a page that no sprite uses is left out; a sprite
        // stores its page's position in this list.
        var pages = sprites.Select(sprite => sprite.Page).Distinct().ToList();
        WriteList(pages, page => { file.Write(page.Path); file.Write(page.Width); file.Write(page.Height); });
        WriteList(sprites, sprite =>
        {
            file.Write(sprite.Path);
            file.Write(pages.IndexOf(sprite.Page));
            Write4(sprite.Uv);
            Write2(sprite.Size);
            Write2(sprite.Origin);
            Write4(sprite.Border);
            WriteList(sprite.Frames, frame => file.Write(numbers[frame]));
            WriteList(sprite.Slots, Write2);
        });
        WriteList(index.Sprites, named => { file.Write(named.Key); file.Write(numbers[named.Value]); });
        WriteList(index.Figures, named =>
        {
            var figure = named.Value;
            file.Write(named.Key);
            file.Write(figure.Path);
            Write2(figure.Min);
            Write2(figure.Max);
            WriteList(figure.Anchors, anchor => { file.Write(anchor.Key); Write2(anchor.Value); });
            WriteList(figure.Slots, slot =>
            {
                file.Write(slot.Name);
                file.Write(slot.Parent);
                Write2(slot.Pivot);
                file.Write(slot.Hidden);
                file.Write(slot.Extra);
                WriteLook(slot.Look);
                WriteList(slot.Looks, look => { file.Write(look.Key); WriteLook(look.Value); });
            });
        });
        return bytes.ToArray();

        void WriteList<T>(IReadOnlyCollection<T> list, Action<T> write)
        {
            // The count goes ahead of the items, because the reader has no other way to know where
            // the list ends; a count below 128 takes a single byte.
            file.Write7BitEncodedInt(list.Count);
            foreach (var item in list) write(item);
        }
        void Write2(Vector2 v) { file.Write(v.X); file.Write(v.Y); }
        void Write4(Vector4 v) { file.Write(v.X); file.Write(v.Y); file.Write(v.Z); file.Write(v.W); }
        // Numbers start at 0, which leaves -1 free to stand for no look.
        void WriteLook(Sprite? look) => file.Write(look == null ? -1 : numbers[look]);
    }

    public static PictureIndex Read(string path)
    {
        using var file = new BinaryReader(new MemoryStream(File.ReadAllBytes(path)));
        // The version is tested before anything else is read, since the bytes of another layout
        // would be taken for wrong counts and texts.
        if (file.ReadInt32() != Version) throw new InvalidDataException($"{path}: made by another version; build the content again");

        var pages = ReadList(() => new TexturePage(file.ReadString(), file.ReadInt32(), file.ReadInt32()));
        var sprites = new List<Sprite>();
        // A sprite joins the list only after its initializer has run, so its frames can be looked
        // up only if they came earlier in the file. The initializers here run from top to bottom,
        // which makes their order part of the format.
        for (var count = file.Read7BitEncodedInt(); count > 0; count--)
            sprites.Add(new()
            {
                Path = file.ReadString(),
                Page = pages[file.ReadInt32()],
                Uv = Read4(),
                Size = Read2(),
                Origin = Read2(),
                Border = Read4(),
                Frames = ReadList(() => sprites[file.ReadInt32()]),
                Slots = ReadList(Read2),
            });
        var byName = ReadTable(() => sprites[file.ReadInt32()]);
        var figures = ReadTable(() => new FigureData
        {
            Path = file.ReadString(),
            Min = Read2(),
            Max = Read2(),
            Anchors = ReadTable(Read2),
            Slots = ReadList(() => new FigureSlot
            {
                Name = file.ReadString(),
                Parent = file.ReadInt32(),
                Pivot = Read2(),
                Hidden = file.ReadBoolean(),
                Extra = file.ReadBoolean(),
                Look = ReadLook(),
                Looks = ReadTable(ReadLook),
            }),
        });
        return new(byName, figures);

        T[] ReadList<T>(Func<T> read)
        {
            var list = file.Read7BitEncodedInt() is > 0 and var count ? new T[count] : [];
            for (var i = 0; i < list.Length; i++) list[i] = read();
            return list;
        }
        Dictionary<string, T> ReadTable<T>(Func<T> read)
        {
            var count = file.Read7BitEncodedInt();
            var table = new Dictionary<string, T>(count);
            // The key is read before its value, as arguments are evaluated from left to right; a
            // key that occurs twice makes Add throw.
            for (; count > 0; count--) table.Add(file.ReadString(), read());
            return table;
        }
        Vector2 Read2() => new(file.ReadSingle(), file.ReadSingle());
        Vector4 Read4() => new(file.ReadSingle(), file.ReadSingle(), file.ReadSingle(), file.ReadSingle());
        Sprite? ReadLook() => file.ReadInt32() is >= 0 and var number ? sprites[number] : null;
    }

    /// <summary>Every sprite once, frames before their row, and its number in that order.</summary>
    static List<Sprite> InOrder(PictureIndex index, Dictionary<Sprite, int> numbers)
    {
        var sprites = new List<Sprite>();
        foreach (var sprite in index.Sprites.Values) Add(sprite);
        // Figures may show sprites that have no name in the index; they need a number too, or
        // writing the look would fail.
        foreach (var slot in index.Figures.Values.SelectMany(figure => figure.Slots))
            foreach (var look in slot.Looks.Values.Prepend(slot.Look))
                if (look != null) Add(look);
        return sprites;

        void Add(Sprite sprite)
        {
            // A sprite reached by several ways keeps its first number. With frames a and b, a row
            // gets 2 after a has got 0 and b 1. Frames must not lead back to their own row,
            // because it is numbered only after them and the recursion would not end.
            if (numbers.ContainsKey(sprite)) return;
            foreach (var frame in sprite.Frames) Add(frame);
            numbers[sprite] = sprites.Count;
            sprites.Add(sprite);
        }
    }
}
