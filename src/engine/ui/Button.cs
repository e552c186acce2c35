namespace Dragonship.Engine;

/// <summary>Calls what is bound to it when it is tapped.</summary>
public sealed class Button : Control, IPointerClick
{
    /// <summary>What content binds to the tap: <c>click="ShopDialog.ButtonClick(close)"</c>.</summary>
    [Content] public BoundCalls? Click { get; set; }

    public event Action? Clicked;

    public void OnPointerClick(PointerEvent e)
    {
        if (!CanUse) return;
        Clicked?.Invoke();
        if (Object.IsAlive()) Click?.Invoke(Object); // its screen may have been closed just now
    }
}
