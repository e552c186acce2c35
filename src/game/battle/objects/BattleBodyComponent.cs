using System.Numerics;

namespace Dragonship.Battle;

/// <summary>The body of a battle object, by which its distance to others is measured.</summary>
public sealed class BattleBodyComponent(BattleBaseObjectData owner)
{
    public readonly BattleBaseObjectData mOwner = owner;
    public BattleBodyType mBattleBodyType = BattleBodyType.Point;
    public float mRange, mWidth, mHeight;

    public Vector2 GetCenterPos()
    {
        var center = mOwner.BodyPos;
        return new(center.X, center.Y);
    }

    /// <summary>Takes over the body that the template gives the object.</summary>
    public void InitByConfig(BattleUnitConfig config)
    {
        mBattleBodyType = config.BattleBodyType;
        mRange = config.BodyRange;
        mWidth = config.BodyWidth;
        mHeight = config.BodyHeight;
    }
}
