using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Fetches something at one place and hands it over at another.</summary>
public abstract class BattleCarryExecution : BattleCrewExecution
{
    const float TakeTime = 0.5f, GiveTime = 0.4f;
    const string Hands = "wupin";

    enum Step { Start, Walking, Taking, Taken, Giving }

    Step mReloadState;
    float mReloadTimer;
    (Action AtFrom, Action AtTo)? arrivals; // made once, for guns are loaded every second

    /// <summary>It has arrived; before that, whoever is called away must put it back.</summary>
    protected bool IsDelivered { get; private set; }

    /// <summary>Where he stands at either end, and what he does when he gets there.</summary>
    protected abstract Vector3 From { get; }
    protected abstract Vector3 To { get; }
    protected abstract (Action AtFrom, Action AtTo) Arrivals { get; }

    /// <summary>Takes it up and answers which look it has in his hands; null when there is nothing to take.</summary>
    protected abstract string? Take();

    /// <summary>Hands it over; the job is at its end.</summary>
    protected abstract void Give();

    public override void BattleUpdate(float time)
    {
        if (IsFinish) return;
        var (atFrom, atTo) = arrivals ??= Arrivals;
        switch (mReloadState)
        {
            case Step.Start:
                mBattleCrewObjectData.WalkTo(From, isCarrying: false, atFrom);
                Enter(Step.Walking);
                break;
            case Step.Taking when (mReloadTimer += time) >= TakeTime:
                Operate(false);
                if (Take() is { } look) mBattleCrewObjectData.BattleBaseObjectUnit?.BattleUnitConfig?.mSkeletonMecanim?.SetLook(Hands, $"{Hands}_{look}");
                else FinishExecution();
                Enter(Step.Taken);
                break;
            case Step.Taken:
                mBattleCrewObjectData.WalkTo(To, isCarrying: true, atTo);
                Enter(Step.Walking);
                break;
            case Step.Giving when (mReloadTimer += time) >= GiveTime:
                IsDelivered = true;
                FinishExecution();
                Give();
                break;
        }
    }

    protected void BeginTaking(Vector3 source)
    {
        mBattleCrewObjectData.Face(source);
        Operate(true);
        Enter(Step.Taking);
    }

    protected void BeginGiving(Vector3 goal)
    {
        mBattleCrewObjectData.Face(goal);
        SetTrigger("Reload");
        Enter(Step.Giving);
    }

    public override void Renew()
    {
        base.Renew();
        IsDelivered = false;
        Enter(Step.Start);
    }

    void Enter(Step next) => (mReloadState, mReloadTimer) = (next, 0);
}
