using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Fetches something at one place and hands it over at another.</summary>
public abstract class BattleCarryExecution : BattleCrewExecution
{
    const float TakeTime = 0.5f, GiveTime = 0.4f;
    const string Hands = "wupin";

    enum Step { Start, Walking, Taking, Taken, Giving }

    Step step;
    float timer;
    Action? beginTaking, beginGiving;

    /// <summary>It has arrived; before that, whoever is called away must put it back.</summary>
    protected bool IsDelivered { get; private set; }

    /// <summary>Where he stands at either end, and what he looks at there.</summary>
    protected abstract (Vector3 Stand, Vector3 Work) From { get; }
    protected abstract (Vector3 Stand, Vector3 Work) To { get; }

    /// <summary>Takes it up and answers which look it has in his hands; null when there is nothing to take.</summary>
    protected abstract string? Take();

    /// <summary>Hands it over; the job is at its end.</summary>
    protected abstract void Give();

    public override void BattleUpdate(float time)
    {
        if (IsFinish) return;
        switch (step)
        {
            case Step.Start:
                WalkTo(From.Stand, From.Work, beginTaking ??= () =>
                {
                    Operate(true);
                    Enter(Step.Taking);
                });
                Enter(Step.Walking);
                break;
            case Step.Taking when (timer += time) >= TakeTime:
                Operate(false);
                if (Take() is { } look) Crew.BattleBaseObjectUnit?.BattleUnitConfig?.mSkeletonMecanim?.SetLook(Hands, $"{Hands}_{look}");
                else FinishExecution();
                Enter(Step.Taken);
                break;
            case Step.Taken:
                WalkTo(To.Stand, To.Work, beginGiving ??= () =>
                {
                    Show("Reload");
                    Enter(Step.Giving);
                }, isCarrying: true);
                Enter(Step.Walking);
                break;
            case Step.Giving when (timer += time) >= GiveTime:
                IsDelivered = true;
                FinishExecution();
                Give();
                break;
        }
    }

    public override void Renew()
    {
        base.Renew();
        IsDelivered = false;
        Enter(Step.Start);
    }

    void Enter(Step next) => (step, timer) = (next, 0);
}
