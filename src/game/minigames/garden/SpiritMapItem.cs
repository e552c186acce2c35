using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The ground of one cell with its places for things.</summary>
public sealed class SpiritMapItem : Component
{
    Vector2[] mItems = [];

    public int Places => mItems.Length;

    /// <summary>Where a thing at this place stands; the lower, the nearer.</summary>
    public Vector3 GetGrassPosition(int index)
    {
        var place = Object.ToWorld(new(mItems[index], 0));
        return place with { Z = place.Y };
    }
}
