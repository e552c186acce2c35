namespace Dragonship.Sea;

// Objects that come again and again are used again and again.
public partial class BattleScene
{
    const float KeptPart = 0.9f, CleanInterval = 1;

    readonly Dictionary<string, List<ObjectPoolData>> mObjectPoolDataList = [];
    int mUniquePoolKey = 1;
    long nextClean;

    /// <summary>An instance of a template, given itself or by its path: one that is free if that is wished, else a new one. It has no parent yet.</summary>
    public ObjectPoolData GetObjectByKeyInPool(string key, SceneObject? prefabObject, bool isResue)
    {
        var data = isResue ? FindFree(key) : null;
        if (data == null)
        {
            data = new()
            {
                Key = key,
                UniqueKey = mUniquePoolKey++,
                Object = prefabObject != null ? prefabObject.Instantiate() : Templates.Create(key, null, this),
            };
            if (isResue) AddToObjectPool(data);
        }
        data.IsUse = true;
        data.mUseTime = Clock.UtcNow;
        data.Object?.SetActive(true);
        return data;
    }

    public void AddToObjectPool(ObjectPoolData data)
    {
        if (!mObjectPoolDataList.TryGetValue(data.Key, out var list)) mObjectPoolDataList.Add(data.Key, list = []);
        list.Add(data);
    }

    /// <summary>Frees an entry that was only looked at; it grows old from when it was handed out.</summary>
    public void DestroyObjectPoolData(ObjectPoolData data)
    {
        data.IsUse = false;
        data.Object?.SetActive(false);
    }

    ObjectPoolData? FindFree(string key)
    {
        if (!mObjectPoolDataList.TryGetValue(key, out var list)) return null;
        foreach (var data in list)
            if (!data.IsUse && data.Object.IsAlive()) return data;
        return null;
    }

    /// <summary>Makes what the first fight needs, so that it does not stutter.</summary>
    void FillPool()
    {
        if (BattleConfigData.Instance is not { } config) return;
        for (var k = 0; k < config.mPrefabObjectList.Count; k++)
            for (var i = 0; i < config.mPrefabNumList1[k]; i++)
            {
                var template = config.mPrefabObjectList[k];
                var data = new ObjectPoolData { Key = template.Name, UniqueKey = mUniquePoolKey++, Object = template.Instantiate(mBattleRootObject) };
                data.Destory();
                AddToObjectPool(data);
            }
    }

    /// <summary>Lets go what nobody has wanted for long. Once a second is often enough.</summary>
    void CleanPool()
    {
        if (World.FrameCount < nextClean) return;
        nextClean = World.FrameCount + (long)(CleanInterval / World.FrameTime);
        var limit = KeptPart * GameSettings.Instance.ResCacheTime;
        var now = Clock.UtcNow;
        foreach (var list in mObjectPoolDataList.Values)
            for (var i = list.Count - 1; i >= 0; i--)
            {
                if (list[i].IsUse || (now - list[i].mUseTime).TotalSeconds < limit) continue;
                list[i].Object?.Destroy();
                list.RemoveAt(i);
            }
    }
}
