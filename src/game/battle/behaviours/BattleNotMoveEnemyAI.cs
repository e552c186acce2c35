namespace Dragonship.Battle;

/// <summary>"NotMove": stays where it is and uses whatever skill is ready, else its attack.</summary>
public class BattleNotMoveEnemyAI : BattleBaseAI
{
    public override bool IsHaveEnemyIsRange(float range) => IsEnemyNear(range);

    public override void BattleUpdate(float time)
    {
        if (Owner.IsHaveExecuteAction()) return;
        var heading = HeadingToShip;
        if (GetCanUseSkill() is { } skill) StartSkill(skill, heading);
        else if (Owner.CanBaseAttack())
        {
            Owner.ChangeDirectionByAngle(heading);
            StartBaseAttack(heading);
        }
    }
}
