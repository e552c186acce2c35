namespace Dragonship.Data;

/// <summary>One grade.</summary>
[Ladder(nameof(ID), 1)]
public sealed class Static_GunAptitudeScore_t
{
    [Needed] public int ID;
    [Picture("Common/ImageRes/QualityImages/{}.png")] public string Icon;

    /// <summary>The least share of the full aptitude.</summary>
    [Between(0, 1), Rising] public float Stage;
    [Shown] public string Name;

    // A column that the game does not read.
    public string Remark;
}
