using System.Numerics;

namespace Dragonship.Battle;

/// <summary>The body of a battle object, by which its distance to others is measured.</summary>
public sealed class BattleBodyComponent(BattleBaseObjectData owner)
{
    public BattleBodyType mBattleBodyType = BattleBodyType.Point;
    public float mRange, mWidth, mHeight;

    public BattleBaseObjectData Owner => owner;

    public Vector2 GetCenterPos()
    {
        var center = owner.BodyPos;
        return new(center.X, center.Y);
    }

    /// <summary>Takes over the body that the template gives the object.</summary>
    public void InitByConfig(BattleUnitConfig config)
    {
        mBattleBodyType = config.mBattleBodyType;
        mRange = config.mBodyRange;
        mWidth = config.mBodyWidth;
        mHeight = config.mBodyHeight;
    }
}
