namespace Dragonship.Data;

/// <summary>LimitActive</summary>
public sealed class Static_LimitActive_t
{
    public string ID;
    public int StartCD, KeepTime, EndCD;
    public int IsRecord;
    public string Remark;
}
