namespace Dragonship.Platform;

/// <summary>The package that brings a publisher's rewarded videos. Its events come on the main thread.</summary>
public interface IAdPackage
{
    void Init(AdPackageConfig config);

    /// <summary>The receiver hears whether it came up, and why not.</summary>
    void Start(Action<bool, string> receiver);

    void LoadRewardVideo(AdRequest request, IAdListener listener);
}
