namespace Dragonship.UI.Common;

/// <summary>The cells of a list, made from a template as they are needed.</summary>
public sealed class CellList<T>(T template, SceneObject parent) where T : Component
{
    readonly List<T> cells = [];

    /// <summary>The first so many cells; the others are away.</summary>
    public IEnumerable<T> Show(int count)
    {
        while (cells.Count < count) cells.Add(template.Object.Instantiate(parent).GetComponent<T>()!);
        for (var i = 0; i < cells.Count; i++) cells[i].Object.SetActive(i < count);
        return cells.Take(count);
    }
}
