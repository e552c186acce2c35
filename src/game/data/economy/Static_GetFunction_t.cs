namespace Dragonship.Data;

/// <summary>GetFunction</summary>
public sealed class Static_GetFunction_t
{
    public int Id;
    public new string GetType;
    public string GetTypeID;
}
