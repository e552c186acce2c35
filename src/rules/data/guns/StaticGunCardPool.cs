namespace Dragonship.Data;

/// <summary>The rooms in which guns are drawn.</summary>
public sealed class StaticGunCardPool() : StaticMap<int, Static_GunCardPool_t>("GunCardPool", row => row.ID)
{
    public Static_GunCardPool_t? GetGunCardData(int poolID) => Find(poolID);
    public List<Static_GunCardPool_t> GetAllGunCardData() => [.. Rows];
}
