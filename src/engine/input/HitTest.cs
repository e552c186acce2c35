/*
 * Searches the running canvases for objects whose graphics contain a screen place. The outermost
 * canvases are taken from nearest to farthest, and each one's tree is walked with the last
 * children first and parents after their children, the reverse of painting. Masks, groups and
 * filters cut off branches on the way. Topmost stops at the first find, while Collect can go on to
 * list them all.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Finds what lies under a place: the painting's walk backwards, nearest first.</summary>
static class HitTest
{
    /// <summary>
    /// Both lists are shared by all calls, so a filter's IsHit must not start another search, which
    /// would empty them midway.
    /// </summary>
    static readonly List<Canvas> canvases = [];
    static readonly List<SceneObject> first = [];

    public static SceneObject? Topmost(Vector2 place)
    {
        first.Clear();
        Collect(place, first, onlyFirst: true);
        return first.Count > 0 ? first[0] : null;
    }

    /// <summary>Adds the objects under the place to the list, topmost first.</summary>
    public static void Collect(Vector2 place, List<SceneObject> found, bool onlyFirst = false)
    {
        canvases.Clear();
        // A canvas inside another is left out here, since the walk through the outer one's tree
        // reaches it.
        for (var i = 0; i < Canvas.Running.Count; i++)
            if (Canvas.Running[i] is var canvas && (canvas.Object.Parent == null || Canvas.Of(canvas.Object.Parent) == null)) canvases.Add(canvas);
        while (canvases.Count > 0)
        {
            // Picking the nearest each time, instead of sorting first, lets the search end early.
            var nearest = canvases[0];
            foreach (var canvas in canvases)
                if (IsNearer(canvas, nearest)) nearest = canvas;
            canvases.Remove(nearest);
            if (Collect(nearest.Object, place, nearest.FromScreen(place), found, onlyFirst)) return;
        }
    }

    // Those over the screen lie before all in the world; among equals, the one painted last.
    static bool IsNearer(Canvas a, Canvas b)
    {
        // Equal canvases answer false; of two different kinds, the one that is not in the world
        // wins.
        if (a == b || a.IsInWorld != b.IsInWorld) return a != b && b.IsInWorld;
        // The smaller Z is nearer; on a tie, <= lets the later canvas in the list win.
        if (a.IsInWorld) return a.Object.Position.Z <= b.Object.Position.Z;
        return a.Order != b.Order ? a.Order > b.Order : IsLater(a.Object, b.Object);
    }

    /// <summary>Whether an object follows another in the tree.</summary>
    static bool IsLater(SceneObject a, SceneObject b)
    {
        // The deeper object climbs to the other's depth, then both climb until they share a
        // parent, where their order can be compared. With depths 3 and 1, the first climbs two
        // steps.
        int depthA = Depth(a), depthB = Depth(b);
        for (; depthA > depthB; depthA--) a = a.Parent!;
        for (; depthB > depthA; depthB--) b = b.Parent!;
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        // Objects without a parent are ordered by their place in World.Roots.
        return a.Parent == null ? IndexOf(World.Roots, a) > IndexOf(World.Roots, b) : a.SiblingIndex > b.SiblingIndex;
    }

    static int Depth(SceneObject at)
    {
        var depth = 0;
        for (; at.Parent != null; at = at.Parent) depth++;
        return depth;
    }

    static int IndexOf(IReadOnlyList<SceneObject> list, SceneObject item)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i] == item) return i;
        return -1;
    }

    /// <summary>True when the search is over.</summary>
    static bool Collect(SceneObject at, Vector2 screenPlace, Vector2 place, List<SceneObject> found, bool onlyFirst)
    {
        if (!at.ActiveInHierarchy) return false;
        var components = at.Components;
        var insideMask = true;
        for (var i = 0; i < components.Count; i++)
            switch (components[i])
            {
                // Shuts out the object and all below it, whatever its other components say.
                case CanvasGroup { Enabled: true, BlocksRaycasts: false }: return false;
                // A miss shuts out only the children; the object's own graphic can still be hit.
                case ClipMask { Enabled: true } mask: insideMask = mask.Contains(place); break;
                // Filters get the screen place, while masks and graphics get the place within the
                // canvas.
                case IHitFilter filter when components[i].IsRunning && !filter.IsHit(screenPlace): return false;
            }
        // Children are painted over their parent and later ones over earlier ones, so they are
        // asked first and in reverse.
        for (var i = at.Children.Count - 1; i >= 0 && insideMask; i--)
            if (Collect(at.Children[i], screenPlace, place, found, onlyFirst)) return true;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Graphic { RaycastTarget: true, IsRunning: true } graphic || !graphic.Rect.Contains(place)) continue;
            found.Add(at);
            // Leaving at the first matching graphic adds an object once, however many graphics it
            // has.
            return onlyFirst;
        }
        return false;
    }
}
