namespace Dragonship.Battle;

/// <summary>Something to see that does not fight. By itself it vanishes after a while; other kinds do more.</summary>
public class BattleEffectObjectData : BattleBaseObjectData
{
    /// <summary>Seconds in the present phase.</summary>
    public float mBattleEffectTimer;

    /// <summary>How long it is seen.</summary>
    public float mNeedDisappearTime = 3;

    /// <summary>The number of its kind, by which the battle manager finds floaters and events.</summary>
    public int mEffectType;

    /// <summary>The name of its template, for those that were made by it.</summary>
    public string mEffectId = "";

    /// <summary>What is dropped may wait until the ship calls it, or until the ship comes near.</summary>
    public bool mIsNeedReturn, mIsNeedGet, mIsReturning;

    public override void Init()
    {
        base.Init();
        BaseType = BattleBaseObjectType.EFFECT;
        mBattleEffectTimer = 0;
        mNeedDisappearTime = 3;
        AppearDelayTimer = 0;
    }

    public override void BattleUpdate(float time)
    {
        if (IsDelayed(ref time)) return;
        UpdateAI(time);
    }

    public virtual void UpdateAI(float time)
    {
        if (IsStatic) return;
        mBattleEffectTimer += time;
        if (mBattleEffectTimer >= mNeedDisappearTime) Disappear();
    }

    protected void Disappear()
    {
        IsActive = false;
        if (BattleBaseObjectUnit != null) BattleBaseObjectUnit.NeedDestroy = true;
    }
}
