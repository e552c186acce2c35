namespace Dragonship.UI.Common;

/// <summary>Takes the main screen away while a screen lets the player see the ship.</summary>
public sealed class FreeView : Component
{
    static readonly Veil mainScreen = new(static () => Scenes.Find(nameof(MainDialog)));

    protected override void OnEnable() => mainScreen.Add();
    protected override void OnDisable() => mainScreen.Remove();
}
