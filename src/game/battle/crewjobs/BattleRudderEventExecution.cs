using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Takes the helm.</summary>
public sealed class BattleRudderEventExecution : BattleDeckEventExecution
{
    protected override DeckEvent Event => Ship.HelmEvent;
    protected override BattleBuildingObjectData Building => Target<BattleBuildingObjectData>("Helm");

    /// <summary>The tables hold the crew's gain under this name and the taps' under the other.</summary>
    protected override AttributeType Gain => AttributeType.RudderClickAddEnergy;
    protected override Vector3 StandPos => Ship.GetShipHelmStandPos();

    protected override void Begin()
    {
        base.Begin();
        Move("Attack");
    }
}
