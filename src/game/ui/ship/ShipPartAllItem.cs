namespace Dragonship.UI.Ship;

/// <summary>What the ship wears: three places, the parts for the chosen one, and whether they make a suit.</summary>
public sealed class ShipPartAllItem : Component
{
    const int LeastCells = 5;

    ShipPartItem[] mShipPartItems;
    ScrollView mChooseShipPartScroll;
    SceneObject mChooseShipPartItem, mChooseShipPartParent, mSuitLightObj, mNothingObj, mUpLvBtn, mMaxObj, mHideObj;
    Text mSuitTxt, mNameTxt, mDesTxt, mUpLvTxt;
    ReadyLook mUpLvLook, mEffectLook;

    /// <summary>What stands below the three places: the facilities, or the parts.</summary>
    SceneObject mBuildDownObj, mShipPartDownObj;

    /// <summary>To raise a part, and to put it together from its first pieces.</summary>
    string[] mUpLvWords;

    readonly List<ChooseShipPartItem> mChooseShipPartItems = [];
    Action<ShipPartType>? mClickAction1;
    ShipPartType mShipPartType;
    string mCurChooseShipPartID = "";
    int mCurChooseShipPartIndex;

    static UserModel Player => UserModel.Instance;

    /// <summary>The id of what is worn there, "" for nothing.</summary>
    public static string GetWorn(ShipPartType type) => Player.mNewWearShipPartInfos.GetValueOrDefault(type)?.partID ?? "";

    /// <summary>A part as it is now; one that the player has not found is at level 0.</summary>
    public static Static_ShipPart_t? GetRow(string? partID) =>
        StaticDataInterface.ShipPart.GetShipPartData(partID, Player.mNewShipPartInfos.GetValueOrDefault(partID ?? "")?.qualityLevel ?? 0);

    /// <param name="clickAct1">Turns to the page of the parts.</param>
    public void InitUpUI(Action<ShipPartType> clickAct1)
    {
        mClickAction1 = clickAct1;
        foreach (var item in mShipPartItems) item.Init(ClickAction1, ClickActio2);
    }

    /// <summary>A place was chosen among the facilities.</summary>
    public void ClickAction1(ShipPartType type)
    {
        mClickAction1?.Invoke(type);
        ClickActio2(type);
    }

    /// <summary>A place was chosen while the parts show already.</summary>
    public void ClickActio2(ShipPartType type)
    {
        mShipPartType = type;
        foreach (var item in mShipPartItems) item.SetLight(item.Type == type);
        InitDownUI(type);
    }

    /// <summary>1 on the page of the parts, 0 on that of the facilities.</summary>
    public void SetUpUIState(int state)
    {
        foreach (var item in mShipPartItems) item.mStateIndex = state;
    }

    /// <summary>Pieces of parts may have come, or a part has grown.</summary>
    public void Refresh()
    {
        foreach (var item in mChooseShipPartItems) item.Refresh();
        RefreshDownMsg();
    }

    /// <summary>Shows what is worn.</summary>
    public void RefreshUpUI()
    {
        foreach (var item in mShipPartItems) item.Refresh();
        var suit = StaticDataInterface.ShipPartSuit.ShipPartSuitData(GameFunction.GetShipPartSuitData()?.suitID);
        mSuitLightObj.SetActive(suit != null);
        mEffectLook.Show(suit != null);
        mSuitTxt.Value = suit?.Name ?? "无套装";
    }

    public void ResetLightState()
    {
        foreach (var item in mShipPartItems) item.SetLight(false);
    }

    public void ResetDownUiObj(bool isShipPart)
    {
        mShipPartDownObj.SetActive(isShipPart);
        mBuildDownObj.SetActive(!isShipPart);
    }

    /// <summary>Shows the parts for a place, with the worn one chosen.</summary>
    void InitDownUI(ShipPartType type)
    {
        List<string> parts = ["", .. StaticDataInterface.ShipPart.GetAllShipPartInfoByShipPartType((int)type).Select(part => part.PartID)];
        while (parts.Count < LeastCells) parts.Add("");
        while (mChooseShipPartItems.Count < parts.Count) mChooseShipPartItems.Add(mChooseShipPartItem.Instantiate(mChooseShipPartParent).GetComponent<ChooseShipPartItem>()!);
        for (var i = 0; i < mChooseShipPartItems.Count; i++)
        {
            mChooseShipPartItems[i].Object.SetActive(i < parts.Count);
            if (i < parts.Count) mChooseShipPartItems[i].Init(i, parts[i], type, ScrollViewShipPartClickCallBack);
        }
        ShowHidden();
        var worn = GetWorn(type);
        ScrollViewShipPartClickCallBack(Math.Max(0, parts.IndexOf(worn)), worn);
        Layouts.Rebuild(mChooseShipPartParent);
        mChooseShipPartScroll.Reveal(mChooseShipPartItems[mCurChooseShipPartIndex].Object);
    }

    void ScrollViewShipPartClickCallBack(int index, string partID)
    {
        (mCurChooseShipPartIndex, mCurChooseShipPartID) = (index, partID);
        for (var i = 0; i < mChooseShipPartItems.Count; i++) mChooseShipPartItems[i].SetLight(i == index);
        RefreshDownMsg();
    }

    void RefreshDownMsg()
    {
        var part = GetRow(mCurChooseShipPartID);
        mNothingObj.SetActive(part == null);
        mNameTxt.Value = part?.Name ?? "";
        // One that is still in pieces gives nothing; the player wants to know what it will give.
        var effect = part?.QualityLevel == 0 ? StaticDataInterface.ShipPart.GetShipPartData(part.PartID, 1) ?? part : part;
        mDesTxt.Value = effect?.Des.Replace("<0>", $"{GameFunction.GetPercent(effect.AttributeValue)}%") ?? "";
        var isLast = part != null && StaticDataInterface.ShipPartUpLevel.IsMaxLevel(part.QualityLevel);
        mMaxObj.SetActive(isLast);
        mUpLvBtn.SetActive(part != null && !isLast);
        mUpLvTxt.Value = mUpLvWords[part?.QualityLevel > 0 ? 0 : 1];
        if (part != null) mUpLvLook.Show(Player.mProps.GetValueOrDefault(part.PartID) >= StaticDataInterface.ShipPartUpLevel.GetLevelData(part.QualityLevel)?.Exp);
        RefreshUpUI();
    }

    void ShowHidden() => mHideObj.SetActive(Player.mNewWearShipPartInfos.GetValueOrDefault(mShipPartType)?.isHide == true);

    /// <summary>What the ship wears has changed, if the rules agreed.</summary>
    public static void RefreshShip(int result)
    {
        if (result == ApiHelper.Done) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_SHIP);
    }

    [ButtonCall]
    public void UpLvBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.UpLevelShipPart(mCurChooseShipPartID, result =>
        {
            if (result != ApiHelper.Done) return;
            AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
            if (Player.mNewShipPartInfos[mCurChooseShipPartID].qualityLevel == 1)
            {
                ApiHelper.WearShipPart(mCurChooseShipPartID, RefreshShip);
                Pointers.HasCome(mUpLvBtn); // from now on it raises the part
            }
            Refresh();
        });
    }

    /// <summary>The part goes on working but no longer shows, or shows again.</summary>
    [ButtonCall]
    public void HideAllEffectLookBtn()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.HideShipPartEffect(mShipPartType, !mHideObj.ActiveSelf, result =>
        {
            ShowHidden();
            RefreshShip(result);
        });
    }

    [ButtonCall]
    public void AllShipPartEffectMgsBtn()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GameFunction.GetShipPartSuitData() == null) DialogManager.Instance.AddTipDialog("无套装");
        else DialogManager.Instance.CreateDialog(Constant.ShipPartEffectDialog);
    }

    [ButtonCall]
    public void AllShipShowBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.CreateDialog(Constant.AllShipPartDialog);
    }

    [ButtonCall]
    public void GetShipPartFunctionBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        GameFunction.OpenGetFunctionDialog(GetPropType.ShipPart);
    }
}
