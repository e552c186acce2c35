namespace Dragonship.UI.Ship;

// Another gun for the chosen slot.
public sealed partial class GunDialog
{
    const float FadeTime = 0.3f;

    ChangeGunDialog mChangeGunDialog;

    /// <summary>The gun on the slot, and the one that may take its place.</summary>
    NewGunItemMsg mNewGunItemMsg1, mNewGunItemMsg2;
    SceneObject mNormalMsgObj, mChangeGunMsgPanelObj, mFightPowerObj, mCurrentGunObj, mButtonGunOnWar, mButtonGunOnWarBack;
    CanvasGroup mChangeGunCanvasGroup;
    Text mFightPowerValueTxt, mChangeGunDes;
    SceneObject mPowerUpObj, mPowerDownObj;
    Color mPowerUpColor, mPowerDownColor;

    bool isChanging;
    string mSelectChangeGunID = "";

    void EnterChange()
    {
        if (!GameFunction.IsUnlockFunctionGunChange(true) || !Slots.TryGetValue(mSelectSlotIndex, out var slot)) return;
        if (slot.gunLevel == 0)
        {
            Tip("请先建造该火炮");
            return;
        }
        ChangeGunObjSetActive(true);
        var gun = ChangeGunDialog.GetMaxGunID() ?? slot.gunID;
        mChangeGunDialog.Init(gun, SelectChangeGun);
        SelectChangeGun(gun);
    }

    void LeaveChange()
    {
        ChangeGunObjSetActive(false);
        Select(mSelectSlotIndex);
    }

    void ChangeGunObjSetActive(bool isOn)
    {
        isChanging = isOn;
        foreach (var item in mGunItems) item.DownWarBtnState(isOn);
        mNormalMsgObj.SetActive(!isOn);
        mChangeGunMsgPanelObj.SetActive(isOn);
        mChangeGunCanvasGroup.KillTweens();
        mChangeGunCanvasGroup.Alpha = 0;
        mChangeGunCanvasGroup.TweenAlpha(1, FadeTime);
    }

    void SelectChangeGun(string gunID)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun) return;
        mSelectChangeGunID = gunID;
        mChangeGunDialog.ShowSelectFlag(gunID);
        mChangeGunDes.Value = gun.Describes;
        UpDataGunPower();
    }

    // What the ship would gain or lose.
    void UpDataGunPower()
    {
        mNewGunItemMsg2.Init(mSelectSlotIndex, mSelectChangeGunID);
        var isMounted = Slots[mSelectSlotIndex].gunID == mSelectChangeGunID;
        mFightPowerObj.SetActive(!isMounted);
        mCurrentGunObj.SetActive(isMounted);
        mButtonGunOnWar.SetActive(!isMounted);
        mButtonGunOnWarBack.SetActive(isMounted);
        var change = GameFunction.GetShipFightPower(mSelectSlotIndex, mSelectChangeGunID) - RunningManager.Instance.CurFightPower;
        mFightPowerValueTxt.Value = GameFunction.GetScienceNumberNormalFont((long)Math.Abs(change));
        mFightPowerValueTxt.Color = change >= 0 ? mPowerUpColor : mPowerDownColor;
        mPowerUpObj.SetActive(change >= 0);
        mPowerDownObj.SetActive(change < 0);
    }

    /// <summary>Puts the first gun back in the place of another one.</summary>
    void DownWarGun(GunItem item)
    {
        if (!Slots.TryGetValue(item.SlotIndex, out var slot) || StaticDataInterface.GunType.GetStartGunTypeData() is not { } gun) return;
        if (slot.gunLevel == 0) Tip("请先建造该火炮");
        else if (slot.gunID == gun.ID) Tip("火炮已上阵");
        else Mount(item.SlotIndex, gun.ID);
    }

    void Mount(int slotIndex, string gunID) => ApiHelper.ChangeGun(slotIndex, gunID, result =>
    {
        if (result != ApiHelper.Done) return;
        Tip("更换成功");
        mChangeGunDialog.Init(mSelectChangeGunID, SelectChangeGun);
        InitGun();
    });
}
