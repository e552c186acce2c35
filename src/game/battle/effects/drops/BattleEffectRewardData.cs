namespace Dragonship.Battle;

/// <summary>A reward; the ship may call all that still lie about.</summary>
public sealed class BattleEffectRewardData : BattleEffectDropData
{
    protected override bool HasRested(float time) => HasWaited(time);
}
