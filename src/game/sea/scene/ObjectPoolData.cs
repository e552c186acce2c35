namespace Dragonship.Sea;

/// <summary>One object of the scene's pool; whoever holds it hands it back in the end.</summary>
public sealed class ObjectPoolData
{
    const float Hidden = -10000;

    public string Key { get; set; } = "";
    public int UniqueKey { get; set; } = 1;
    public bool IsUse { get; set; }

    /// <summary>Missing when there is no such template.</summary>
    public SceneObject? Object { get; set; }

    /// <summary>When it was last handed out or back.</summary>
    public DateTime mUseTime;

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
