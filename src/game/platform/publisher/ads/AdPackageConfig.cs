namespace Dragonship.Platform;

/// <summary>How the package of the videos is set up.</summary>
public sealed record AdPackageConfig(string AppId, string AppName)
{
    public bool UsesMediation { get; init; } = true;
    public bool IsDebug { get; init; } = true;
    public int ThemeStatus { get; init; }
    public bool AllowsNotifications { get; init; } = true;
    public bool SupportsMultiProcess { get; init; }

    /// <summary>The kinds of network, by the package's own numbers, over which it may download without asking.</summary>
    public IReadOnlyList<int> DirectDownloadNetworks { get; init; } = [4, 3, 5];
}
