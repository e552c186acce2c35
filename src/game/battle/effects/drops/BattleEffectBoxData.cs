using System.Numerics;

namespace Dragonship.Battle;

/// <summary>A box that stays within the battle field.</summary>
public sealed class BattleEffectBoxData : BattleEffectDropData
{
    public override void StartAnim()
    {
        base.StartAnim();
        var scene = BattleManager.Instance.mScene;
        TargetPos = Vector3.Clamp(TargetPos, new(scene.GetBattleLeftBoundary(), scene.GetBattleDownBoundary(), 0), new(scene.GetBattleRightBoundary(), scene.GetBattleUpBoundary(), 0));
    }

    protected override bool HasRested(float time) => IsCheckDue(time) && (mIsNeedGet ? IsNearShip : HasWaited(CheckInterval));
}
