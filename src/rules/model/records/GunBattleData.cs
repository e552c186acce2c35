namespace Dragonship.Model;

/// <summary>A gun slot in a fight.</summary>
public sealed class GunBattleData
{
    public int gunSlot;
    public int gunLevel;
    public string gunID;
    public Dictionary<AttributeType, float> attributes = [];
}
