/*
 * Idle objects wait in a list used as a queue: Put switches them off and appends, Get takes the
 * front one or instantiates the template. Objects handed out are not tracked, so the capacity
 * limits idle ones only.
 */
namespace Dragonship.Framework;

/// <summary>Keeps objects of one template for the next use instead of destroying them.</summary>
public sealed class SceneObjectPool(SceneObject createObj, SceneObject parent, int capacity)
{
    readonly List<SceneObject> _objects = [];
    readonly SceneObject _createObject = createObj, _parent = parent;
    int _capacity = capacity;

    public SceneObject Template => _createObject;
    public int Count => _objects.Count;

    /// <summary>The object that waited longest, or a new one without a parent.</summary>
    public SceneObject Get()
    {
        if (_objects.Count == 0) return _createObject.Instantiate();
        var item = _objects[0];
        _objects.RemoveAt(0);
        // It still hangs under the pool's parent until the caller moves it.
        item.SetActive(true);
        return item;
    }

    public void Put(SceneObject item)
    {
        if (!_parent.IsAlive()) return;
        // A capacity of 0 or less stores nothing.
        if (_objects.Count >= _capacity)
        {
            item.Destroy();
            return;
        }
        _objects.Add(item);
        item.SetActive(false);
        item.SetParent(_parent, keepWorldPlace: false);
    }

    public void SetCapacity(int capacity)
    {
        _capacity = capacity;
        // Without Max, a capacity of -1 would keep the loop going at 0 > -1 and index an empty
        // list.
        while (_objects.Count > Math.Max(capacity, 0))
        {
            _objects[^1].Destroy();
            _objects.RemoveAt(_objects.Count - 1);
        }
    }

    public void Clear()
    {
        foreach (var item in _objects) item.Destroy();
        _objects.Clear();
    }
}
