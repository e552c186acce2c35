/*
 * Keeps one SceneObjectPool per name, with this component's Object as the parent of what they
 * store. Create must come first for a name: Get, Put and SetPoolCapacity go through Find, which
 * logs an unknown name, and they then do nothing.
 */
namespace Dragonship.Framework;

/// <summary>Object pools by name.</summary>
public sealed class ObjectPoolManager : CustomBehaviour
{
    static ObjectPoolManager? instance;
    readonly Dictionary<string, SceneObjectPool> _objectPoolDict = [];

    public static ObjectPoolManager Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    public SceneObjectPool Create(string poolName, SceneObject createObj, int capacity)
    {
        // Only the first call for a name sets template and capacity; a later call gets that same
        // pool, even after the error below.
        if (!_objectPoolDict.TryGetValue(poolName, out var pool)) _objectPoolDict[poolName] = pool = new(createObj, Object, capacity);
        if (pool.Template != createObj) Log.Error("不同的预制体使用了相同的对象池名字：" + poolName);
        return pool;
    }

    public SceneObjectPool? GetPool(string poolName) => _objectPoolDict.GetValueOrDefault(poolName);
    public SceneObject? Get(string poolName) => Find(poolName)?.Get();
    public void Put(string poolName, SceneObject obj) => Find(poolName)?.Put(obj);
    public void SetPoolCapacity(string poolName, int capacity) => Find(poolName)?.SetCapacity(capacity);
    /// <summary>
    /// Goes past Find, so an unknown name passes without a log.
    /// </summary>
    public void Clear(string poolName) => GetPool(poolName)?.Clear();

    public void ClearAll()
    {
        foreach (var pool in _objectPoolDict.Values) pool.Clear();
        // Forgets the names as well, so each needs Create again.
        _objectPoolDict.Clear();
    }

    SceneObjectPool? Find(string poolName)
    {
        if (GetPool(poolName) is { } pool) return pool;
        Log.Error("对象池不存在：" + poolName);
        return null;
    }
}
