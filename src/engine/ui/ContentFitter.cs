/*
 * Sizes its object by the first source it finds: a Layout, then a Graphic, then the present size.
 * It is listed in Layouts only while enabled, and Fit reports whether the size has changed.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Makes its object as large as its layout, its text or its picture needs.</summary>
public sealed class ContentFitter : Component
{
    [Content] public bool FitsWidth { get; set; }
    [Content] public bool FitsHeight { get; set; } = true;

    /// <summary>Never smaller than this.</summary>
    [Content] public Vector2 Least { get; set; }

    protected internal override void OnEnable() => Layouts.Add(this);
    protected internal override void OnDisable() => Layouts.Remove(this);

    internal bool Fit()
    {
        var rect = Object.AddRect();
        var wanted = Vector2.Max(Least, GetComponent<Layout>()?.PreferredSize ?? GetComponent<Graphic>()?.PreferredSize ?? rect.Size);
        var size = rect.Size;
        if (FitsWidth) size.X = wanted.X;
        if (FitsHeight) size.Y = wanted.Y;
        // A change of less than 0.01 units in length counts as none and is not applied.
        if (Vector2.DistanceSquared(size, rect.Size) < 1e-4f) return false;
        rect.Size = size;
        return true;
    }
}
