namespace Dragonship.Battle;

/// <summary>What is known about an event; the skills that it starts take it over as their parameters.</summary>
public sealed class TriggerData
{
    public Dictionary<string, object> Parameters { get; } = [];
}
