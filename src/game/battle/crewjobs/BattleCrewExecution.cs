using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// A job of a crew member. However it ends, done or broken off, he is free afterwards and nobody waits for him in vain.
/// </summary>
public abstract class BattleCrewExecution : BattleExecution
{
    Vector3 workPlace;
    Action? begin, reached;

    protected BattleCrewObjectData Crew => (BattleCrewObjectData)Creater!;
    protected static BattleShipObjectData Ship => BattleManager.Instance.mBattleShipObjectData!;

    protected T Target<T>(string key) where T : class => (T)GetParameter(key)!;
    protected static float Attribute(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);

    /// <summary>How much a crew member gets done in a second.</summary>
    protected static float Efficiency => Attribute(AttributeType.OverallBonusForCrewWorkEfficiency) + 1;

    protected void Show(string trigger) => Crew.BattleBaseObjectUnit?.SetCommonTrigger(trigger);
    protected void Operate(bool on) => Crew.BattleBaseObjectUnit?.SetCommonStatus("Operating", on);

    /// <summary>Sends him to a place, where he turns to what he came for.</summary>
    protected void WalkTo(Vector3 stand, Vector3 work, Action arrived, bool isCarrying = false)
    {
        (workPlace, begin) = (work, arrived);
        Crew.WalkTo(stand, isCarrying, reached ??= Reach);
    }

    void Reach()
    {
        Crew.Face(workPlace);
        begin!();
    }

    public override void FinishExecution()
    {
        if (IsFinish) return;
        base.FinishExecution();
        Operate(false);
        Crew.Halt();
        Leave();
    }

    /// <summary>Tells those who counted on him that he is gone.</summary>
    protected virtual void Leave() { }

    /// <summary>A moment's breath before the next thing.</summary>
    protected void Breathe() => Crew.mWaitTimer = RandomHelper.RandomRange(0f, 0.2f);
}
