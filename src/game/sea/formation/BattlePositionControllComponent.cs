/*
 * Moves a unit with the pointer during a drag and settles it on release: onto the cell that the
 * manager finds for it, or else back to its formation place. Without control or a unit, both
 * handlers do nothing.
 */
using System.Numerics;

namespace Dragonship.Sea;

/// <summary>Lets the player drag a unit onto a cell of its side's grid.</summary>
public sealed class BattlePositionControllComponent : Component, IDrag, IPointerUp
{
    public bool mCanControll;
    public BattleUnitObjectData? mBattleUnitObjectData;

    public void OnDrag(PointerEvent e)
    {
        if (!mCanControll || mBattleUnitObjectData == null || Camera.Main is not { } camera) return;
        Place(camera.ScreenToWorld(e.Place));
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (!mCanControll || mBattleUnitObjectData is not { } unit) return;
        var manager = BattleManager.Instance;
        // The guide's wait ends with the first release, cell or no cell; clearing the flag keeps
        // later releases from finishing the command again.
        if (manager.mIsGuideBattleMove)
        {
            GuideManager.Instance?.FinishedCommand(GuideCommand.WaitBattleMove);
            manager.mIsGuideBattleMove = false;
        }
        if (manager.FindFormationCell(unit) is { } cell) Place(cell.GetWorldPos());
        else unit.ResetFormationWorldPos();
    }

    void Place(Vector3 place)
    {
        mBattleUnitObjectData!.SetPosWithOutZ(place);
        mBattleUnitObjectData.BattleBaseObjectUnit?.UpdatePos(0);
    }
}
