namespace Dragonship.Battle;

/// <summary>"Boss_Monkey": stands and always looks left.</summary>
public sealed class BattleBossMonkeyEnemyAI : BattleNotMoveEnemyAI
{
    public override void BattleUpdate(float time)
    {
        base.BattleUpdate(time);
        Owner.CurDirection = BattleObjectDirectionType.LEFT;
    }
}
