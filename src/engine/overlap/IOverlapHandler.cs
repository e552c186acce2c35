namespace Dragonship.Engine;

/// <summary>A component that wants to know when another shape comes into one of its own object and leaves it.</summary>
public interface IOverlapHandler
{
    /// <summary>Called once when they begin to overlap, at the end of the frame.</summary>
    void OnOverlapEnter(Shape own, Shape other);

    /// <summary>Called once when they lie apart again; not when one of them is switched off or destroyed.</summary>
    void OnOverlapExit(Shape own, Shape other) { }
}
