/*
 * Rebuilds two lists from the scene tree on every call, sorts them and hands their entries to the
 * painter. The public Paint empties the lists and lets Collect walk down from the roots,
 * multiplying the opacity of the groups on the way; the static Paint then sorts and draws one
 * list. The view must be set before each list, as the two use different scales.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Paints everything that shows: first what stands in the world, the farthest first and equally far things as the tree has them, then the
/// canvases over it.
/// </summary>
sealed class ScenePainter
{
    readonly record struct Item(float Key, int Number, Component What, float Alpha);

    /// <summary>
    /// List.Sort is not stable, so Number, the count at adding, keeps equal keys in tree order.
    /// Canvases of order 2 and 5 have keys -2 and -5: 2 is painted first, 5 over it.
    /// </summary>
    static readonly Comparison<Item> farthestFirst = static (a, b) => a.Key != b.Key ? b.Key.CompareTo(a.Key) : a.Number - b.Number;

    readonly List<Item> world = [], canvases = [];

    public void Paint(BatchPainter painter, Vector2 corner, Vector2 size)
    {
        world.Clear();
        canvases.Clear();
        for (var i = 0; i < World.Roots.Count; i++) Collect(World.Roots[i], 1);

        if (Camera.Main is { } camera)
        {
            // An area 1920 high and a camera size of 9 give 960 / 9, about 106.7 per world unit.
            var pixels = size.Y / 2 / camera.Size;
            var eye = camera.Object.Position;
            painter.SetView(corner + size / 2 - new Vector2(eye.X, eye.Y) * pixels, pixels, pixels / SpriteRenderer.PixelsPerUnit);
            Paint(painter, world);
        }
        var scale = size.X / Screen.Width;
        painter.SetView(corner, scale, scale);
        Paint(painter, canvases);
    }

    void Collect(SceneObject at, float outer)
    {
        if (!at.ActiveInHierarchy) return;
        var alpha = at.GetComponent<CanvasGroup>() is { Enabled: true } group ? outer * Math.Clamp(group.Alpha, 0, 1) : outer;
        if (alpha <= 0) return;
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsRunning) continue;
            if (components[i] is Drawable drawable) world.Add(new(at.Position.Z, world.Count, drawable, alpha));
            else if (components[i] is ICanvas canvas)
            {
                // A canvas asks the groups from its own object on itself.
                if (canvas.IsInWorld) world.Add(new(at.Position.Z, world.Count, components[i], outer));
                else canvases.Add(new(-canvas.Order, canvases.Count, components[i], outer));
                // Leaves out the children and any later components; drawables listed earlier on
                // this object stay.
                return;
            }
        }
        var children = at.Children;
        for (var i = 0; i < children.Count; i++) Collect(children[i], alpha);
    }

    static void Paint(Painter painter, List<Item> items)
    {
        items.Sort(farthestFirst);
        foreach (var (_, _, what, alpha) in items)
        {
            // Caught for each item, so that one failure does not stop the rest.
            try
            {
                if (what is Drawable drawable) drawable.Paint(painter, alpha);
                else ((ICanvas)what).Paint(painter, alpha);
            }
            catch (Exception e)
            {
                Log.Error($"{what}: painting failed", e);
            }
        }
    }
}
