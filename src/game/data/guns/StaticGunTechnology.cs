namespace Dragonship.Data;

/// <summary>What a gun's aptitude unlocks. Each row is the whole bonus at its grade, not what the grade adds.</summary>
public sealed class StaticGunTechnology() : StaticList<Static_GunTechnology_t>("GunTechnology")
{
    public List<Static_GunTechnology_t> GetGunTechnologyData(string gunID) => [.. Rows.Where(row => row.GunId == gunID)];

    /// <summary>The row that holds at a grade, or null below the gun's first.</summary>
    public Static_GunTechnology_t? GetGunTechnologyData(string gunID, int aptitudeScoreID) =>
        Rows.LastOrDefault(row => row.GunId == gunID && row.UnlockGunAptitudeScoreID <= aptitudeScoreID);
}
