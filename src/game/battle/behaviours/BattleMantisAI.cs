namespace Dragonship.Battle;

/// <summary>Lies in wait and never stirs. No row of the tables names it.</summary>
public sealed class BattleMantisAI : BattleBaseAI
{
    public override void BattleUpdate(float time) { }
}
