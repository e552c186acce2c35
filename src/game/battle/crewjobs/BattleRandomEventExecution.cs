using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Deals with trouble on deck.</summary>
public sealed class BattleRandomEventExecution : BattleWorkExecution
{
    const float Gain = 50;

    BattleEffectEventData Event => Target<BattleEffectEventData>("Event");

    protected override Vector3 StandPos => Event.GetStandPos();
    protected override Vector3 WorkPos => Event.Pos;
    protected override bool IsNeeded => Event is { IsActive: true, mIsFinishEvent: false };
    protected override void Begin() { }
    protected override void Work(float time) => Event.curClickNum += Gain * time;

    protected override void Leave() => Event.mIsHaveCrewToFinish = false;
}
