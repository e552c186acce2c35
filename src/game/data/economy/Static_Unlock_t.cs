/*
 * One row that ties a Key to a Type and its Parameter.
 */
namespace Dragonship.Data;

/// <summary>Unlock</summary>
public sealed class Static_Unlock_t
{
    public string Key;
    public int Type;
    public string Parameter;
    public string UnlockPropID;
    public string Remark;
}
