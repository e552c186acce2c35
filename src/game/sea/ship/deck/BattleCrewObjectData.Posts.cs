using System.Numerics;

namespace Dragonship.Sea;

// The habits of those who keep to one post instead of taking whatever job there is. Nobody on deck does at present.
public sealed partial class BattleCrewObjectData
{
    const float AtPost = 0.5f;

    public void UpdateBoatmanAI(float time)
    {
        if (HasWaited(time)) StartSaunter();
    }

    public void UpdateAccountingAI(float time) => UpdateBoatmanAI(time);

    /// <summary>Keeps to the stove while the ship sails.</summary>
    public void UpdateCookAI(float time)
    {
        if (!HasWaited(time)) return;
        if (!IsNeedCook()) StartSaunter();
        else if (IsNear(Ship.GetShipCookStandPos())) StartControllCook();
        else Goto(Ship.GetShipCookStandPos(), FinishGotoCook);
    }

    public static bool IsNeedCook() => Manager.mIsSail;
    public bool IsStandNearHelm() => IsNear(Ship.GetShipHelmStandPos());
    public void StartGotoHelm() => Goto(Ship.GetShipHelmStandPos(), FinishGotoHelm);

    /// <summary>Stirs the pot for a while, whatever is in it.</summary>
    public void StartControllCook()
    {
        if (Ship.mBuildingCookData is { } stove) Start(new BattleControllCookExecution(), new() { ["Cook"] = stove });
    }

    /// <summary>Turns the wheel for a while, wherever that leads.</summary>
    public void StartControllHelm()
    {
        if (Ship.mBuildingHelmData is { } helm) Start(new BattleControllHelmExecution(), new() { ["Helm"] = helm });
    }

    public void FinishGotoCook() => Breathe();
    public void FinishGotoHelm() => Breathe();

    public void FinishGotoSalvageGun()
    {
        CurDirection = BattleObjectDirectionType.RIGHT;
        Wait(0);
    }

    bool IsNear(Vector3 place) => GameFunction.getDistanceByPoint(Pos, place) <= AtPost;

    void Goto(Vector3 place, Action arrived)
    {
        mCurCrewActionType = CrewActionType.Goto;
        WalkTo(place, false, arrived);
    }

    bool HasWaited(float time)
    {
        if (!IsNotHaveAction()) return false;
        if (mWaitTimer <= 0) return true;
        mWaitTimer = Math.Max(mWaitTimer - time, 0);
        return false;
    }
}
