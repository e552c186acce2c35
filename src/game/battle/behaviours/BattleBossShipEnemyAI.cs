namespace Dragonship.Battle;

/// <summary>"Boss_Ship": stands and always looks right.</summary>
public sealed class BattleBossShipEnemyAI : BattleNotMoveEnemyAI
{
    public override void BattleUpdate(float time)
    {
        base.BattleUpdate(time);
        Owner.CurDirection = BattleObjectDirectionType.RIGHT;
    }
}
