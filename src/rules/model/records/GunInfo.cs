namespace Dragonship.Model;

/// <summary>A gun slot of the ship.</summary>
public sealed class GunInfo
{
    public int gunSlot;

    /// <summary>0 until the slot is built.</summary>
    public int gunLevel;

    /// <summary>The mounted gun.</summary>
    public string gunID;

    /// <summary>By gun: whether it still carries its "new" mark on this slot.</summary>
    public OrderedDictionary<string, bool> gunRedDic = [];
}
