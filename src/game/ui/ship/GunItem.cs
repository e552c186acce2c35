namespace Dragonship.UI.Ship;

/// <summary>A gun's cell: one of the ship's slots, or a gun to choose for a slot.</summary>
public sealed class GunItem : Component, IMessageHandler
{
    const float LockedAlpha = 0.35f;

    Image mQualityBg, mGunIcon, mGunAptitudeIDIcon;
    Text mGunLevel, mOnWarCount;
    SceneObject mHaveGunObj, mEmptyGunObj, mOnWarCountObj, mLockRoot, mUnLockRoot, mGunRed, mDownWarGunBtn;

    /// <summary>Marks the chosen slot, and the chosen gun.</summary>
    SceneObject mGunChooseLight, mChangeGunChooseLight;

    /// <summary>Where a new level shines.</summary>
    public SceneObject mSkeletonGTran;

    int mSlotIndex;
    string mGunID = "";
    GunInfo? mGunInfo;
    bool mIsChangeGun, mIsEmpty;
    Action<int, string, bool>? mChooseCallBack;
    Action<int, GunInfo?>? mDownWarGunCallBack;
    Action<string>? mChangeItemCallBack;

    /// <summary>Whether the slot can go up a level now.</summary>
    public bool isCanUpLV { get; private set; }

    /// <summary>Whether it takes a larger ship to have this slot.</summary>
    bool mNullGun => mGunInfo == null;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_GUN_RED, this);
        MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => SetGunRed();

    // ---- a slot

    public void Init(int slotIndex, Action<int, string, bool> callBack, Action<int, GunInfo?> downWarGunCallBack)
    {
        (mSlotIndex, mChooseCallBack, mDownWarGunCallBack) = (slotIndex, callBack, downWarGunCallBack);
        InitGunInfo();
    }

    public void InitGunInfo()
    {
        mGunInfo = UserModel.Instance.mGunSlotInfos.GetValueOrDefault(mSlotIndex);
        ShowGun(mGunInfo?.gunID ?? StaticDataInterface.GunType.GetStartGunTypeData()?.ID, !mNullGun);
        mGunLevel.Value = mGunInfo == null ? "未开放" : $"Lv.{mGunInfo.gunLevel}";
        SetGunRed();
    }

    public void ShowSelectFlag(int slotIndex) => mGunChooseLight.SetActive(slotIndex == mSlotIndex);

    /// <summary>Shows or hides the button that takes the gun down; a slot that the ship does not have has none.</summary>
    public void DownWarBtnState(bool isOpen)
    {
        mDownWarGunBtn.SetActive(isOpen && !mNullGun);
        SetGunRed();
    }

    // ---- a gun to choose

    public void InitChangeGun(string gunID, Action<string> callBack)
    {
        (mIsChangeGun, mIsEmpty, mChangeItemCallBack) = (true, false, callBack);
        var isOwned = UserModel.Instance.mMyGunInfos.ContainsKey(gunID);
        ShowGun(gunID, isOwned);
        mGunLevel.Value = "";
        mOnWarCountObj.SetActive(isOwned);
        var (free, allowed) = GetFreeMounts(gunID);
        mOnWarCount.Value = free > 0 ? $"{free}/{allowed}" : $"<color=#FD6956>{free}/{allowed}</color>";
        SetGunRed();
    }

    /// <summary>Only fills up the page.</summary>
    public void SetEmpty()
    {
        (mIsChangeGun, mIsEmpty, mGunID) = (true, true, "");
        mHaveGunObj.SetActive(false);
        mEmptyGunObj.SetActive(true);
        SetGunRed();
    }

    public void ShowSelectFlag(string gunID)
    {
        mChangeGunChooseLight.SetActive(gunID == mGunID);
        SetGunRed();
    }

    /// <summary>On how many more slots this gun may stand, and on how many in all.</summary>
    public static (int Free, int Allowed) GetFreeMounts(string gunID)
    {
        var aptitude = UserModel.Instance.mMyGunInfos.GetValueOrDefault(gunID)?.gunAptitude ?? 1;
        var allowed = StaticDataInterface.GunTechnology.GetGunTechnologyData(gunID, GameFunction.GetGunAptitudeScoreID(gunID, aptitude), (int)AttributeType.TurretCanUseNum);
        return (Math.Max(0, allowed - UserModel.Instance.mGunSlotInfos.Values.Count(slot => slot.gunID == gunID)), allowed);
    }

    /// <summary>Whether one of the guns that the player has not looked at yet is of a better quality.</summary>
    public static bool IsCanChange(string gunID)
    {
        var guns = StaticDataInterface.GunType;
        return guns.GetGunTypeData(gunID) is { } gun && UserModel.Instance.mNewGunRedIds.Any(other => other.Value && guns.GetGunTypeData(other.Key)?.Quality < gun.Quality);
    }

    // ----

    /// <summary>A slot calls when it can go up a level, unless guns are being changed, for then there is no button for it; a gun calls while it is new.</summary>
    public void SetGunRed()
    {
        isCanUpLV = !mIsChangeGun && GameFunction.GunIsUp(mSlotIndex, false);
        mGunRed.SetActive(mIsChangeGun ? UserModel.Instance.mNewGunRedIds.GetValueOrDefault(mGunID) : isCanUpLV && !mDownWarGunBtn.ActiveSelf);
    }

    void ShowGun(string? gunID, bool isOpen)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun) return;
        mGunID = gun.ID;
        mHaveGunObj.SetActive(true);
        mEmptyGunObj.SetActive(false);
        mLockRoot.SetActive(!isOpen);
        mUnLockRoot.SetActive(isOpen);
        GunPictures.ShowGun(gun, mQualityBg, mGunIcon, mGunAptitudeIDIcon);
        mGunIcon.Color = Color.White.WithAlpha(isOpen ? 1 : LockedAlpha);
        if (!isOpen) Icons.Show("QualityImages/img_tongyong_daojudi0", mQualityBg);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        if (mIsEmpty) return;
        AudioManager.Instance.PlayDefaultClickSound();
        if (mIsChangeGun) mChangeItemCallBack?.Invoke(mGunID);
        else mChooseCallBack?.Invoke(mSlotIndex, mGunID, true);
    }

    [ButtonCall]
    public void ButtonDownWar()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mDownWarGunCallBack?.Invoke(mSlotIndex, mGunInfo);
    }
}
