namespace Dragonship.Framework;

/// <summary>Keeps objects of one template for the next use instead of destroying them.</summary>
public sealed class SceneObjectPool(SceneObject createObj, SceneObject parent, int capacity)
{
    readonly List<SceneObject> objects = [];

    public SceneObject Template => createObj;
    public int Count => objects.Count;

    /// <summary>The object that waited longest, or a new one without a parent.</summary>
    public SceneObject Get()
    {
        if (objects.Count == 0) return createObj.Instantiate();
        var item = objects[0];
        objects.RemoveAt(0);
        item.SetActive(true);
        return item;
    }

    public void Put(SceneObject item)
    {
        if (!parent.IsAlive()) return;
        if (objects.Count >= capacity)
        {
            item.Destroy();
            return;
        }
        objects.Add(item);
        item.SetActive(false);
        item.SetParent(parent, keepWorldPlace: false);
    }

    public void SetCapacity(int most)
    {
        capacity = most;
        while (objects.Count > Math.Max(most, 0))
        {
            objects[^1].Destroy();
            objects.RemoveAt(objects.Count - 1);
        }
    }

    public void Clear()
    {
        foreach (var item in objects) item.Destroy();
        objects.Clear();
    }
}
