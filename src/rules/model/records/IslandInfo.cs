namespace Dragonship.Model;

/// <summary>An island without anything of its own.</summary>
public sealed class IslandInfo;
