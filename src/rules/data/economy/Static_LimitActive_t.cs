namespace Dragonship.Data;

/// <summary>The days of one activity.</summary>
public sealed class Static_LimitActive_t
{
    [Needed] public string ID;

    /// <summary>Days before it opens, that it stays, and before all begins again.</summary>
    [AtLeast(0)] public int StartCD;
    [AtLeast(1)] public int KeepTime;
    [AtLeast(0)] public int EndCD;

    // Columns that the game does not read.
    public int IsRecord;
    public string Remark;
}
