namespace Dragonship.Framework;

/// <summary>How large the pictures of a folder may be in a build for phones.</summary>
public sealed record FolderFormat(string folder, TextureSize maxSize);
