namespace Dragonship.Data;

/// <summary>What must hold for the cells of a column. The content check tries it; a game in play never looks.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class CellRule : Attribute
{
    /// <summary>What is wrong with a cell, or null.</summary>
    public abstract string? Fault(CheckedCell cell);
}
