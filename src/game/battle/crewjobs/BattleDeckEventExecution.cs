using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Works at one of the facilities on deck until what waits there is done.</summary>
public abstract class BattleDeckEventExecution : BattleWorkExecution
{
    protected abstract DeckEvent Event { get; }
    protected abstract BattleBuildingObjectData Building { get; }

    /// <summary>What he adds in a second.</summary>
    protected abstract AttributeType Gain { get; }

    protected override Vector3 WorkPos => Building.Pos;
    protected override bool IsNeeded => Event.IsOpen;
    protected override void Work(float time) => Event.Charge += Attribute(Gain) * Efficiency * time;
    protected void Move(string trigger) => Building.BattleBaseObjectUnit?.SetCommonTrigger(trigger);

    protected override void Leave()
    {
        if (Event.Crew == Crew) Event.Crew = null;
    }
}
