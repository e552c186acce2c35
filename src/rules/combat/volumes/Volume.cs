using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>
/// The room that an object takes in all three axes; it pushes nothing. It stands upright, turns with the object's heading, and grows in
/// depth as the object does in width.
/// </summary>
public abstract class Volume : Dragonship.Engine.Component
{
    static readonly List<Volume> present = [];

    /// <summary>The middle, from the object's place.</summary>
    public Vector3 Center;

    /// <summary>The point of it that lies nearest to a place of the world; the place itself, if that lies inside.</summary>
    public Vector3 NearestPoint(Vector3 place) => Outline.Nearest(place);

    /// <summary>Adds the volumes of other objects that it touches at this very moment.</summary>
    public void FindTouched(List<Volume> found)
    {
        var own = Outline;
        foreach (var other in present)
            if (other.Object != Object && VolumeOutline.Touch(own, other.Outline)) found.Add(other);
    }

    /// <summary>Half the sides of its core and how far it reaches beyond them, for an object of this scale.</summary>
    protected abstract (Vector3 Half, float Radius) Measure(Vector3 scale);

    protected override void OnEnable() => present.Add(this);
    protected override void OnDisable() => present.Remove(this);

    VolumeOutline Outline
    {
        get
        {
            var scale = new Vector3(Object.WorldScale, Math.Abs(Object.WorldScale.X));
            var (half, radius) = Measure(Vector3.Abs(scale));
            var forward = MathHelper.GetDirectionByRotation(Object.GetComponentInParent<Attitude>()?.Heading ?? 0);
            var outline = new VolumeOutline(Object.Position, forward, half, radius);
            return outline with { Middle = outline.ToWorld(Center * scale) };
        }
    }
}
