namespace Dragonship.Framework;

/// <summary>A cell of a <see cref="ReuseScrollRectCtrl"/>, by its fixed number among the cells.</summary>
sealed class ItemStruct(int itemIndex, SceneObject transform)
{
    public readonly int itemIndex = itemIndex;
    public readonly SceneObject transform = transform;

    /// <summary>The entry that it shows now, -1 before the first, and the column in which that stands.</summary>
    public int dataIndex = -1, rankIndex;
}
