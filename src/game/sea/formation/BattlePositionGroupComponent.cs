using System.Numerics;

namespace Dragonship.Sea;

/// <summary>A grid of places on which a side can be lined up: six columns, four rows, of which a layout uses some.</summary>
public sealed class BattlePositionGroupComponent : Component
{
    const float Reach = 1;

    List<BattlePositionComponent> mBattlePositionComponentList = [];

    /// <summary>The cell of the present layout at this place; where two are near, the later one.</summary>
    public BattlePositionComponent? GetComByWorldPos(Vector3 pos) => mBattlePositionComponentList.FindLast(cell =>
        cell.mIsActive && Vector3.Distance(cell.GetWorldPos(), pos with { Z = 0 }) < Reach);

    /// <summary>The cell with these coordinates, whether the layout uses it or not.</summary>
    public BattlePositionComponent? GetComByBasePos(Vector3 pos) => mBattlePositionComponentList.FindLast(cell => cell.mPosX == pos.X && cell.mPosY == pos.Y);

    /// <summary>Lays out the grid by "columns;rows"; layouts stand in its middle. An unknown one leaves it empty.</summary>
    public void InitByBattleGrids(string key)
    {
        foreach (var cell in mBattlePositionComponentList) cell.SetActive(false);
        var (first, last, rows) = key switch
        {
            "2;2" => (2, 3, 2),
            "4;2" => (1, 4, 2),
            "4;3" => (1, 4, 3),
            "4;4" => (1, 4, 4),
            "6;4" => (0, 5, 4),
            _ => (0, -1, 0),
        };
        for (var x = first; x <= last; x++)
            for (var y = 0; y < rows; y++) GetComByBasePos(new(x, y, 0))?.SetActive(true);
    }

    /// <summary>The cells have only one look, so no key changes it.</summary>
    public void ChangeAllSprite(int key) { }

    public void ResetAllEditText()
    {
        foreach (var cell in mBattlePositionComponentList) cell.ResetEditText();
    }

    /// <summary>What was typed into the cells, as "column&amp;row&amp;number|…".</summary>
    public string GetFormationMsg() => string.Join('|', mBattlePositionComponentList
        .Where(cell => cell.GetEditText() is not ("" or "0")).Select(cell => $"{cell.mPosX}&{cell.mPosY}&{cell.GetEditText()}"));
}
