namespace Dragonship.Data;

/// <summary>What must hold for the rows of a table. The content check tries it; a game in play never looks.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class RowsRule : Attribute
{
    public abstract void Check(CheckedTable table);
}
