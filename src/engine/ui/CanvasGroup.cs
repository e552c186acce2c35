namespace Dragonship.Engine;

/// <summary>Fades its object with everything below, and may switch off its buttons or let touches through.</summary>
public sealed class CanvasGroup : Component, IFaded
{
    [Content] public float Alpha { get; set; } = 1;

    /// <summary>Whether buttons, sliders and fields below react.</summary>
    [Content] public bool Interactable { get; set; } = true;

    /// <summary>Whether anything below stops touches.</summary>
    [Content] public bool BlocksRaycasts { get; set; } = true;

    /// <summary>Whether no group above this object switches its controls off.</summary>
    public static bool Allows(SceneObject target)
    {
        for (var at = target; at != null; at = at.Parent)
            if (at.GetComponent<CanvasGroup>() is { Interactable: false, Enabled: true }) return false;
        return true;
    }
}
