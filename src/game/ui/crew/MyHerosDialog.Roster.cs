/*
 * Sorts the crew roster and draws it with reused cells. A tab click picks a sort type, SortRoster
 * builds a newly ordered list, and the scroll controller refills its cells from that list through
 * CreateUIItems and UpdateItem. A cell's number and a hero's place in the data are different
 * things: mHeroUiItemList holds the cells in order of creation, mHeroStaticDataList the heroes in
 * order of display. The selection is kept as a place in the data, so it outlives the reuse of a
 * cell.
 */
using System.Numerics;

namespace Dragonship.UI.Crew;

// The list of all, friends first, in the order that the player wants.
public sealed partial class MyHerosDialog
{
    /// <summary>
    /// The order of the values matters, because a tab's index plus one is cast to this type: tab 0
    /// gives ScorePower, tab 3 gives StarPower. None holds until the first sort, so that tab 0
    /// counts as a change too.
    /// </summary>
    public enum AttrSortType { None, ScorePower, QualityPower, LvPower, StarPower }

    /// <summary>The list looks full from the start.</summary>
    const int mSmallCount = 16;

    /// <summary>
    /// Used for the layout and for the timing in PopIn, so both agree on what a line is.
    /// </summary>
    const int EachLine = 4;
    const int BottomSpace = 400;
    const float PopTime = 0.15f;
    const float HomingTime = 0.2f;

    /// <summary>Nearer to its top than this the list is at home.</summary>
    const float HomeRange = 5;

    TabWidgetController widgetControllerAttr;
    ReuseScrollRectCtrl mScrollCtrl;
    SceneObject mHeroPrefab, mScrollRoot;
    Vector2 mItemGrap = new(10, 10);

    readonly List<HeroUIItem> mHeroUiItemList = [];

    /// <summary>The first star of everybody.</summary>
    List<Static_Hero_t> mHeroStaticDataList = [];
    AttrSortType mCurAttrSortType;

    /// <summary>How many of them the player knew when the list was sorted.</summary>
    int sortedFriends;

    /// <summary>The chosen place in the list, whoever stands there.</summary>
    int mSelectDataIndex = -1;
    Sequence? mSequeue;

    ScrollView mScrollRect => mScrollCtrl.GetComponent<ScrollView>()!;
    UiRect mContentRect => mScrollRoot.Rect!;

    /// <summary>
    /// Darkens all cells first, since the old choice may sit in any of them. A place outside the
    /// data, such as -1 or an empty filler, leaves none lit.
    /// </summary>
    void Choose(int dataIndex)
    {
        mSelectDataIndex = dataIndex;
        foreach (var cell in mHeroUiItemList) cell.SetChooseLightObj(false);
        // Cells repeat through the data, so the remainder finds the cell: with 24 cells, place 30
        // is looked for in cell 6. The cells must exist by now, or the remainder divides by zero.
        if (dataIndex >= 0 && dataIndex < mHeroStaticDataList.Count) mHeroUiItemList[dataIndex % mHeroUiItemList.Count].SetChooseLightObj(dataIndex);
    }

    // ---- order

    void TabWeightCallBackAttr(int clickIndex)
    {
        // A second click on the same tab would sort and animate for nothing.
        if (clickIndex + 1 == (int)mCurAttrSortType) return;
        mCurAttrSortType = (AttrSortType)(clickIndex + 1);
        SortRoster();
        mScrollCtrl.RefreshScroll(-1);
        PopIn();
    }

    /// <summary>
    /// Splits the rows by whether the player has the hero, sorts each half by itself and joins
    /// them, friends first. The result is a new list, so the one that came from the static data
    /// keeps its order. UpMsg counts on friends standing first: a friend then has the same index in
    /// its filtered list as here.
    /// </summary>
    void SortRoster()
    {
        var groups = mHeroStaticDataList.ToLookup(row => GameFunction.IsAlreadyHasHero(row.HeroTypeID));
        var friends = Sort(groups[true], isHave: true);
        // False sorts before true, so the idle come before those at work. OrderBy is stable, which
        // keeps the chosen order inside both groups.
        if (mEntryType == EntryType.Cabin) friends = friends.OrderBy(row => GameFunction.HeroIsOnShipBuild(GetHeroInfo(row.ID)?.uid ?? -1));
        mHeroStaticDataList = [.. friends, .. Sort(groups[false], isHave: false)];
        sortedFriends = UserModel.Instance.mMyHeroInfos.Count;
    }

    /// <summary>
    /// Score breaks ties, except when it leads; then quality does. Quality sorts upwards, so the
    /// smaller number stands first, while score, level and star sort downwards. None falls to the
    /// star order.
    /// </summary>
    IEnumerable<Static_Hero_t> Sort(IEnumerable<Static_Hero_t> rows, bool isHave) => mCurAttrSortType switch
    {
        AttrSortType.ScorePower => rows.OrderByDescending(row => GetHeroScore(row.ID, isHave)).ThenBy(row => GetQuality(row.ID, isHave)),
        AttrSortType.QualityPower => rows.OrderBy(row => GetQuality(row.ID, isHave)).ThenByDescending(row => GetHeroScore(row.ID, isHave)),
        AttrSortType.LvPower => rows.OrderByDescending(row => GetLv(row.ID, isHave)).ThenByDescending(row => GetHeroScore(row.ID, isHave)),
        _ => rows.OrderByDescending(row => GetStar(row.ID, isHave)).ThenByDescending(row => GetHeroScore(row.ID, isHave)),
    };

    static MyHeroInfo? GetHeroInfo(string heroID) => StaticDataInterface.Hero.GetData(heroID) is { } row ? GameFunction.GetMyHero(row.HeroTypeID) : null;

    /// <summary>A friend counts with the star that it has now.</summary>
    static Static_Hero_t? GetRow(string ID, bool isHave) => StaticDataInterface.Hero.GetData(isHave ? GetHeroInfo(ID)?.heroID : ID);

    /// <summary>
    /// A friend is scored by its real state, a stranger by its row at level 1.
    /// </summary>
    static float GetHeroScore(string ID, bool isHave) => isHave ? GetHeroInfo(ID) is { } hero ? GameFunction.GetHeroPower(hero) : 0 : GameFunction.GetHeroPower(ID, 1);
    static int GetQuality(string ID, bool isHave) => GetRow(ID, isHave)?.Quality ?? (int)QualityType.Q107;
    /// <summary>
    /// Strangers all get -1, so in the level order they tie and their score decides.
    /// </summary>
    static int GetLv(string ID, bool isHave) => isHave ? GetHeroInfo(ID)?.level ?? 1 : -1;
    static int GetStar(string ID, bool isHave) => GetRow(ID, isHave)?.Star ?? 1;

    static string GetHeroTypeID(long heroUid) => StaticDataInterface.Hero.GetData(UserModel.Instance.mMyHeroInfos.GetValueOrDefault(heroUid)?.heroID)?.HeroTypeID ?? "";

    // ---- the list

    public Vector2 GetItemSize() => mHeroPrefab.Rect!.Size;
    public Vector2 GetItemGap() => mItemGrap;
    /// <summary>
    /// Fills up with empty places: 10 heroes still give 16, and UpdateItem has to cope with places
    /// 10 to 15.
    /// </summary>
    public int GetAllDataCount() => Math.Max(mHeroStaticDataList.Count, mSmallCount);
    public int GetEachLineCount() => EachLine;
    public int GetTopSpace() => 0;
    public int GetBottomSpace() => BottomSpace;

    /// <summary>
    /// Adds each cell to mHeroUiItemList in the same order as to the answer, because UpdateItem
    /// finds a cell again by that index.
    /// </summary>
    public List<SceneObject> CreateUIItems(int count)
    {
        var made = new List<SceneObject>();
        for (; count > 0; count--)
        {
            var cell = mHeroPrefab.Instantiate(mScrollRoot);
            mHeroUiItemList.Add(cell.GetComponent<HeroUIItem>()!);
            made.Add(cell);
        }
        return made;
    }

    public void UpdateItem(int itemIndex, int dataIndex)
    {
        var cell = mHeroUiItemList[itemIndex];
        var isSomebody = dataIndex < mHeroStaticDataList.Count;
        cell.SetNoData(isSomebody);
        if (isSomebody) cell.Init(mHeroStaticDataList[dataIndex].ID, dataIndex, MantisWidgetClick);
        // Set on each refill, as a reused cell may still carry the light of the hero it showed
        // before.
        cell.SetChooseLightObj(isSomebody && dataIndex == mSelectDataIndex);
    }

    /// <summary>The cells grow line by line.</summary>
    void PopIn()
    {
        // Ends a run that is still going, or two sequences would scale the same cells.
        mSequeue?.Kill();
        mSequeue = new Sequence().EndWith(this);
        for (var i = 0; i < mHeroUiItemList.Count; i++)
        {
            var cell = mHeroUiItemList[i].Object;
            cell.LocalScale = new(0);
            // Whole-number division gives the line: cells 0 to 3 start at 0 s, 4 to 7 at 0.15 s, 8
            // to 11 at 0.3 s.
            mSequeue.Insert(i / EachLine * PopTime, cell.TweenScale(1, PopTime).With(Ease.OutBack));
        }
    }

    /// <summary>Brings the list back to its top.</summary>
    public void ResetHoming()
    {
        if (mContentRect.AnchoredPosition.Y < HomeRange) return;
        // Finishes the growing first, so no cell is left half-sized while the list moves.
        mSequeue?.Complete();
        Tween.Value(mScrollRect.Position.Y, 1, HomingTime, y => mScrollRect.Position = new(0, y)).With(Ease.Linear).EndWith(this);
    }
}
