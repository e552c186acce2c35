namespace Dragonship.Battle;

/// <summary>What is known about an event; the skills that it starts take it over as their parameters.</summary>
public sealed class TriggerData
{
    readonly Dictionary<string, object> mParameters = [];

    public Dictionary<string, object> Parameters => mParameters;
}
