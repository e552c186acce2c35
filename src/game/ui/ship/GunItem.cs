namespace Dragonship.UI.Ship;

/// <summary>A gun's cell: one of the ship's slots, or a gun to choose for a slot.</summary>
public sealed class GunItem : Component, IMessageHandler
{
    const float LockedAlpha = 0.35f, EmptyAlpha = 0.4f;

    Image mGround, mQualityBg, mGunIcon, mGunAptitudeIDIcon;
    Text mGunLevel, mOnWarCount;
    SceneObject mHaveGunObj, mOnWarCountObj, mLockRoot, mGunRed, mGunChooseLight, mDownWarGunBtn;

    bool mIsChangeGun;
    Action<GunItem>? mChooseCallBack, mDownWarGunCallBack;

    /// <summary>The number of a slot, from 1.</summary>
    public int SlotIndex { get; private set; }
    public string GunID { get; private set; } = "";

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_GUN_RED, this);
        MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => SetGunRed();

    // ---- a slot

    public void Init(int slotIndex, Action<GunItem> callBack, Action<GunItem> downWarGunCallBack)
    {
        (SlotIndex, mChooseCallBack, mDownWarGunCallBack) = (slotIndex, callBack, downWarGunCallBack);
        var slot = UserModel.Instance.mGunSlotInfos.GetValueOrDefault(slotIndex);
        ShowGun(slot?.gunID ?? StaticDataInterface.GunType.GetStartGunTypeData()?.ID, slot != null);
        mGunLevel.Value = slot == null ? "未开放" : $"Lv.{slot.gunLevel}";
        SetGunRed();
    }

    /// <summary>Shows or hides the button that takes the gun down; a slot that the ship does not have has none.</summary>
    public void DownWarBtnState(bool isOpen) => mDownWarGunBtn.SetActive(isOpen && UserModel.Instance.mGunSlotInfos.ContainsKey(SlotIndex));

    // ---- a gun to choose

    public void InitChangeGun(string gunID, Action<GunItem> callBack)
    {
        (mIsChangeGun, mChooseCallBack) = (true, callBack);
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
        (mIsChangeGun, mChooseCallBack, GunID) = (true, null, "");
        mHaveGunObj.SetActive(false);
        mGround.Color = Color.White.WithAlpha(EmptyAlpha);
        mGunRed.SetActive(false);
        ShowSelectFlag(false);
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

    public void ShowSelectFlag(bool isSelected) => mGunChooseLight.SetActive(isSelected);

    /// <summary>A slot calls when it can go up a level, a gun while it is new.</summary>
    public void SetGunRed() =>
        mGunRed.SetActive(mIsChangeGun ? UserModel.Instance.mNewGunRedIds.GetValueOrDefault(GunID) : GameFunction.GunIsUp(SlotIndex, false));

    void ShowGun(string? gunID, bool isOpen)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun) return;
        GunID = gun.ID;
        mHaveGunObj.SetActive(true);
        mGround.Color = Color.White;
        mLockRoot.SetActive(!isOpen);
        GunPictures.ShowGun(gun, mQualityBg, mGunIcon, mGunAptitudeIDIcon);
        mGunIcon.Color = Color.White.WithAlpha(isOpen ? 1 : LockedAlpha);
        if (isOpen) return;
        GunPictures.Show("QualityImages/img_tongyong_daojudi0", mQualityBg);
        mGunAptitudeIDIcon.Object.SetActive(false);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        if (mChooseCallBack == null) return;
        AudioManager.Instance.PlayDefaultClickSound();
        mChooseCallBack(this);
    }

    [ButtonCall]
    public void ButtonDownWar()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mDownWarGunCallBack?.Invoke(this);
    }
}
