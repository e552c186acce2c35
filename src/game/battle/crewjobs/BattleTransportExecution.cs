namespace Dragonship.Battle;

/// <summary>Carries what lies in a box on deck to where it is worked on.</summary>
public abstract class BattleTransportExecution : BattleCarryExecution
{
    string item = "";

    /// <summary>What lies in the box, "" for nothing.</summary>
    protected abstract string Box { get; set; }

    protected abstract void EmptyBox();

    /// <summary>Opens the work on the item and begins it.</summary>
    protected abstract void StartWork(string item);

    protected override string? Take()
    {
        var row = Box.Length == 0 ? null : StaticDataInterface.Drift.GetDrift(Box);
        if (row != null) item = Box;
        EmptyBox();
        return row?.DeckRes;
    }

    protected override void Give() => StartWork(item);

    protected override void Leave()
    {
        if (!IsDelivered && item.Length > 0 && Box.Length == 0) Box = item;
    }
}
