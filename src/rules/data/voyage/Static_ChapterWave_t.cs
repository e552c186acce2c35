namespace Dragonship.Data;

/// <summary>One wave of a fight.</summary>
public sealed class Static_ChapterWave_t
{
    [Needed] public string Id;

    /// <summary>The script of the wave, StreamingAssets/….json.</summary>
    [FileNamed("StreamingAssets/{}.json")] public string WaveMod;

    /// <summary>The script calls them by their place, from 1.</summary>
    [List<string>, OneOf("Enemy.ID")] public string Enemys;

    /// <summary>Formations, called by their place in the same way.</summary>
    [List<string>, OrNone] public string Formation;

    // A column that the game does not read.
    public string Remarks;
}
