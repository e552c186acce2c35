namespace Dragonship.MiniGames;

/// <summary>All copies of one template. They stay where they are in the garden; one that is switched off is free.</summary>
public sealed class SpiritObjectPool(SceneObject template)
{
    readonly List<SceneObject> pooledObjects = [];

    /// <summary>The first free object, switched on, or a new one without a parent.</summary>
    public SceneObject GetPooledObject()
    {
        if (pooledObjects.Find(static obj => !obj.ActiveSelf) is { } free)
        {
            ReuseObject(free);
            return free;
        }
        pooledObjects.Add(template.Instantiate());
        return pooledObjects[^1];
    }

    public void RecycleObject(SceneObject obj) => Switch(obj, false);
    public void ReuseObject(SceneObject obj) => Switch(obj, true);
    public void ChangeState(SceneObject obj) => Switch(obj, !obj.ActiveSelf);

    public void DestroyObject(SceneObject obj)
    {
        if (pooledObjects.Remove(obj)) obj.Destroy();
    }

    public void DestroyPool()
    {
        foreach (var obj in pooledObjects) obj.Destroy();
        pooledObjects.Clear();
    }

    void Switch(SceneObject obj, bool isOn)
    {
        if (pooledObjects.Contains(obj)) obj.SetActive(isOn);
    }
}
