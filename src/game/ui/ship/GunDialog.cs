namespace Dragonship.UI.Ship;

/// <summary>The ship's guns: each slot can be built and raised, change its gun, or swap it with the one on the other side.</summary>
public sealed partial class GunDialog : BaseDialog, IMessageHandler
{
    /// <summary>In the order of the slots.</summary>
    GunItem[] mGunItems;
    Button mExchangeGunBtn;
    SceneObject mUpLevelEffect;

    /// <summary>The top bar and the panel, each with the marks that it slides between.</summary>
    SceneObject mContentBg, mStarTran, mEndTran, mDownBgTran, mDownStartTran, mDownEndTran;
    SceneObject? mBgObj;

    readonly List<Figure> mUpSkeletonGList = [];
    int mSelectSlotIndex = 1;
    string mOnWarGunID = "";
    Sequence? motion;

    Slide[] Parts => [new(mContentBg, mStarTran, mEndTran), new(mDownBgTran, mDownStartTran, mDownEndTran)];

    static OrderedDictionary<int, GunInfo> Slots => UserModel.Instance.mGunSlotInfos;
    static void Tip(string text) => DialogManager.Instance.AddTipDialog(text);

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_REFRESH_SHIP_INFO, Constant.MSG_NOTIFY_REFRESH_GUN_RED }) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>The crew may finish a gun meanwhile, and what the player gets may pay for the next level. A swap of the sides has its own moment for this.</summary>
    public void MessageCallbackHandler(string route, object? msg)
    {
        if (mExchangeGunBtn.Interactable) RefreshAll();
    }

    protected override void OnStart()
    {
        OpenAnim();
        InitGun();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/GunDialog/DebugButtons.prefab", Object);
    }

    /// <summary>Shows all slots afresh; the chosen one stays chosen.</summary>
    public void InitGun()
    {
        for (var i = 0; i < mGunItems.Length; i++)
        {
            mGunItems[i].Init(i + 1, OnSelectGunItem, DownWarGun);
            mGunItems[i].DownWarBtnState(isChanging);
        }
        OnSelectGunItem(mSelectSlotIndex, Slots.GetValueOrDefault(mSelectSlotIndex)?.gunID ?? "", isClick: false);
    }

    public void RefreshAll() => InitGun();

    void OnSelectGunItem(int slotIndex, string gunID, bool isClick)
    {
        if (!Slots.TryGetValue(slotIndex, out var slot))
        {
            if (isClick && StaticDataInterface.ShipData.GetShipDataByGunCount(slotIndex) is { } ship) Tip($"船只类型达到{ship.Name}解锁");
        }
        else if (isChanging && slot.gunLevel == 0) Tip("请先建造该火炮");
        else Select(slotIndex, gunID);
    }

    void Select(int slotIndex, string gunID)
    {
        (mSelectSlotIndex, mOnWarGunID) = (slotIndex, gunID);
        foreach (var item in mGunItems) item.ShowSelectFlag(slotIndex);
        mNewGunItemMsg1.Init(slotIndex, gunID);
        if (isChanging) UpDataGunPower(slotIndex, mSelectChangeGunID);
        else
        {
            UpdateGunDes(gunID);
            ShowGunAttributeInfo(gunID);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "build" when BuildingSites.OpenGun(mSelectSlotIndex): DialogManager.Instance.DestroyDialog(this); break;
            case "UpGunLevel" or "noUp" when BuildingSites.CanRaiseGun(mSelectSlotIndex): ApiHelper.UpLevelGunSlot(mSelectSlotIndex, OnLevelUp); break;
            case "maxLevel": Tip("已达最大等级"); break;
            case "noEnough" when RunningManager.Instance.UserGroup == 1: Tip("材料不足"); break;
            case "noEnough": GameFunction.OpenGetFunctionDialog(GetPropType.Gold); break;
            case "ChangeGun": EnterChange(); break;
            case "UpGun": LeaveChange(); break;
            case "onWarGun": Mount(mSelectSlotIndex, mSelectChangeGunID); break;
            case "onWarGunBack": Tip("火炮已上阵"); break;
            case "exchangeGun": ExchangeGun(); break;
            case "MoreDes": ShowMore(); break;
            case "Back": LeaveMore(); break;
            case "Close": CloseAnim(); break;
        }
    }

    public void OpenAnim() => motion = Slide.In(Parts);

    public void CloseAnim()
    {
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CLICK_NEW_GUN);
        mBgObj?.SetActive(false);
        motion?.Kill();
        motion = Slide.Close(this, Parts);
    }

    void OnLevelUp(int result)
    {
        if (result != ApiHelper.Done) return;
        Tip("升级成功");
        AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
        InitGun();
        PlayUpLevelAnim();
    }

    // Quick taps shine together, in front of all cells.
    void PlayUpLevelAnim()
    {
        var shine = mUpSkeletonGList.FindLast(effect => !effect.Object.ActiveSelf);
        if (shine == null) mUpSkeletonGList.Add(shine = mUpLevelEffect.Instantiate(Object).GetComponent<Figure>()!);
        shine.Object.SetActive(true);
        shine.Object.Position = new(mGunItems[mSelectSlotIndex - 1].mSkeletonGTran.Rect!.WorldCenter, 0);
        shine.Play("animation", false);
        shine.OnceCompleted(() => shine.Object.SetActive(false));
    }

    /// <summary>Swaps the guns of the upper and the lower side. They change while their cells are small.</summary>
    void ExchangeGun()
    {
        const float away = 0.1f, back = 0.2f, settle = 0.1f;
        mExchangeGunBtn.Interactable = false;
        var swap = new Sequence().Interval(away + back + settle).EndWith(this);
        ApiHelper.ExchangeGunRack(changed =>
        {
            foreach (var slot in changed)
            {
                var cell = mGunItems[slot - 1].Object;
                swap.Insert(0, cell.TweenScale(0.2f, away)).Insert(away, cell.TweenScale(1.1f, back)).Insert(away + back, cell.TweenScale(1, settle));
            }
        });
        swap.Call(away, InitGun).OnEnd(() =>
        {
            Tip("上弦炮、下弦炮交换成功");
            mExchangeGunBtn.Interactable = true;
            InitGun();
        });
    }

    /// <summary>Raises one slot or all as high as they go now; only with the debug tool.</summary>
    [ButtonCall("GMUpLevelGunSlot")]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        var isAll = name == "GMUpLevelAllGunSlot";
        foreach (var slot in isAll ? Slots.Keys.ToArray() : [mSelectSlotIndex]) GMUpLevelGunSlot(slot);
        Tip(isAll ? "GM升级到所有火炮槽位最大等级" : "GM升级到最大等级");
        InitGun();
    }

    static void GMUpLevelGunSlot(int slotIndex)
    {
        var result = ApiHelper.Done;
        while (result == ApiHelper.Done) ApiHelper.UpLevelGunSlot(slotIndex, answer => result = answer);
    }
}
