namespace Dragonship.Sea;

/// <summary>One object of the scene's pool; whoever holds it hands it back in the end.</summary>
public sealed class ObjectPoolData
{
    const float Hidden = -10000;

    string mKey = "";
    int mUniqueKey = 1;
    bool mIsUse;
    SceneObject? mObject;

    /// <summary>When it was last handed out or back.</summary>
    public DateTime mUseTime;

    public string Key { get => mKey; set => mKey = value; }
    public int UniqueKey { get => mUniqueKey; set => mUniqueKey = value; }
    public bool IsUse { get => mIsUse; set => mIsUse = value; }

    /// <summary>Missing when there is no such template.</summary>
    public SceneObject? Object { get => mObject; set => mObject = value; }

    /// <summary>Hands the object back.</summary>
    public void Destory()
    {
        IsUse = false;
        mUseTime = Clock.UtcNow;
        if (!Object.IsAlive()) return;
        Object.SetActive(false);
        Object.LocalPosition = Object.LocalPosition with { Z = Hidden };
    }

    public void Clear() { }
}
