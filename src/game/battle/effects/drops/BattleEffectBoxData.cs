namespace Dragonship.Battle;

/// <summary>A box that stays within the battle field.</summary>
public sealed class BattleEffectBoxData : BattleEffectDropData
{
    public override void StartAnim()
    {
        base.StartAnim();
        KeepTargetInField();
    }

    protected override bool HasRested(float time) => IsCheckDue(time) && (mIsNeedGet ? IsNearShip : HasWaited(CheckInterval));
}
