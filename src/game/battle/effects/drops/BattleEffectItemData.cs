namespace Dragonship.Battle;

/// <summary>An item that lies there for a while, until the ship comes by.</summary>
public sealed class BattleEffectItemData : BattleEffectDropData
{
    public float mCanExistTime;
    public bool mIsPicked, mNeedDisappear;

    public override void StartAnim() { }

    public override void UpdateAI(float time)
    {
        if (mIsPicked || mNeedDisappear)
        {
            Disappear();
            return;
        }
        mCanExistTime = Math.Max(0, mCanExistTime - time);
        mNeedDisappear = mCanExistTime == 0;
        mIsPicked = IsNearShip;
    }

    protected override bool HasRested(float time) => false;
}
