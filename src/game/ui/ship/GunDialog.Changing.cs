namespace Dragonship.UI.Ship;

// Another gun for the chosen slot.
public sealed partial class GunDialog
{
    const float RollTime = 0.2f, FadeTime = 0.3f;
    const string mGreenPowerSign = "img_main_jiantou", mRedPowerSign = "img_main_jiantou2";

    /// <summary>Gain and loss borrow the colours of two gun types.</summary>
    const int GainColor = 3, LossColor = 2;

    ChangeGunDialog mChangeGunDialog;

    /// <summary>The gun on the slot, and the one that may take its place.</summary>
    NewGunItemMsg mNewGunItemMsg1, mNewGunItemMsg2;
    SceneObject mFightPowerObj, mCurrentGunObj, mButtonGunOnWar, mButtonGunOnWarBack;
    Text mFightPowerValueTxt;
    Image mFightPowerSignImg;

    /// <summary>Into the choice, and out of it.</summary>
    Button mDownChangeGunBtn, mDownGunUpLevelBtn;

    /// <summary>The page of the slot and the page of the choice, what is written on them, and the list of guns.</summary>
    SceneObject mBgObj1, mBgObj2, mChangeGunMsgPanelObj, mContentBgObj;
    SceneObject[] mNormalMsgObjs;
    CanvasGroup mChangeGunCanvasGroup;

    /// <summary>The parchment under both pages. Its lower edge rolls up from the first mark to the second, to make room for the list.</summary>
    SceneObject mFrameBgTran, mChangeStarTran, mChangeEndTran;

    bool isChanging;
    string mSelectChangeGunID = "";

    /// <summary>The best gun that can be mounted now; unless any will do, the best that is not better than the quality.</summary>
    /// <param name="isConditionTrue">Any quality will do.</param>
    public static string? GetMaxGunID(int quality, bool isConditionTrue) =>
        StaticDataInterface.GunType.Rows.Where(gun => (isConditionTrue || gun.Quality >= quality) && IsGunCanOnWar(gun.ID)).MinBy(gun => gun.Quality)?.ID;

    static bool IsGunCanOnWar(string gunID) => UserModel.Instance.mMyGunInfos.ContainsKey(gunID) && GunItem.GetFreeMounts(gunID).Free > 0;

    void EnterChange()
    {
        if (!GameFunction.IsUnlockFunctionGunChange(true) || !Slots.TryGetValue(mSelectSlotIndex, out var slot)) return;
        if (slot.gunLevel == 0)
        {
            Tip("请先建造该火炮");
            return;
        }
        isChanging = true;
        mSelectChangeGunID = GetMaxGunID((int)QualityType.Q107, isConditionTrue: true) ?? slot.gunID;
        mChangeGunDialog.Init(mSelectChangeGunID, SelectChangeGun);
        InitGun();
        SelectChangeGun(mSelectChangeGunID);
        ChangeGunOpenAnim();
    }

    void LeaveChange()
    {
        isChanging = false;
        InitGun();
        ChangeGunCloseAnim();
    }

    void ChangeGunOpenAnim() => TurnPage(mChangeEndTran, Ease.OutCirc, mDownChangeGunBtn, mDownGunUpLevelBtn);
    void ChangeGunCloseAnim() => TurnPage(mChangeStarTran, Ease.InCirc, mDownGunUpLevelBtn, mDownChangeGunBtn);

    void TurnPage(SceneObject edge, Ease ease, Button pressed, Button wayBack)
    {
        motion?.Complete();
        pressed.Interactable = wayBack.Interactable = false;
        (mChangeGunCanvasGroup.Alpha, mChangeGunCanvasGroup.Interactable) = (0, false);
        var frame = mFrameBgTran.Rect!;
        var roll = Tween.Value(frame.OffsetMin.Y, edge.Rect!.AnchoredPosition.Y, RollTime, y => frame.OffsetMin = frame.OffsetMin with { Y = y });
        motion = new Sequence().Append(roll.With(ease)).Call(ChangeGunObjSetActive).Append(mChangeGunCanvasGroup.TweenAlpha(1, FadeTime))
            .OnEnd(() => wayBack.Interactable = true).EndWith(this);
    }

    void ChangeGunObjSetActive()
    {
        foreach (var part in mNormalMsgObjs.Append(mBgObj1)) part.SetActive(!isChanging);
        foreach (var part in new[] { mBgObj2, mChangeGunMsgPanelObj, mContentBgObj }) part.SetActive(isChanging);
        mChangeGunCanvasGroup.Interactable = true;
    }

    void SelectChangeGun(string gunID)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) == null) return;
        mSelectChangeGunID = gunID;
        mChangeGunDialog.ShowSelectFlag(gunID);
        ShowGunAttributeInfo(gunID);
        UpDataGunPower(mSelectSlotIndex, gunID);
    }

    // What the ship would gain or lose.
    void UpDataGunPower(int gunSlotIndex, string gunID)
    {
        mNewGunItemMsg2.Init(gunSlotIndex, gunID);
        var isMounted = gunID == mOnWarGunID;
        mFightPowerObj.SetActive(!isMounted);
        mCurrentGunObj.SetActive(isMounted);
        mButtonGunOnWar.SetActive(!isMounted);
        mButtonGunOnWarBack.SetActive(isMounted);
        var change = GameFunction.GetShipFightPower(gunSlotIndex, gunID) - RunningManager.Instance.CurFightPower;
        mFightPowerValueTxt.Value = GameFunction.GetScienceNumberNormalFont((long)Math.Abs(change));
        mFightPowerValueTxt.Color = mGunTypeTxtColor32s[change >= 0 ? GainColor : LossColor];
        EngineHelper.UpdateSprite($"Common/ImageBest/{(change >= 0 ? mGreenPowerSign : mRedPowerSign)}.png", mFightPowerSignImg, isSetNativeSize: false);
    }

    /// <summary>Puts the first gun back in the place of another one.</summary>
    void DownWarGun(int gunSlotIndex, GunInfo? gunInfo)
    {
        if (gunInfo == null || StaticDataInterface.GunType.GetStartGunTypeData() is not { } gun) return;
        if (gunInfo.gunLevel == 0) Tip("请先建造该火炮");
        else if (gunInfo.gunID == gun.ID) Tip("火炮已上阵");
        else Mount(gunSlotIndex, gun.ID);
    }

    void Mount(int slotIndex, string gunID) => ApiHelper.ChangeGun(slotIndex, gunID, result =>
    {
        if (result != ApiHelper.Done) return;
        Tip("更换成功");
        mChangeGunDialog.Init(mSelectChangeGunID, SelectChangeGun);
        InitGun();
    });
}
