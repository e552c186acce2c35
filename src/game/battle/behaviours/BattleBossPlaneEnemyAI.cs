/*
 * Fires from its place until the chosen skill is Constant.FlyBySkill, which starts a flight in
 * four states instead of a shot. Away flies out and starts a skill, Attack waits until its action
 * has ended, Turn lasts one frame, and Back returns to the middle. mIsSuperSkill decides each
 * frame whether the flight or plain firing runs.
 */
namespace Dragonship.Battle;

/// <summary>"Boss_Plane": stands like the others; for one of its skills it flies past the ship first.</summary>
public sealed class BattleBossPlaneEnemyAI : BattleBaseAI
{
    const float FlyByEnd = -5;

    enum FlyBy { Away, Attack, Turn, Back }

    bool mIsSuperSkill;
    FlyBy mSuperSkillState;

    public override bool IsHaveEnemyIsRange(float range) => IsEnemyNear(range);

    public override void BattleUpdate(float time)
    {
        if (mIsSuperSkill) UpdateSuperSkill(time);
        else Fire();
        Owner.CurDirection = BattleObjectDirectionType.RIGHT;
    }

    void Fire()
    {
        if (Owner.IsHaveExecuteAction()) return;
        if (GetCanUseSkill() is { } skill)
        {
            if (skill.mSkillId == Constant.FlyBySkill) StartSuperSkill();
            else StartSkill(skill, HeadingToShip);
        }
        else if (Owner.CanBaseAttack()) StartBaseAttack(HeadingToShip);
    }

    public void StartSuperSkill() => (mIsSuperSkill, mSuperSkillState) = (true, FlyBy.Away);

    void UpdateSuperSkill(float time)
    {
        switch (mSuperSkillState)
        {
            case FlyBy.Away:
                Owner.UpdateMoveForward(time, 180);
                // Beyond x = -5 it flies on until a skill is usable, since only a started skill
                // leads to the next state.
                if (Owner.Pos.X > FlyByEnd || GetCanUseSkill() is not { } skill) break;
                StartSkill(skill, 0);
                mSuperSkillState = FlyBy.Attack;
                break;
            case FlyBy.Attack:
                if (!Owner.IsHaveExecuteAction()) mSuperSkillState = FlyBy.Turn;
                break;
            case FlyBy.Turn:
                mSuperSkillState = FlyBy.Back;
                break;
            case FlyBy.Back:
                Owner.UpdateMoveForward(time, 0);
                if (Owner.Pos.X < 0)
                {
                    // If this picks the fly-by skill again, the state goes back to Away from here.
                    Fire(); // the way back is no rest for the ship
                    break;
                }
                // The last step may carry it past the middle, so x is set to exactly 0.
                Owner.SetPos(new(0, Owner.Pos.Y, 0));
                Stand();
                mIsSuperSkill = false;
                break;
        }
    }
}
