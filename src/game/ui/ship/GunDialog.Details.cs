using System.Globalization;

namespace Dragonship.UI.Ship;

// What the chosen gun can do, and what its next level costs.
public sealed partial class GunDialog
{
    Image mFrameImg, mGunIcon, mGunQualityImg, mGunTypeImg, mGunAptitudeIDIcon;
    Text mGunName, mGunLVTxt, mGunTypeTxt, mGunDes;

    /// <summary>By gun type, from 1.</summary>
    Color[] mGunTypeTxtColor32s;
    Color[] mGunTypeOutlineColor32s = [];

    /// <summary>For a template that has damage and speed beside the name as well.</summary>
    Text? mGunBaseHurt, mFeature;
    CountUp mBaseHurt;
    Text mGunDesTxt, mFeatureTxt, mStartBulletCount, mMaxBulletCount, mEnergyTxt, mSpecailAttLabelTxt, mSpecialAttrTxt, mGunUpLVReminTxt;
    SceneObject mSpecialAttrObj, mGoodsObj, mBtnReds, mChangeGunBtnBlackImg;
    GoodsItem[] mPropIcon;
    Text[] mPropTxts;

    /// <summary>One of these stands below: what the player can do with the slot, or why not.</summary>
    SceneObject mButtonBuild, mButtonBuilding, mButtonUpLevel, mButtonDisUpLevel, mButtonMaxLevel, mButtonNoUpLevel;

    /// <summary>The gun in short, and what leads to more about it.</summary>
    SceneObject mGunMoreDes1, mGunMoreDesBtn;

    /// <summary>For a template that tells more in the same place.</summary>
    SceneObject? mGunMoreDes2, mGunTypeObj, mGunBackBtn;

    void UpdateGunDes(string gunID)
    {
        var slot = Slots[mSelectSlotIndex];
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun || StaticDataInterface.GunUpLevel.GetGunData(slot.gunLevel) is not { } level) return;
        mGunName.Value = gun.Name;
        mGunLVTxt.Value = $"Lv.{slot.gunLevel}";
        mGunDes.Value = gun.Describes;
        mGunBaseHurt?.Value = GameFunction.GetScienceNumberNormalFont(GetAttack(gun));
        mFeature?.Value = GetSpeed(gun);
        GunPictures.ShowGun(gun, mFrameImg, mGunIcon, mGunAptitudeIDIcon);
        GunPictures.ShowQuality(gun.Quality, mGunQualityImg);
        GunPictures.ShowType(gun, mGunTypeImg, mGunTypeTxt, mGunTypeTxtColor32s, mGunTypeOutlineColor32s);

        var isLast = slot.gunLevel >= StaticDataInterface.GunUpLevel.GetGunMaxLevel();
        mGoodsObj.SetActive(!isLast);
        var isEnough = isLast || new CostCells(mPropIcon, mPropTxts).Show(level.UseGoodsIDs, level.UseGoodsCounts);
        var isReached = UserModel.Instance.mUnlockChapterID >= level.UnlcokChapterID;
        mGunUpLVReminTxt.Value = isReached || slot.gunLevel == 0 ? "" : $"通过第{level.UnlcokChapterID - 1}章可升级";
        mChangeGunBtnBlackImg.SetActive(!GameFunction.IsUnlockFunctionGunChange(false));
        mBtnReds.SetActive(mGunItems[mSelectSlotIndex - 1].isCanUpLV);
        ShowButton(slot.gunLevel == 0 ? BattleManager.Instance.IsBuilding(BuildingSites.GetTurret(slot.gunSlot)) ? mButtonBuilding : mButtonBuild
            : !isReached ? mButtonDisUpLevel
            : isLast ? mButtonMaxLevel
            : isEnough ? mButtonUpLevel
            : mButtonNoUpLevel);
    }

    long GetAttack(Static_GunType_t gun) =>
        (long)GameFunction.GetGunAttack(gun.ID, Slots[mSelectSlotIndex].gunLevel, UserModel.Instance.mMyGunInfos.GetValueOrDefault(gun.ID)?.gunAptitude ?? 1, true);

    static string GetSpeed(Static_GunType_t gun) => GameFunction.GetHeroAttackSpeedDes(Utils.IntParseByString(gun.Feature));

    void ShowGunAttributeInfo(string gunID)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun) return;
        mGunDesTxt.Value = gun.Describes;
        // Else the number would count back from a gun that was only looked at, as if the slot had gained or lost.
        if (!isChanging) mBaseHurt.Show(GetAttack(gun));
        mFeatureTxt.Value = GetSpeed(gun);
        mStartBulletCount.Value = $"{gun.StartBulletCount}";
        mMaxBulletCount.Value = $"{gun.MaxBulletCount}";
        mEnergyTxt.Value = gun.Energy.ToString(CultureInfo.InvariantCulture);
        var special = GameFunction.GetGunSpecailAttrName(gun.ID);
        mSpecialAttrObj.SetActive(special.Count > 0);
        foreach (var (label, attribute) in special.Take(1)) (mSpecailAttLabelTxt.Value, mSpecialAttrTxt.Value) = (label.TrimEnd(':'), attribute.showValue);
    }

    void ShowMore()
    {
        if (!Slots.TryGetValue(mSelectSlotIndex, out var slot) || !UserModel.Instance.mMyGunInfos.TryGetValue(isChanging ? mSelectChangeGunID : mOnWarGunID, out var gun)) return;
        // The key says slot, but the screen wants its level.
        DialogManager.Instance.ReplaceDialog(Constant.GunInfoDialog, new() { ["gunID"] = gun.gunId, ["newGunAptitude"] = gun.gunAptitude, ["gunSlotIndex"] = slot.gunLevel });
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
