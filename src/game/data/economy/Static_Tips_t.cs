namespace Dragonship.Data;

/// <summary>Tips</summary>
public sealed class Static_Tips_t
{
    public int Id;
    public string Des;
}
