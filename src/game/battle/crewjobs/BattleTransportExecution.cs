namespace Dragonship.Battle;

/// <summary>Carries what lies in a box on deck to where it is worked on.</summary>
public abstract class BattleTransportExecution : BattleCarryExecution
{
    /// <summary>How a thing looks in his hands; null for what cannot be carried.</summary>
    protected static string? LookOf(string item) => item.Length == 0 ? null : StaticDataInterface.Drift.GetDrift(item)?.DeckRes;

    /// <summary>What has not arrived goes back into its box, if that is still empty.</summary>
    protected void PutBack(string item, ref string box)
    {
        if (!IsDelivered && LookOf(item) != null && box.Length == 0) box = item;
    }
}
