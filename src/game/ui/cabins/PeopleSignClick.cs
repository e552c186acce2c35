/*
 * Shows or hides the arrow by the cabin's current row, its page type and whether it can go up.
 * Borrow takes a sign from the lender and places it, but the caller must still call Init to give
 * it a cabin and slot. RefreshState also stores the page type, which later decides what a tap
 * opens.
 */
namespace Dragonship.UI.Cabins;

/// <summary>The arrow over a cabin that can go up a level; where collectibles live, only if that makes room for one more of the crew.</summary>
public sealed class PeopleSignClick : Component
{
    SceneObject mRootObj;

    ShipBuildType mShipBuildType;
    int mSlotIndex = -1;
    BuildPageType mBuildPageType;

    public static PeopleSignClick Borrow(ICabinBuildInterface lender, SceneObject place)
    {
        var sign = lender.GetPeoleSignObj();
        sign.SetActive(true);
        sign.Position = place.Position;
        return sign.GetComponent<PeopleSignClick>()!;
    }

    public void Init(ShipBuildType cabin, int slotIndex)
    {
        (mShipBuildType, mSlotIndex) = (cabin, slotIndex);
        RefreshState();
    }

    public void RefreshState()
    {
        var row = UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType)?.GetRow();
        // Set before IsWorthIt runs, since that switches on this field and not on the row's own
        // type.
        mBuildPageType = (BuildPageType)(row?.BuildPageType ?? 0);
        mRootObj.SetActive(row != null && IsWorthIt(row) && GameFunction.CabinBuildIsCanUpLv(mShipBuildType, false));
    }

    /// <summary>
    /// For a cabin at level 3, the slot must unlock at exactly 4; one that unlocks at 5 shows no
    /// arrow yet.
    /// </summary>
    bool IsWorthIt(Static_ShipBuild_t row) => mBuildPageType switch
    {
        BuildPageType.Other => row.Level > 0,
        BuildPageType.Cabin => StaticDataInterface.ShipBuild.GetUnlockLv((int)mShipBuildType, mSlotIndex, 0) == row.Level + 1,
        _ => false,
    };

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mBuildPageType == BuildPageType.Other) new CabinBuildCommonMsg(mShipBuildType, mSlotIndex).Open();
        else DialogManager.Instance.CreateDialog(Constant.QuickBuildDialog, new() { ["buildType"] = mShipBuildType });
    }
}
