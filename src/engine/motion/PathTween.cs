/*
 * Leads an object along points at a pace measured by distance, not by the number of points. Begin
 * puts the object's present position in the free first place and sums the legs; Show turns a part
 * into a distance and finds its leg.
 */
using System.Numerics;

namespace Dragonship.Engine;

sealed class PathTween : Tween
{
    readonly SceneObject target;
    readonly Vector3[] places;
    readonly float[] lengths;

    public PathTween(SceneObject target, IReadOnlyList<Vector3> through, float seconds)
    {
        this.target = target;
        places = [default, .. through];
        lengths = new float[places.Length];
        Duration = seconds;
    }

    internal override bool IsOrphan => base.IsOrphan || target.IsDestroyed;

    internal override void KillFor(object of)
    {
        base.KillFor(of);
        if (target == of) Kill();
    }

    protected override void Begin()
    {
        places[0] = target.Position;
        for (var i = 1; i < places.Length; i++) lengths[i] = lengths[i - 1] + Vector3.Distance(places[i - 1], places[i]);
    }

    protected override void Show(float part)
    {
        var way = part * lengths[^1];
        // With lengths 0, 3, 4 and part 0.875, way is 3.5: leg 2, half done.
        var i = 1;
        while (i < places.Length - 1 && way > lengths[i]) i++;
        // Without given points there is no leg, so the object stays put.
        if (i >= places.Length) return;
        var length = lengths[i] - lengths[i - 1];
        target.Position = Vector3.Lerp(places[i - 1], places[i], length == 0 ? 1 : (way - lengths[i - 1]) / length);
    }
}
