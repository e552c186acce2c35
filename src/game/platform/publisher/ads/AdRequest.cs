/*
 * Carries what a package needs to deliver one video. AdInterfaceVorn sets just Slot and Extras, so
 * the other properties keep their defaults there.
 */
namespace Dragonship.Platform;

/// <summary>Asks for one rewarded video.</summary>
public sealed record AdRequest(string Slot, IReadOnlyDictionary<string, string> Extras)
{
    public string UserId { get; init; } = "user123";
    public bool IsVertical { get; init; } = true;
    public string MediaExtra { get; init; } = "media_extra";
    public string ScenarioId { get; init; } = "reward-m-scenarioId";
    public bool NotifiesBidding { get; init; } = true;
    public bool UsesSurfaceView { get; init; }
}
