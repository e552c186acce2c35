using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Takes apart what was salvaged.</summary>
public sealed class BattleDecomposingEventExecution : BattleDeckEventExecution
{
    protected override DeckEvent Event => Ship.DecomposingEvent;
    protected override BattleBuildingObjectData Building => Target<BattleBuildingObjectData>("Decomposing");
    protected override AttributeType Gain => AttributeType.CrewToIncreaseTheDecompositionTableValue;
    protected override Vector3 StandPos => Ship.GetShipDecomposingStandPos();

    protected override void Work(float time)
    {
        base.Work(time);
        Use(true);
    }

    protected override void Leave()
    {
        base.Leave();
        Use(false);
    }

    void Use(bool on) => Building.BattleBaseObjectUnit?.SetCommonStatus("Use", on);
}
