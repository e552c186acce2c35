using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Experience. That of the tutorial lands beside the ship.</summary>
public sealed class BattleEffectExpData : BattleEffectDropData
{
    static readonly Vector3 guidePlace = new(3.85f, 0, 0);

    public bool mNeedDisappear;

    public override void StartAnim()
    {
        base.StartAnim();
        KeepTargetInField();
    }

    public void StartAnim(bool isGuide)
    {
        StartAnim();
        if (isGuide) TargetPos = guidePlace;
    }

    public override void UpdateAI(float time)
    {
        if (mNeedDisappear) Disappear();
        else base.UpdateAI(time);
    }

    protected override bool HasRested(float time) => mIsNeedReturn ? HasWaited(time) : IsCheckDue(time) && IsNearShip;
}
