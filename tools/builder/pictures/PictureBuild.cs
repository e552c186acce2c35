/*
 * Turns the SVGs of the content folder into page images and one index of where each picture lies.
 * Run reads the sources, has missing cells drawn into the cell folder, arranges the cells atlas by
 * atlas and fills the two dictionaries, from which the index is written at the end. Each stage may
 * add faults, and the output is touched only if none have been found by then.
 */
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>SVGs to pages and their index. Drawn cells are kept, so that only changed pictures are drawn again and only changed pages written.</summary>
sealed class PictureBuild(SourceFiles files, string cellFolder, BuildOutput output, ContentFaults faults)
{
    /// <summary>
    /// Aliases land here beside the drawn pictures, so an alias line may name an alias from a line
    /// above it.
    /// </summary>
    readonly Dictionary<string, Sprite> sprites = [];
    readonly Dictionary<string, FigureData> figures = [];

    public void Run()
    {
        var sources = SourceFiles.Read(files.WithExtension(".svg"), faults, (path, own) => PictureSource.Read(files.Folder, path, own));
        var cells = Draw(sources);
        // With faults Draw hands back an empty dictionary, and looking up cells[source] below
        // would throw.
        if (faults.Found.Count > 0) return;

        var pages = new List<Page>();
        foreach (var atlas in sources.GroupBy(source => PictureIndex.AtlasOf(source.Path)))
        {
            var arranged = Atlas.Arrange(atlas.Key, atlas.SelectMany(source => cells[source], (source, cell) => (source, cell)));
            pages.AddRange(arranged);
            // ToDictionary throws on a repeated key, so Arrange must place each hash only once in
            // an atlas. Pictures with equal cells then share that place.
            var places = arranged.SelectMany(page => page.Places, (page, place) => (page.Texture, place)).ToDictionary(p => p.place.Cell.Hash, p => (p.Texture, p.place.X, p.place.Y));
            foreach (var source in atlas) Register(source, new(source, cells[source], places));
        }
        ReadAliases();
        if (faults.Found.Count > 0) return;

        Parallel.ForEach(pages, page =>
        {
            if (!output.Keep(page.Texture.Path, page.Signature)) output.Write(page.Texture.Path, page.Signature, page.Pack());
        });
        output.Write(PictureIndex.FileName, "", PictureIndexFile.ToBytes(new(sprites, figures)));
    }

    Dictionary<PictureSource, Cell[]> Draw(List<PictureSource> sources)
    {
        Directory.CreateDirectory(cellFolder);
        string FileOf(PictureSource source) => DrawingPool.CellFile(cellFolder, source);
        new DrawingPool(files.Folder, cellFolder, faults).Draw([.. sources.Where(source => !File.Exists(FileOf(source)))]);
        if (faults.Found.Count > 0) return [];

        // The names are compared as plain text, so FileOf must begin with cellFolder just as
        // GetFiles does, or cells still in use would be deleted.
        var wanted = sources.Select(FileOf).ToHashSet();
        foreach (var file in Directory.GetFiles(cellFolder))
            if (!wanted.Contains(file)) File.Delete(file);
        return sources.AsParallel().ToDictionary(source => source, source => Cell.Load(FileOf(source)));
    }

    void Register(PictureSource source, PlacedPicture picture)
    {
        Register(source.Path, picture.MakeSprite());
        foreach (var tile in picture.MakeTiles()) Register(tile.Path, tile);
        // A key that is taken needs no fault here, since the sprite of the same path has just
        // reported it.
        if (source.IsFigure) figures.TryAdd(PictureIndex.Key(source.Path), picture.MakeFigure());
    }

    void Register(string path, Sprite sprite)
    {
        var key = PictureIndex.Key(path);
        if (!sprites.TryAdd(key, sprite)) faults.Add(path, 1, 1, $"the atlas already has a picture of this name, \"{sprites[key].Path}\"");
    }

    /// <summary>Lines "asked for = drawn": one picture under two paths.</summary>
    void ReadAliases()
    {
        var file = files.PathOf(SourceFiles.Aliases);
        if (!File.Exists(file)) return;
        foreach (var (i, line) in File.ReadAllLines(file).Index())
        {
            if (line.Length == 0 || line[0] == '#') continue;
            // A line with " = " in it twice splits into three parts and is reported as well.
            if (line.Split(" = ") is not [var path, var drawn]) faults.Add(SourceFiles.Aliases, i + 1, 1, "needs two paths with \" = \" between them");
            else if (sprites.TryGetValue(PictureIndex.Key(drawn), out var sprite)) Register(path, sprite);
            else faults.Add(SourceFiles.Aliases, i + 1, line.IndexOf(drawn) + 1, $"no picture \"{drawn}\"{ContentFaults.DidYouMean(drawn, sprites.Values.Select(known => known.Path))}");
        }
    }
}
