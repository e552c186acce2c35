namespace Dragonship.Battle;

/// <summary>A dish on its way to whoever eats it.</summary>
public sealed class BattleEffectFoodData : BattleEffectDropData
{
    public bool mIsEat;

    protected override bool IsFast => false;
    public override void StartAnim() => Begin();

    protected override bool HasRested(float time)
    {
        if (mIsEat) Enter(4);
        return false;
    }
}
