/*
 * Keeps the buffs and the pushes that act on a unit. AddBuffData applies a buff's effect at once,
 * and RemoveBuffAt takes it back when the buff runs out or is ended early, so both lists of steps
 * must stay paired. The states, such as stunned or invincible, are not stored but read from the
 * buffs present. Pushes have a list of their own, and drop out once they are inactive.
 */
namespace Dragonship.Battle;

public partial class BattleUnitObjectData
{
    public readonly List<BattleBuffData> mBuffDataList = [];
    public readonly List<BattleForceData> mBattleForceDataList = [];

    /// <summary>
    /// Lets the buff act. Who resists shortens it, which shows only once it is renewed. Of a unique buff the unit bears one: another
    /// adds a stack or else renews it.
    /// </summary>
    public void AddBuffData(BattleBuffData buff)
    {
        var resist = AttributeComponent.GetAbilityByType(AttributeType.DebuffResistance);
        // Full resistance keeps out harmful buffs only, before any of their effect is applied.
        if (resist == 1 && !buff.mIsBeneficial) return;
        // With a resistance of 0.25, a duration of 8 becomes 6.
        buff.Duration *= 1 - resist;
        if (buff.mIsmIsUniqueness && GetBattleBuffDataByUniquenessId(buff.mUniquenessId) is { } present)
        {
            if (!present.mIsStackable || present.IsMaxStackableNum())
            {
                present.ResetBuffTimer();
                return;
            }
            present.AddStackableNum(1);
        }
        else mBuffDataList.Add(buff);
        // A further stack applies the effect of the new buff too, though only the present one
        // stays in the list and gets RemoveEffect at the end.
        buff.AddEffect(this);
    }

    public void AddBuffDataByValue(AttributeType type, float num, float duration)
    {
        var buff = new BattleBuffData();
        buff.Init(type, num, duration);
        AddBuffData(buff);
    }

    public void UpdateBuffData(float time)
    {
        for (var i = 0; i < mBuffDataList.Count; i++) mBuffDataList[i].battleUpdate(time);
        // Backwards, so that a removal does not shift entries still to be checked.
        for (var i = mBuffDataList.Count - 1; i >= 0; i--)
            if (mBuffDataList[i].IsOver) RemoveBuffAt(i);
    }

    /// <summary>Ends a buff before its time. It leaves the list too, or its value would be taken back once more when it runs out.</summary>
    public void RemoveBuffData(BattleBuffData buff)
    {
        if (mBuffDataList.IndexOf(buff) is >= 0 and var place) RemoveBuffAt(place);
    }

    public void RemoveAllBuff()
    {
        for (var i = mBuffDataList.Count - 1; i >= 0; i--) RemoveBuffAt(i);
    }

    public BattleBuffData? GetBattleBuffDataByUniquenessId(string id)
    {
        foreach (var buff in mBuffDataList)
            if (buff.mIsmIsUniqueness && buff.mUniquenessId == id) return buff;
        return null;
    }

    public bool IsStunState() => HasBuff(AttributeType.StunState);
    public bool IsInvincibleState() => HasBuff(AttributeType.InvincibleState);

    /// <summary>
    /// Goes by the id alone, whether or not the buff is marked as unique.
    /// </summary>
    public bool IsHaveForstEffect()
    {
        foreach (var buff in mBuffDataList)
            if (buff.mUniquenessId == Constant.Frost) return true;
        return false;
    }

    /// <summary>Pushes the unit along; bosses stand.</summary>
    public void AddBattleForceData(BattleForceData data)
    {
        if (!IsBoss) mBattleForceDataList.Add(data);
    }

    public void UpdateBattleForceDataList(float time)
    {
        for (var i = 0; i < mBattleForceDataList.Count; i++) mBattleForceDataList[i].BattleUpdate(time, this);
        for (var i = mBattleForceDataList.Count - 1; i >= 0; i--)
            if (!mBattleForceDataList[i].mIsActive) mBattleForceDataList.RemoveAt(i);
    }

    /// <summary>
    /// Of two separate buffs of the same type, the one that leaves last ends the state.
    /// </summary>
    bool HasBuff(AttributeType type)
    {
        foreach (var buff in mBuffDataList)
            if (buff.AttributeType == type) return true;
        return false;
    }

    void RemoveBuffAt(int place)
    {
        mBuffDataList[place].RemoveEffect(this);
        mBuffDataList.RemoveAt(place);
    }

    /// <summary>
    /// Tells the view the start or end of both states at each call, changed or not.
    /// </summary>
    void PaintBuffs(BattleBaseObjectUnit view)
    {
        if (IsHaveForstEffect()) view.StartForstAnim();
        else view.EndForstAnim();
        if (IsStunState()) view.StartStunAnim();
        else view.EndStunAnim();
    }
}
