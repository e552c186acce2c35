namespace Dragonship.Battle;

/// <summary>A hero who fights on his own feet: nothing stuns him.</summary>
public sealed class BattleHeroObjectData : BattleUnitObjectData
{
    public override void UpdateAI(float time)
    {
        if (IsStatic || IsDead || IsHide) return;
        mBattleBaseAI.BattleUpdate(time);
        mCurAction?.BattleUpdate(time);
    }
}
