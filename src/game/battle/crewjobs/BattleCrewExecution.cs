namespace Dragonship.Battle;

/// <summary>
/// A job of a crew member. However it ends, done or broken off, he is free afterwards and nobody waits for him in vain.
/// </summary>
public abstract class BattleCrewExecution : BattleExecution
{
    protected BattleCrewObjectData mBattleCrewObjectData = null!;

    protected static BattleShipObjectData Ship => BattleManager.Instance.mBattleShipObjectData!;

    protected T Target<T>(string key) where T : class => (T)GetParameter(key)!;
    protected static float Attribute(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);

    /// <summary>How much a crew member gets done in a second.</summary>
    protected static float Efficiency => Attribute(AttributeType.OverallBonusForCrewWorkEfficiency) + 1;

    protected void SetTrigger(string trigger) => mBattleCrewObjectData.BattleBaseObjectUnit?.SetCommonTrigger(trigger);
    protected static void Stir(BattleBuildingObjectData building) => building.BattleBaseObjectUnit?.SetCommonTrigger("Attack");
    protected void Operate(bool on) => mBattleCrewObjectData.BattleBaseObjectUnit?.SetCommonStatus("Operating", on);

    public override void Init() => mBattleCrewObjectData = (BattleCrewObjectData)Creater!;

    public override void FinishExecution()
    {
        if (IsFinish) return;
        base.FinishExecution();
        Operate(false);
        mBattleCrewObjectData.Halt();
        Leave();
    }

    /// <summary>Tells those who counted on him that he is gone.</summary>
    protected virtual void Leave() { }

    /// <summary>Gives up his post, unless somebody else has it by now.</summary>
    protected void Vacate(ref BattleCrewObjectData? post)
    {
        if (post == mBattleCrewObjectData) post = null;
    }

    /// <summary>A moment's breath before the next thing.</summary>
    protected void Breathe() => mBattleCrewObjectData.mWaitTimer = RandomHelper.RandomRange(0f, 0.2f);
}
