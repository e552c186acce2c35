namespace Dragonship.Data;

/// <summary>The guns. The first one stands in every new slot.</summary>
public sealed class StaticGunType() : StaticMap<string, Static_GunType_t>("GunType", row => row.ID)
{
    public Static_GunType_t? GetGunTypeData(string? gunID) => Find(gunID);
    public Static_GunType_t? GetStartGunTypeData() => Rows.FirstOrDefault();
    public List<Static_GunType_t> GetAllGunTypeDatas() => [.. Rows];
    public List<Static_GunType_t> GetUnlockedTypeGun(int mGunLV) => [.. Rows.Where(row => row.UnlcokLevel <= mGunLV)];
    public List<Static_GunType_t> GetGunDatasByQuality(int quality) => [.. Rows.Where(row => row.Quality == quality)];

    /// <summary>The ids of a quality's guns without some of them; kind -1 means every kind.</summary>
    public List<string> GetGunDatasByQuality(int quality, IReadOnlyCollection<string> ignoreGunIds, int gunKind) =>
        [.. Rows.Where(row => row.Quality == quality && !ignoreGunIds.Contains(row.ID) && (gunKind == -1 || row.GunKind == gunKind)).Select(row => row.ID)];

    public List<Static_GunType_t> GetAllGunsByQuality(int quality) => GetGunDatasByQuality(quality);
    public List<int> GetAllGunQualitys() => [.. Rows.Select(row => row.Quality).Distinct()];

    /// <summary>The best quality of all guns, which is the lowest number.</summary>
    public int GetMaxQuality() => Rows.Select(row => row.Quality).Append((int)QualityType.Q107).Min();
}
