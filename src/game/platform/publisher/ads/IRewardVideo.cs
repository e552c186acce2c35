namespace Dragonship.Platform;

/// <summary>A loaded video; disposing gives it back.</summary>
public interface IRewardVideo : IDisposable
{
    /// <summary>The place for which it was delivered.</summary>
    string SlotId { get; }

    /// <summary>What a thousand views pay, in hundredths, as the advertiser wrote it.</summary>
    string Ecpm { get; }

    void Show(IAdListener listener);
}
