using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Goes somewhere and works there for as long as there is something to do.</summary>
public abstract class BattleWorkExecution : BattleCrewExecution
{
    enum Step { Start, Walking, Arrived, Working, Leaving }

    Step step;

    /// <summary>Where he stands, and what he does when he gets there.</summary>
    protected abstract Vector3 StandPos { get; }
    protected abstract Action Arrival { get; }
    protected abstract bool IsNeeded { get; }
    protected abstract void Work(float time);

    /// <summary>The first move, once he has arrived.</summary>
    protected virtual void Begin() => SetTrigger("Operate");

    protected void ArriveAt(BattleBaseObjectData work)
    {
        mBattleCrewObjectData.Face(work.Pos);
        step = Step.Arrived;
    }

    public override void BattleUpdate(float time)
    {
        if (IsFinish) return;
        switch (step)
        {
            case Step.Start:
                mBattleCrewObjectData.WalkTo(StandPos, false, Arrival);
                step = Step.Walking;
                break;
            case Step.Arrived:
                Begin();
                step = Step.Working;
                break;
            case Step.Working when IsNeeded:
                Operate(true);
                Work(time);
                break;
            case Step.Working:
                Operate(false);
                step = Step.Leaving;
                break;
            case Step.Leaving:
                Breathe();
                FinishExecution();
                break;
        }
    }
}
