namespace Dragonship.Engine;

/// <summary>A component that wants to know when another shape comes into one of its own object.</summary>
public interface IOverlapHandler
{
    /// <summary>Called once when they begin to overlap, at the end of the frame.</summary>
    void OnOverlapEnter(Shape own, Shape other);
}
