namespace Dragonship.Battle;

/// <summary>Handles something beside him for a moment, for the looks of it.</summary>
public abstract class BattleControllExecution(string building) : BattleCrewExecution
{
    const float Length = 1.5f;

    float timer;

    public override void BattleUpdate(float time)
    {
        if (IsFinish) return;
        if (timer == 0)
        {
            SetTrigger("Operate");
            Stir(Target<BattleBuildingObjectData>(building));
        }
        timer += time;
        if (timer < Length) return;
        Breathe();
        FinishExecution();
    }
}
