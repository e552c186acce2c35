namespace Dragonship.Engine;

public enum AssetKind { Picture, Figure, Sound, Template, Text }

/// <summary>Marks a text member that names a file of the content, so that the check can tell whether it is there.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AssetPathAttribute(AssetKind kind) : Attribute
{
    public AssetKind Kind { get; } = kind;

    /// <summary>What is wrong with a path, or null.</summary>
    public string? FindFault(string path) => Kind switch
    {
        AssetKind.Template when !Templates.Exists(path) => $"no template \"{path}\"{ContentFaults.DidYouMean(path, Templates.Paths)}",
        AssetKind.Text when !Assets.HasText(path) => $"no text \"{path}\"{ContentFaults.DidYouMean(path, ContentFiles.All(Path.GetExtension(path)))}",
        _ => null,
    };
}
