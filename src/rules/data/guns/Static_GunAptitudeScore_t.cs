namespace Dragonship.Data;

/// <summary>One grade.</summary>
[Ladder(nameof(ID), 1)]
public sealed class Static_GunAptitudeScore_t
{
    /// <summary>Each has a picture and a colour of its own on the guns' screens.</summary>
    [Between(1, 5)] public int ID;
    [Picture("Common/ImageRes/QualityImages/{}.png")] public string Icon;

    /// <summary>The least share of the full aptitude.</summary>
    [Between(0, 1), Rising] public float Stage;
    [Shown] public string Name;

    // A column that the game does not read.
    public string Remark;
}
