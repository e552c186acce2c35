namespace Dragonship.Data;

/// <summary>The grades of a gun's aptitude.</summary>
public sealed class StaticGunAptitudeScore() : StaticMap<int, Static_GunAptitudeScore_t>("GunAptitudeScore", row => row.ID)
{
    public Static_GunAptitudeScore_t? GetGunAptitudeScoreData(int scoreID) => Find(scoreID);

    /// <summary>The highest grade that a share of the full aptitude reaches, at least the first.</summary>
    public Static_GunAptitudeScore_t GetGunAptitudeScore(float stage) => Rows.LastOrDefault(row => row.Stage <= stage) ?? Rows[0];

    public float GetNormalStage() => Rows[0].Stage;
    public float GetLastStage() => Rows[^1].Stage;
}
