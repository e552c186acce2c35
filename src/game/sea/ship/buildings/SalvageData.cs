namespace Dragonship.Sea;

/// <summary>One hook of the salvage gun.</summary>
public sealed class SalvageData
{
    /// <summary>From 1; the hook's marker and the place of who works it have the same number.</summary>
    public int mId = 1;

    /// <summary>How far it is charged, how far it must be, and what a tap brings.</summary>
    public float curClickNum, needClickNum = 100, addClickNum = 20;

    /// <summary>It has a floater and waits to be charged.</summary>
    public bool mIsNeedClick;
    public BattleEffectGoldData? mCurTargetFloater;
    public BattleCrewObjectData? mCurControllCrewData;

    /// <summary>Grows from one lock to the next, which tells who came first.</summary>
    public float mBeginTime;

    public void LetGo() => (mCurTargetFloater, mIsNeedClick) = (null, false);
}
