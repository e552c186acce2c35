namespace Dragonship.Framework;

/// <summary>Gives an animated piece of the interface its number.</summary>
public sealed class UIAnimCtrl : Component
{
    public int UIIndex;

    public void Init(int uiIndex) => UIIndex = uiIndex;
}
