namespace Dragonship.Engine;

/// <summary>Marks a text member that names a file of the content, so that the check can tell whether it is there.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AssetPathAttribute(AssetKind kind) : Attribute
{
    public AssetKind Kind { get; } = kind;

    /// <summary>What is wrong with a path, or null.</summary>
    public string? FindFault(string path) => Kind switch
    {
        AssetKind.Picture when Assets.Pictures.FindSprite(path) == null => Missing("picture", path, PictureNames),
        AssetKind.Figure when Assets.Pictures.FindFigure(path) == null => Missing("figure", path, Assets.Pictures.Figures.Values.Select(f => f.Path)),
        AssetKind.Sound when Assets.FindFile(Path.ChangeExtension(path, ".wav")) == null => Missing("sound", path, ContentFiles.All(".wav").Select(known => Path.ChangeExtension(known, Path.GetExtension(path)))),
        AssetKind.Template when !Templates.Exists(path) => Missing("template", path, Templates.Paths),
        AssetKind.Text when !Assets.HasText(path) => Missing("text", path, ContentFiles.All(Path.GetExtension(path))),
        _ => null,
    };

    internal static IEnumerable<string> PictureNames => Assets.Pictures.Sprites.Values.Select(s => Path.ChangeExtension(s.Path, ".png"));

    static string Missing(string what, string path, IEnumerable<string> known) => $"no {what} \"{path}\"{ContentFaults.DidYouMean(path, known)}";
}
