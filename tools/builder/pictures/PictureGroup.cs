using System.Numerics;

namespace Dragonship.Builder;

/// <summary>A group right below the root of a figure: a slot, another look of a slot, or a place without a picture.</summary>
sealed record PictureGroup(string Id, Vector2? Pivot, string? Parent, bool Hidden, bool Extra, bool Empty)
{
    public bool IsAnchor => Id.StartsWith("anchor_");

    /// <summary>The slot that shows this group: "face" for "face_2" if that is hidden at rest and there is a "face", else the group itself.</summary>
    public string SlotAmong(HashSet<string> names)
    {
        var end = Id.LastIndexOf('_');
        var isLook = Hidden && end > 0 && int.TryParse(Id.AsSpan(end + 1), out _) && names.Contains(Id[..end]);
        return isLook ? Id[..end] : Id;
    }
}
