namespace Dragonship.Data;

/// <summary>What a gun's aptitude unlocks. Each row is the whole bonus at its grade, not what the grade adds.</summary>
public sealed class StaticGunTechnology() : StaticList<Static_GunTechnology_t>("GunTechnology")
{
    public List<Static_GunTechnology_t> GetGunTechnologyData(string gunID) => [.. Rows.Where(row => row.GunId == gunID)];

    /// <summary>The row that holds at a grade, or null below the gun's first.</summary>
    public Static_GunTechnology_t? GetGunTechnologyData(string gunID, int aptitudeScoreID) =>
        Rows.LastOrDefault(row => row.GunId == gunID && row.UnlockGunAptitudeScoreID <= aptitudeScoreID);

    /// <summary>One attribute of the row that holds at a grade, without its fraction.</summary>
    public int GetGunTechnologyData(string gunId, int scoreID, int attributeType)
    {
        var parts = new Dictionary<AttributeType, float>();
        if (GetGunTechnologyData(gunId, scoreID) is { } row)
        {
            foreach (var (code, value) in Utils.ParseIntStrings(row.AttributeTypes).Zip(Utils.ParseFloatStrings(row.AttributeValues)))
                parts[(AttributeType)code] = parts.GetValueOrDefault((AttributeType)code) + value;
        }
        return (int)GameFunction.GetAttributeMaxValue((AttributeType)attributeType, parts);
    }
}
