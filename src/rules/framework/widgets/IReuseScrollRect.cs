using System.Numerics;

namespace Dragonship.Framework;

/// <summary>What the owner of a recycling list answers and does for it.</summary>
public interface IReuseScrollRect
{
    Vector2 GetItemSize();
    Vector2 GetItemGap();
    int GetAllDataCount();

    /// <summary>Makes so many cells below the list's content and answers them in order.</summary>
    List<SceneObject> CreateUIItems(int count);

    /// <summary>Shows an entry on a cell.</summary>
    void UpdateItem(int itemIndex, int dataIndex);

    /// <summary>Cells in a row of a vertical list.</summary>
    int GetEachLineCount();

    int GetTopSpace();
    int GetBottomSpace();
}
