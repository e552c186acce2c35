/*
 * Turns the share of hit points left into a damage state and passes it to the fires and the hull
 * and front pictures, only when it differs from the last one shown.
 */
namespace Dragonship.Sea;

// How much the ship has suffered.
public sealed partial class BattleShipObjectData
{
    static readonly string[] hullDamage = ["shanghen3", "shanghen4", "shanghen5", "shanghen6"], frontDamage = ["shanghen1", "shanghen2"];

    /// <summary>0 whole, 1 cracked, 2 full of holes; -1 until it is first shown.</summary>
    public int mCurBrokenState = -1;

    void UpdateBroken()
    {
        var rest = AttributeComponent.GetAbilityByType(AttributeType.Hp) / AttributeComponent.GetAbilityByType(AttributeType.MaxHp);
        // Outside sailing, 250 of 500 hit points give 0.5 and so 1; 150 give 0.3 and so 2.
        var state = Manager.mIsSail ? 0 : rest < 0.333f ? 2 : rest < 0.666f ? 1 : 0;
        if (state == mCurBrokenState) return;
        mCurBrokenState = state;
        mShipComponent.ShowFires(state);
        if (BattleBaseObjectUnit?.BattleUnitConfig is not { mSkeletonMecanim: { } hull } config) return;
        ShipLooks.Show(hull, hullDamage, state);
        foreach (var part in config.mSkeletonMecanimList) ShipLooks.Show(part, frontDamage, state);
    }
}
