namespace Dragonship.Data;

/// <summary>The cell names a picture, which stands in the path for every {}.</summary>
public sealed class PictureAttribute(string path) : EntryRule
{
    protected override string? Fault(string entry, CheckedCell cell) => Missing(path.Replace("{}", entry));

    // Before the pictures are built there is nothing to compare with.
    public static string? Missing(string path) =>
        Assets.Pictures.Sprites.Count == 0 || Assets.Pictures.FindSprite(path) != null ? null : $"there is no picture {path}";
}
