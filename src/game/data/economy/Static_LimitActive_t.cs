namespace Dragonship.Data;

/// <summary>The days of one activity.</summary>
public sealed class Static_LimitActive_t
{
    public string ID;

    /// <summary>Days before it opens, that it stays, and before all begins again.</summary>
    public int StartCD, KeepTime, EndCD;
    public int IsRecord;
    public string Remark;
}
