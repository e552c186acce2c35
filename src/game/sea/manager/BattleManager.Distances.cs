using System.Numerics;

namespace Dragonship.Sea;

public partial class BattleManager
{
    /// <summary>The gap between two bodies. Only a point to a point or a rectangle is measured; all else touches.</summary>
    public float GetDisByBodyComponent(BattleBodyComponent com1, BattleBodyComponent com2) => (com1.mBattleBodyType, com2.mBattleBodyType) switch
    {
        (BattleBodyType.Point, BattleBodyType.Point) => GetDisByPointAndPoint(com1, com2),
        (BattleBodyType.Point, BattleBodyType.Rectangle) => GetDisByPointAndRectangle(com1, com2),
        (BattleBodyType.Rectangle, BattleBodyType.Point) => GetDisByPointAndRectangle(com2, com1),
        _ => 0,
    };

    public static float GetDisByPointAndPoint(BattleBodyComponent com1, BattleBodyComponent com2) => Vector2.Distance(com1.GetCenterPos(), com2.GetCenterPos());

    /// <summary>Inside the rectangle -10, so that every reach is enough.</summary>
    public static float GetDisByPointAndRectangle(BattleBodyComponent pCom1, BattleBodyComponent rCom2)
    {
        var half = new Vector2(rCom2.mWidth, rCom2.mHeight) / 2;
        var gap = Vector2.Abs(pCom1.GetCenterPos() - rCom2.GetCenterPos()) - half;
        return gap is { X: < 0, Y: < 0 } ? -10 : Vector2.Max(gap, Vector2.Zero).Length();
    }

    /// <summary>Whether a place lies within the battle field.</summary>
    public bool IsInBoundary(Vector3 pos) =>
        pos.X >= mScene.GetBattleLeftBoundary() && pos.X <= mScene.GetBattleRightBoundary()
        && pos.Y >= mScene.GetBattleDownBoundary() && pos.Y <= mScene.GetBattleUpBoundary();

    public float GetShipWorldPos() => mBattleShipObjectData?.mWorldPos ?? 0;
}
