namespace Dragonship.Battle;

/// <summary>A treasure.</summary>
public sealed class BattleEffectMysticalTreasureData : BattleEffectDropData
{
    public string mMysticalTreasureId = "";

    protected override bool HasRested(float time) => (mBattleEffectTimer += time) >= RestLength;
}
