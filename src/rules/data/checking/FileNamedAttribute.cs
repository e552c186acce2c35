namespace Dragonship.Data;

/// <summary>The cell names a content file, which stands in the path for {}.</summary>
public sealed class FileNamedAttribute(string path) : EntryRule
{
    protected override string? Fault(string entry, CheckedCell cell) =>
        path.Replace("{}", entry) is var file && Assets.HasText(file) ? null : $"there is no {file}";
}
