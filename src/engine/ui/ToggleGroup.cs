namespace Dragonship.Engine;

/// <summary>Lets only one of the toggles below it be on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether a tap may switch the last one off too.</summary>
    [Content] public bool AllowsNone { get; set; }

    internal void SwitchOthersOff(Toggle kept)
    {
        foreach (var toggle in Object.GetComponentsInChildren<Toggle>())
            if (toggle != kept) toggle.IsOn = false;
    }
}
