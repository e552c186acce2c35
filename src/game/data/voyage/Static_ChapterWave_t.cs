namespace Dragonship.Data;

/// <summary>ChapterWave</summary>
public sealed class Static_ChapterWave_t
{
    public string Id;
    public string WaveMod;
    public string Enemys;
    public string Formation;
    public string Remarks;
}
