namespace Dragonship.Data;

/// <summary>One wave of a fight.</summary>
public sealed class Static_ChapterWave_t
{
    public string Id;

    /// <summary>The script of the wave, StreamingAssets/….json.</summary>
    public string WaveMod;

    /// <summary>The script calls them by their place, from 1.</summary>
    public string Enemys;

    /// <summary>Formations, called by their place in the same way.</summary>
    public string Formation;
    public string Remarks;
}
