namespace Dragonship.Sea;

/// <summary>A fire on a ship that has suffered. It hangs on its place of the hull and moves with it.</summary>
public sealed class ShipFireComponent : Component
{
    const float Size = 0.36f, GrownSize = 0.5f;

    /// <summary>The damage from which on it burns, 1 or 2; with more it grows.</summary>
    public int mBrokenState = 1;

    public void Show(int damage)
    {
        Object.SetActive(damage >= mBrokenState);
        Object.LocalScale = new(damage > mBrokenState ? GrownSize : Size);
    }
}
