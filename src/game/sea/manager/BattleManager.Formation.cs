using System.Numerics;

namespace Dragonship.Sea;

// Where units stand on the grids of the two sides.
public partial class BattleManager
{
    static readonly Vector3 nowhere = new(-1, -1, 0);

    internal BattlePositionComponent? FindFormationCell(BattleUnitObjectData data) =>
        (data.CampType == BattleObjectCampType.PLAYER ? mScene?.mPlayerBattlePositionGroupComponent : mScene?.mEnemyBattlePositionGroupComponent)?.GetComByWorldPos(data.Pos);

    /// <summary>The place of the cell under a unit, or -1 -1.</summary>
    public Vector3 GetFormationPos(BattleUnitObjectData data) => FindFormationCell(data)?.GetWorldPos() ?? nowhere;

    /// <summary>Column and row of the cell under a unit, or -1 -1.</summary>
    public Vector3 GetFormationBasePos(BattleUnitObjectData data) => FindFormationCell(data) is { } cell ? new(cell.mPosX, cell.mPosY, 0) : nowhere;

    /// <summary>How high the sides are lined up: always about the middle of the field.</summary>
    public float GetCurMovePos() => 0;

    /// <summary>Lets the player drag his units about, or no more. None of the ship's can be dragged, so there is nothing to switch.</summary>
    public void SetAllPlayerControll(bool key) { }

    public bool IsFreeFormationPos(Vector2 pos) => mScene?.mPlayerBattlePositionGroupComponent?.GetComByBasePos(new(pos, 0)) is { mIsActive: true };

    public Vector2 GetFreeFormationPos()
    {
        for (var x = 0; x <= 5; x++)
            for (var y = 0; y <= 3; y++)
                if (IsFreeFormationPos(new(x, y))) return new(x, y);
        return new(-1, -1);
    }
}
