/*
 * Runs the crew dialog for the deck, for one cabin or for a task. OnStart reads what the caller
 * passed, shows the matching panels, picks a first hero and draws who is on duty. A click on a
 * roster cell arrives in MantisWidgetClick, which marks the place and swaps the roster for the
 * UpMsg panel; that panel calls back to redraw the duty display or to return to the roster. The
 * refresh methods choose between deck and cabin by mEntryType, so ReadParameters has to run before
 * them.
 */
namespace Dragonship.UI.Crew;

/// <summary>The crew: who works on deck or in a cabin, everybody whom the player knows or could meet, and one of them in full.</summary>
public sealed partial class MyHerosDialog : BaseDialog, IReuseScrollRect
{
    SceneObject mDeckHeroOnWarItemsObj, mDeckMsgPanelObj, mCabinHeroOnWarItemsObj, mCabinMsgPanelObj;
    HeroUpOnWarItem[] mHeroUpOnWarItems;
    CabinHeroOnWarItem[] mCabinHeroOnWarItems;
    CabinMsgPanel mCabinMsgPanel;

    /// <summary>How many are on deck; their talents, and what each is worth there.</summary>
    Text mDeckMembersTxt;
    /// <summary>
    /// Six texts: the first three take the talents' values, the next three their effects in
    /// percent.
    /// </summary>
    Text[] mAttrTxts;

    /// <summary>The roster and the one who is shown in full, each with the buttons below it.</summary>
    SceneObject mContentViewBgObj, mContentViewBgDownObj, mHeroMsgPanelObj, mHeroMsgPanelDownObj;
    UpMsg mHeroMsgPanel;
    Text mAllCountTxt;

    /// <summary>
    /// Also changes the sorting: only for Cabin does SortRoster put the idle friends first.
    /// </summary>
    EntryType mEntryType = EntryType.Normal;
    ShipBuildType mShipBuildType;
    Action? mOnWarCallBack;
    /// <summary>
    /// Compared with HeroTypeID in SelectDefault, so it must hold a type and not the ID of a single
    /// star.
    /// </summary>
    string mDefaultHeroTypeID = "";

    /// <summary>Somebody is chosen from the start, without being shown in full.</summary>
    bool mIsFirstEntry = true;

    /// <summary>
    /// The order counts. The list is loaded before the scroll controller gets this dialog as its
    /// source, since GetAllDataCount reads it, and the parameters are read before anything sorts or
    /// selects.
    /// </summary>
    protected override void OnStart()
    {
        mHeroStaticDataList = StaticDataInterface.Hero.GetAllDatas();
        widgetControllerAttr.Init(TabWeightCallBackAttr);
        mScrollCtrl.InitComponent(this);
        ReadParameters();
        var isCabin = mEntryType == EntryType.Cabin;
        mDeckHeroOnWarItemsObj.SetActive(!isCabin);
        mDeckMsgPanelObj.SetActive(!isCabin);
        mCabinHeroOnWarItemsObj.SetActive(isCabin);
        mCabinMsgPanelObj.SetActive(isCabin);
        SelectDefault();
        if (mEntryType != EntryType.Task) widgetControllerAttr.RefreshButton(0);
        RefreshOnWarAboutMsg();
        PopIn();
    }

    // The shop or a stop of the voyage that lay over the roster may have brought somebody aboard.
    protected override void LookAgain(bool isNewDay)
    {
        // Compares counts only, so a new friend causes a new sort, but a changed level or star
        // does not. Sorting comes before RefreshScroll, which would otherwise draw the old order.
        if (sortedFriends != UserModel.Instance.mMyHeroInfos.Count) SortRoster();
        RefreshOnWarAboutMsg();
        mScrollCtrl.RefreshScroll(-1);
    }

    void ReadParameters()
    {
        // A missing parameter, or one of another type, gives Normal.
        mEntryType = GetParameter("Type") is EntryType type ? type : EntryType.Normal;
        if (mEntryType == EntryType.Task)
        {
            // The parameter is called heroID, yet its value is matched against HeroTypeID.
            mDefaultHeroTypeID = GetParameter<string>("heroID") ?? "";
            // Lets the very first selection open the full panel, so a task leads straight to its
            // hero.
            mIsFirstEntry = false;
        }
        if (mEntryType != EntryType.Cabin) return;
        // Here the caller names an owned hero by uid, which is turned into its type for the
        // search.
        if (GetParameter("heroUid") is long uid) mDefaultHeroTypeID = GetHeroTypeID(uid);
        mShipBuildType = GetParameter<ShipBuildType>("shipBuildType");
        mOnWarCallBack = GetParameter<Action>("onWarCallBack");
    }

    /// <summary>
    /// For a cabin or a task, the tab is set before the search, because the index found has to
    /// belong to the sorted list. A hero that isn't found gives -1, which Max turns into place 0.
    /// Otherwise place 0 is chosen, whoever the later sort puts there.
    /// </summary>
    void SelectDefault()
    {
        var index = 0;
        if (mEntryType is EntryType.Cabin or EntryType.Task)
        {
            widgetControllerAttr.RefreshButton(0);
            index = Math.Max(0, mHeroStaticDataList.FindIndex(row => row.HeroTypeID == mDefaultHeroTypeID));
        }
        MantisWidgetClick("", index);
    }

    /// <summary>
    /// The caller's callback runs before the closing animation starts, so what lies below can be up
    /// to date when it is seen again.
    /// </summary>
    [ButtonCall]
    public void ButtonClick(string parameter)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (parameter != "close") return;
        mOnWarCallBack?.Invoke();
        GetComponent<DialogActionDoMoveY>()!.CloseAnim(this);
    }

    // ---- the roster or one of the crew

    void MantisWidgetClick(string ID, int dataIndex)
    {
        // Choosing comes first, since ShowHeroMsgPanel passes mSelectDataIndex on. The first call
        // normally stops at the mark; each later one opens the panel.
        Choose(dataIndex);
        if (!mIsFirstEntry) ShowHeroMsgPanel();
        mIsFirstEntry = false;
    }

    void ShowHeroMsgPanel()
    {
        ShowPage(isRoster: false);
        // Hands over the current list itself along with two callbacks: one after a change of
        // level, star or duty, the other for closing with the last index shown.
        mHeroMsgPanel.Init(mSelectDataIndex, mShipBuildType, mHeroStaticDataList, RefreshOnWarAboutMsg, ShowAllHeroPanel);
    }

    void ShowAllHeroPanel(int selectIndex)
    {
        ShowPage(isRoster: true);
        // Set before the refresh, because UpdateItem reads it to light the cell of the hero last
        // viewed.
        mSelectDataIndex = selectIndex;
        mScrollCtrl.RefreshScroll(-1);
    }

    void ShowPage(bool isRoster)
    {
        mContentViewBgObj.SetActive(isRoster);
        mContentViewBgDownObj.SetActive(isRoster);
        mHeroMsgPanelObj.SetActive(!isRoster);
        mHeroMsgPanelDownObj.SetActive(!isRoster);
    }

    // ---- who is on duty

    void RefreshOnWarAboutMsg()
    {
        mAllCountTxt.Value = $"已结识 {UserModel.Instance.mMyHeroInfos.Count}/{mHeroStaticDataList.Count}";
        RefreshHeroOnWarItems();
        RefreshMsgPanel();
    }

    /// <summary>Somebody was sent away from his place.</summary>
    void RefreshMsgOnWarAbout(long uid)
    {
        // UpMsg ignores the call unless it is about the hero it shows, so any uid may be passed.
        mHeroMsgPanel.RefreshOnWarState(uid);
        RefreshHeroOnWarItems();
        mScrollCtrl.RefreshScroll(-1);
    }

    void RefreshHeroOnWarItems()
    {
        if (mEntryType != EntryType.Cabin)
        {
            // Slots are numbered from 1, the array from 0.
            for (var i = 0; i < mHeroUpOnWarItems.Length; i++) mHeroUpOnWarItems[i].Init(i + 1, RefreshMsgPanel, RefreshMsgOnWarAbout);
            return;
        }
        var most = StaticDataInterface.ShipBuild.GetMaxOnWarHeroCount((int)mShipBuildType);
        for (var i = 0; i < mCabinHeroOnWarItems.Length; i++)
        {
            // With room for 2, only the cells 0 and 1 are shown; the hidden ones are still
            // initialised.
            mCabinHeroOnWarItems[i].Object.SetActive(i < most);
            mCabinHeroOnWarItems[i].Init(i + 1, mShipBuildType, RefreshMsgPanel, RefreshMsgOnWarAbout);
        }
    }

    void RefreshMsgPanel()
    {
        if (mEntryType == EntryType.Cabin)
        {
            mCabinMsgPanel.Refresh(mShipBuildType);
            return;
        }
        // Heroes on deck now, against the slots that are open.
        mDeckMembersTxt.Value = $"{GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck).Count}/{HeroUpOnWarItem.GetOpenCount()}";
        for (var i = 0; i < 3; i++)
        {
            // Talents count from 1: i = 0 is talent 1, with its value in text 0 and its effect in
            // text 3.
            var talent = (JobNeedAttrType)(i + 1);
            mAttrTxts[i].Value = $"{MathF.Floor(GameFunction.GetAOnWarCanbinHeroAttribute(ShipBuildType.Deck, talent))}";
            mAttrTxts[i + 3].Value = $"+{GameFunction.GetPercent(GameFunction.GetAOnWarCabinHeroEffectAttribute(ShipBuildType.Deck, talent))}%";
        }
    }
}
