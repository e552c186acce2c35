namespace Dragonship.Sea;

/// <summary>A template of which so many are to be laid in store.</summary>
public sealed class PrefabObjectPoolData
{
    public PrefabObjectMode mPrefabObjectMode = PrefabObjectMode.PATH;
    public string mName = "";
    public SceneObject? mObj;
    public int mNum = 50;
}
