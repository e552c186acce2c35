using System.Globalization;

namespace Dragonship.UI.Ship;

// What the chosen gun can do, and what its next level costs.
public sealed partial class GunDialog
{
    NewGunItemMsg mGunMsg;
    CountUp mBaseHurt;
    Text mGunDes, mFeatureTxt, mStartBulletCount, mMaxBulletCount, mEnergyTxt, mSpecailAttLabelTxt, mSpecialAttrTxt, mGunUpLVReminTxt;
    SceneObject mSpecialAttrObj, mGoodsObj, mBtnReds, mChangeGunBtnBlackImg;
    GoodsItem[] mPropIcon;
    Text[] mPropTxts;

    /// <summary>One of these stands below: what the player can do with the slot, or why not.</summary>
    SceneObject mButtonBuild, mButtonBuilding, mButtonUpLevel, mButtonDisUpLevel, mButtonMaxLevel, mButtonNoUpLevel;

    /// <summary>The gun in short, and what leads to more about it.</summary>
    SceneObject mGunMoreDes1, mGunMoreDesBtn;

    /// <summary>For a template that tells more in the same place.</summary>
    SceneObject? mGunMoreDes2, mGunTypeObj, mGunBackBtn;

    void UpdateGunDes(GunInfo slot)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(slot.gunID) is not { } gun || StaticDataInterface.GunUpLevel.GetGunData(slot.gunLevel) is not { } level) return;
        mGunMsg.Init(slot.gunSlot, slot.gunID);
        mGunDes.Value = gun.Describes;
        ShowGunAttributeInfo(gun, slot.gunLevel);

        var isLast = slot.gunLevel >= StaticDataInterface.GunUpLevel.GetGunMaxLevel();
        mGoodsObj.SetActive(!isLast);
        var isEnough = isLast || new CostCells(mPropIcon, mPropTxts).Show(level.UseGoodsIDs, level.UseGoodsCounts);
        var isReached = UserModel.Instance.mUnlockChapterID >= level.UnlcokChapterID;
        mGunUpLVReminTxt.Value = isReached || slot.gunLevel == 0 ? "" : $"通过第{level.UnlcokChapterID - 1}章可升级";
        mChangeGunBtnBlackImg.SetActive(!GameFunction.IsUnlockFunctionGunChange(false));
        mBtnReds.SetActive(isEnough && isReached && !isLast);
        ShowButton(slot.gunLevel == 0 ? BattleManager.Instance.IsBuilding(BuildingSites.GetTurret(slot.gunSlot)) ? mButtonBuilding : mButtonBuild
            : !isReached ? mButtonDisUpLevel
            : isLast ? mButtonMaxLevel
            : isEnough ? mButtonUpLevel
            : mButtonNoUpLevel);
    }

    void ShowGunAttributeInfo(Static_GunType_t gun, int level)
    {
        var aptitude = UserModel.Instance.mMyGunInfos.GetValueOrDefault(gun.ID)?.gunAptitude ?? 1;
        mBaseHurt.Show((long)GameFunction.GetGunAttack(gun.ID, level, aptitude, true));
        mFeatureTxt.Value = GameFunction.GetHeroAttackSpeedDes(Utils.IntParseByString(gun.Feature));
        mStartBulletCount.Value = $"{gun.StartBulletCount}";
        mMaxBulletCount.Value = $"{gun.MaxBulletCount}";
        mEnergyTxt.Value = gun.Energy.ToString(CultureInfo.InvariantCulture);
        var special = GameFunction.GetGunSpecailAttrName(gun.ID);
        mSpecialAttrObj.SetActive(special.Count > 0);
        foreach (var (label, attribute) in special.Take(1)) (mSpecailAttLabelTxt.Value, mSpecialAttrTxt.Value) = (label.TrimEnd(':'), attribute.showValue);
    }

    void ShowMore()
    {
        if (!Slots.TryGetValue(mSelectSlotIndex, out var slot) || !UserModel.Instance.mMyGunInfos.TryGetValue(isChanging ? mSelectChangeGunID : slot.gunID, out var gun)) return;
        // The key says slot, but the screen wants its level.
        DialogManager.Instance.CreateDialog(Constant.GunInfoDialog, new() { ["gunID"] = gun.gunId, ["newGunAptitude"] = gun.gunAptitude, ["gunSlotIndex"] = slot.gunLevel });
    }

    void LeaveMore()
    {
        mGunMoreDes1.SetActive(true);
        mGunMoreDesBtn.SetActive(true);
        foreach (var part in new[] { mGunMoreDes2, mGunTypeObj, mGunBackBtn }) part?.SetActive(false);
    }

    void ShowButton(SceneObject shown)
    {
        foreach (var button in new[] { mButtonBuild, mButtonBuilding, mButtonUpLevel, mButtonDisUpLevel, mButtonMaxLevel, mButtonNoUpLevel }) button.SetActive(button == shown);
    }
}
