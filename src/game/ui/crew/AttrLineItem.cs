namespace Dragonship.UI.Crew;

/// <summary>One attribute of a cabin's crew: its sum, and what that does for the cabin.</summary>
public sealed class AttrLineItem : Component
{
    Text[] mLabelTxts, mAttrTxts;

    /// <param name="index">The first line tells a gain in percent, the others the time saved.</param>
    public void Init(int index, string label1, string label2, ShipBuildType shipBuildType, JobNeedAttrType jobNeedAttrType)
    {
        (mLabelTxts[0].Value, mLabelTxts[1].Value) = (label1, label2);
        mAttrTxts[0].Value = $"{(int)GameFunction.GetAOnWarCanbinHeroAttribute(shipBuildType, jobNeedAttrType)}";
        mAttrTxts[1].Value = index == 0
            ? $"+{GameFunction.GetPercent(GameFunction.GetAOnWarCabinHeroEffectAttribute(shipBuildType, jobNeedAttrType))}%"
            : CabinGains.GetSavedText((int)GameFunction.GetCabinCollectionNeedTimeAddtion(shipBuildType));
    }
}
