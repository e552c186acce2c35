using System.Numerics;

namespace Dragonship.Sea;

/// <summary>One piece of the scenery, 15 units of the route wide.</summary>
public sealed class SeaSceneObject(int index, SceneObject? picture)
{
    public const float Width = 15;

    public int mEventIndex => index;

    /// <summary>How far from the route's start it lies.</summary>
    public float mRelativePosition => Width * index;

    /// <summary>Missing when there is no template for it; then the place stays open water.</summary>
    public SceneObject? mObj => picture;

    /// <summary>Puts the piece where the ship sees it; <paramref name="pos"/> is the route's start as seen from the ship.</summary>
    public void Update(float pos)
    {
        if (picture != null) picture.LocalPosition = new(mRelativePosition + pos, 0, 0);
    }
}
