namespace Dragonship.Sea;

/// <summary>Where the gun of a slot stands, and who fills it. Odd slots lie on the upper rail, even ones on the lower.</summary>
public sealed class ShipPosComponent(Figure hull, int id)
{
    public int mId => id;
    public string mKey { get; } = KeyOf(id);
    public SceneObject mPosObject { get; } = hull.Anchor(KeyOf(id));
    public SceneObject mWaitPosObject { get; } = hull.Anchor(KeyOf(id) + "_stand");
    public BattleObjectDirectionType mBattleObjectDirectionType => id % 2 == 1 ? BattleObjectDirectionType.UP : BattleObjectDirectionType.DOWN;

    /// <summary>What the drawing calls the place of a slot.</summary>
    public static string KeyOf(int id) => $"gun{id}";
}
