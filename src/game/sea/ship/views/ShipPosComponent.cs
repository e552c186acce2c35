namespace Dragonship.Sea;

/// <summary>Where the gun of a slot stands, and who fills it.</summary>
public sealed class ShipPosComponent : Component
{
    public string mKey = "";

    /// <summary>The number of the slot, from 1.</summary>
    public int mId;
    public SceneObject mPosObject = null!, mWaitPosObject = null!;

    /// <summary>Which rail it lies on.</summary>
    public BattleObjectDirectionType mBattleObjectDirectionType = BattleObjectDirectionType.UP;
}
