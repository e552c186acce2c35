/*
 * Changes the player's heroes, place in the voyage, shop boxes, draw counters and treasures
 * directly in the record. Nothing is stored from here: a change sets mDataIsChanged, and SaveData
 * skips a record without that mark. Hero edits share ChangeHero, and a won level goes through
 * EndBattle. Entering a new chapter also redraws the sea-map box, since its reward comes from the
 * shop row of mUnlockChapterID. That box must exist before it can be filled, which InitShopInfo or
 * OpenShopBox sees to.
 */
namespace Dragonship.Model;

// The crew, the way through the chapters, the shop and the treasures.
public sealed partial class UserModel
{
    // ---- crew

    public long AddMyHero(string heroID) => AddMyHero(new HeroBaseInfo { heroID = heroID, level = 1 });

    /// <summary>
    /// Takes heroID and level alone from heroInfo. The new uid is both the key and a field of the
    /// entry, so the two must stay equal.
    /// </summary>
    public long AddMyHero(HeroBaseInfo heroInfo)
    {
        var uid = NewId(mMyHeroInfos);
        mMyHeroInfos.Add(uid, new() { uid = uid, heroID = heroInfo.heroID, level = heroInfo.level, isNew = true });
        mDataIsChanged = true;
        return uid;
    }

    public void ChangeHeroIsNotNew(long uid) => ChangeHero(uid, hero => hero.isNew = false);

    public void RemoveMyHero(long uid)
    {
        mMyHeroInfos.Remove(uid);
        mDataIsChanged = true;
    }

    public void UpLevelHero(long uid, int addLevel) => ChangeHero(uid, hero => hero.level += addLevel);

    public void UpStarHero(long uid, string nextStarHeroID) => ChangeHero(uid, hero => hero.heroID = nextStarHeroID);

    /// <summary>
    /// An unknown uid changes nothing and leaves the record unmarked. The cache is cleared after
    /// the edit, so that nothing worked out from the old id or level lives on.
    /// </summary>
    void ChangeHero(long uid, Action<MyHeroInfo> change)
    {
        if (!mMyHeroInfos.TryGetValue(uid, out var hero)) return;
        change(hero);
        hero.ClearCacheData();
        mDataIsChanged = true;
    }

    // ---- chapters

    /// <summary>The last level of the last sea is won. The chapter then stands behind the table's end.</summary>
    public bool HasPassedAllChapters() => !StaticDataInterface.Chapter.GetAllDatas().ContainsKey(mUnlockChapterID);

    public void StartBattle(int chapterID) { }

    /// <summary>Opens the next level, or the next chapter after the last level.</summary>
    public void EndBattle(bool isWin)
    {
        var chapters = StaticDataInterface.Chapter.GetAllDatas();
        if (!isWin || !chapters.TryGetValue(mUnlockChapterID, out var chapter)) return;
        mDataIsChanged = true;
        // Levels 11, 12, 13 in the row: a win at 12 opens 13, a win at 13 falls through to the
        // next chapter. Counting up by one relies on levels without gaps.
        if (mUnlcokLevelID < CellLists.Numbers(chapter.BattleLevelID)[^1])
        {
            mUnlcokLevelID++;
            return;
        }
        mUnlockChapterID++;
        // Behind the last chapter there is no row: the raised number stays, which is what
        // HasPassedAllChapters looks for, and the level keeps its last value.
        if (!chapters.TryGetValue(mUnlockChapterID, out var next)) return;
        mUnlcokLevelID = CellLists.Numbers(next.BattleLevelID)[0];
        mChapterState = ChapterState.WaitEnd;
        mSailExplore = 0;
        InitShopSeaMapBox();
    }

    public void EndBattleState()
    {
        mChapterState = ChapterState.None;
        mDataIsChanged = true;
    }

    // ---- shop

    public void InitShopInfo()
    {
        // TryAdd succeeds just the first time, so a box from an older save keeps its reward when
        // CheckSafeData comes through here.
        if (mShopBoxInfos.TryAdd(ShopBoxType.SeaMap, new() { boxType = ShopBoxType.SeaMap })) InitShopSeaMapBox();
        mDataIsChanged = true;
    }

    /// <summary>Puts something else into the treasure-map box.</summary>
    public void InitShopSeaMapBox()
    {
        // Without a box or a shop row for the chapter the old reward stays. mDataIsChanged is left
        // to the caller.
        if (!mShopBoxInfos.TryGetValue(ShopBoxType.SeaMap, out var box) || StaticDataInterface.Shop.GetShopData(mUnlockChapterID) is not { } row) return;
        var types = CellLists.Numbers(row.Slot1RewardTypes);
        if (types.Count == 0) return;
        // One index serves three parallel lists: drawing 1 takes the second type, second id and
        // second count. The lists must therefore be equally long.
        var drawn = RandomHelper.RandomRange(0, types.Count);
        box.rewardType = (GoodsType)types[drawn];
        box.rewardID = CellLists.Texts(row.Slot1RewardIDs)[drawn];
        box.rewardCount = CellLists.Counts(row.Slot1RewardCounts)[drawn];
    }

    public void OpenShopBox(ShopBoxType boxType, int times)
    {
        mShopBoxInfos.TryAdd(boxType, new() { boxType = boxType });
        var box = mShopBoxInfos[boxType];
        box.times += times;
        box.downTime = boxType switch
        {
            ShopBoxType.Gold => Setting("ShopGoldAdsBoxCD"),
            ShopBoxType.SeaMap => Setting("ShopSeaMapAdsBoxCD"),
            ShopBoxType.Hero => Setting("ShopHeroAdsBoxCD"),
            _ => 0,
        };
        // Replaces the reward just opened, so whoever hands it out must read the box before
        // calling.
        if (boxType == ShopBoxType.SeaMap) InitShopSeaMapBox();
        AddDayData(Constant.KEY_SHOP_ADS_BOX_TIMES, true);
    }

    public void UpdateSeaMapAdCount(int count)
    {
        mSeaMapAdCount += count;
        AddDayData(Constant.KEY_SEAMAP_TIMES, true);
    }

    public void UpdateSeaMapDrop(string dropID) => AddOnce(mSeaMapDropIDs, dropID);

    public void DrawCardHeroOnce()
    {
        mDrawCardListHeroIndex++;
        mDataIsChanged = true;
    }

    public void DrawCardHeroMantisOnce(int quality)
    {
        mDrawCardHeroTimes[quality] = mDrawCardHeroTimes.GetValueOrDefault(quality) + 1;
        mDataIsChanged = true;
    }

    /// <summary>A hero came: the wait for this quality and all worse ones, which have higher numbers, begins anew.</summary>
    public void ClearDrawCardHeroMantisTimes(int quality)
    {
        // The keys are copied because the loop writes to the same map. Clearing 3 turns counts of
        // 5, 4 and 1 for qualities 2, 3 and 4 into 5, 0 and 0.
        foreach (var other in mDrawCardHeroTimes.Keys.ToArray())
            if (other >= quality) mDrawCardHeroTimes[other] = 0;
        mDataIsChanged = true;
    }

    public void AddShopHeroShareTimes(int times)
    {
        mShopHeroShareTimes += times;
        AddDayData(Constant.KEY_SHOP_HERO_BOX_SHARE_TIMES, true);
    }

    public void StartEntryHeroBadgeShop()
    {
        if (mHeroBadgeShopInfos.Count == 0) RefreshHeroBadgeShop();
        mDataIsChanged = true;
    }

    // ---- treasures

    public void AddTreasure(string treasureID)
    {
        mTreasureInfos.TryAdd(treasureID, new() { ID = treasureID, level = 1 });
        mDataIsChanged = true;
    }

    public void UpLevelTreasure(string treasureID)
    {
        // A treasure not yet owned is gained at level 1; this call does not raise it further.
        if (!mTreasureInfos.TryGetValue(treasureID, out var treasure))
        {
            AddTreasure(treasureID);
            return;
        }
        if (StaticDataInterface.TreasureUpLevel.IsMaxLevel(treasure.level)) return;
        treasure.level++;
        mDataIsChanged = true;
    }

    public void AddTreasureExp(string treasureID, int addExp)
    {
        var levels = StaticDataInterface.TreasureUpLevel;
        if (!mTreasureInfos.TryGetValue(treasureID, out var treasure) || levels.IsMaxLevel(treasure.level)) return;
        treasure.exp += addExp;
        // One gift can raise several levels. With 10 needed at level 1 and 20 at level 2, 35
        // leaves level 3 and 5 over. Reaching the highest level drops the rest. FixTreasureData
        // later turns what is left into props.
        while (levels.GetData(treasure.level) is { } row && treasure.exp >= row.Exp)
        {
            treasure.exp -= row.Exp;
            treasure.level++;
            if (!levels.IsMaxLevel(treasure.level)) continue;
            treasure.exp = 0;
            break;
        }
        mDataIsChanged = true;
    }
}
