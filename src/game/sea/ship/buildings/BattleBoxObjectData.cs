namespace Dragonship.Sea;

/// <summary>A box on deck that shows what waits in it.</summary>
public abstract class BattleBoxObjectData : BattleBuildingObjectData
{
    const string Slot = "wupin";

    string? shownItem;

    /// <summary>What lies in it, "" for nothing.</summary>
    protected abstract string Item { get; }

    protected override void UpdateWork()
    {
        if (Marker is { } marker) marker.Object.SetActive(false);
        if (shownItem == Item || BattleBaseObjectUnit?.BattleUnitConfig?.mSkeletonMecanim is not { } figure) return;
        shownItem = Item;
        if (shownItem.Length == 0) figure.SetLook(Slot, Slot + "_0");
        else if (StaticDataInterface.Drift.GetDrift(shownItem) is { } row) figure.SetLook(Slot, $"{Slot}_{row.DeckRes}");
    }
}
