namespace Dragonship.Engine;

/// <summary>A component that paints the user interface below its object as one thing. The frame painter does not look below it.</summary>
public interface ICanvas
{
    /// <summary>True for a canvas that stands in the world: painted by its object's z among the sprites, in world units.</summary>
    bool IsInWorld { get; }

    /// <summary>Where a canvas over the world stands among the others: larger is nearer; equal ones follow the tree.</summary>
    int Order { get; }

    /// <summary>Paints all of it; <paramref name="alpha"/> is what the groups above it leave to be seen.</summary>
    void Paint(Painter painter, float alpha = 1);
}
