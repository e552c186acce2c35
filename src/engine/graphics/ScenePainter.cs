using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Paints everything that shows: first what stands in the world, the farthest first and equally far things as the tree has them, then the
/// canvases over it.
/// </summary>
sealed class ScenePainter
{
    readonly record struct Item(float Key, int Number, Component What);

    static readonly Comparison<Item> farthestFirst = static (a, b) => a.Key != b.Key ? b.Key.CompareTo(a.Key) : a.Number - b.Number;

    readonly List<Item> world = [], canvases = [];

    public void Paint(BatchPainter painter, Vector2 corner, Vector2 size)
    {
        world.Clear();
        canvases.Clear();
        for (var i = 0; i < World.Roots.Count; i++) Collect(World.Roots[i]);

        if (Camera.Main is { } camera)
        {
            var pixels = size.Y / 2 / camera.Size;
            var eye = camera.Object.Position;
            painter.SetView(corner + size / 2 - new Vector2(eye.X, eye.Y) * pixels, pixels, pixels / SpriteRenderer.PixelsPerUnit);
            Paint(painter, world);
        }
        var scale = size.X / Screen.Width;
        painter.SetView(corner, scale, scale);
        Paint(painter, canvases);
    }

    void Collect(SceneObject at)
    {
        if (!at.ActiveInHierarchy) return;
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsRunning) continue;
            if (components[i] is Drawable drawable) world.Add(new(at.Position.Z, world.Count, drawable));
            else if (components[i] is ICanvas canvas)
            {
                if (canvas.IsInWorld) world.Add(new(at.Position.Z, world.Count, components[i]));
                else canvases.Add(new(-canvas.Order, canvases.Count, components[i]));
                return;
            }
        }
        var children = at.Children;
        for (var i = 0; i < children.Count; i++) Collect(children[i]);
    }

    static void Paint(Painter painter, List<Item> items)
    {
        items.Sort(farthestFirst);
        foreach (var (_, _, what) in items)
        {
            try
            {
                if (what is Drawable drawable) drawable.Paint(painter, 1);
                else ((ICanvas)what).Paint(painter);
            }
            catch (Exception e)
            {
                Log.Error($"{what}: painting failed", e);
            }
        }
    }
}
