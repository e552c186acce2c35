/*
 * Keeps the ship's facilities, who and what works in them, and the parts it wears. Facilities come
 * from the table row of mShipStage through InitShipBuildInfo, and most other calls on an unknown
 * facility do nothing, so that must run first. Heroes and collectibles are stored once and
 * referred to by uid from the facilities, which is why moving or selling one walks through all
 * facilities. A collectible's slot goes from None to Pending to Completed and back to None.
 */
namespace Dragonship.Model;

// Facilities, the crew at work, collectibles and ship parts.
public sealed partial class UserModel
{
    /// <summary>
    /// Added by each activation on top of what is left: activating with 20 remaining gives 80.
    /// </summary>
    const int BufSeconds = 60;

    // ---- facilities

    /// <summary>Adds what the stage of the ship has and the player does not know yet.</summary>
    public void InitShipBuildInfo()
    {
        // Reads the row of the present stage alone. TryAdd leaves known facilities with their
        // level and crew, so this can run again on load and after each promotion.
        foreach (var type in CellLists.Numbers(StaticDataInterface.ShipData.GetShipData(mShipStage)?.UnlockBuildIDs))
            mShipBuildInfos.TryAdd((ShipBuildType)type, new() { buildTypeID = (ShipBuildType)type });
        mDataIsChanged = true;
    }

    public void ShipUpStage()
    {
        // The stage must rise first, because InitShipBuildInfo picks its row by mShipStage.
        mShipStage++;
        InitGunInfo();
        InitShipBuildInfo();
        InitShipStageTaskInfo();
    }

    public void StartUpLevelShipBuild(ShipBuildType buildType)
    {
        if (!mShipBuildInfos.TryGetValue(buildType, out var facility)) return;
        facility.buildStatus = TaskStatus.Pending;
        mDataIsChanged = true;
    }

    public void UpLevelShipBuild(ShipBuildType buildType)
    {
        if (!mShipBuildInfos.TryGetValue(buildType, out var facility)) return;
        facility.buildLevel++;
        facility.buildStatus = TaskStatus.None;
        mDataIsChanged = true;
    }

    /// <summary>Sends a hero to work here, away from wherever the hero worked.</summary>
    public void ShipBuildOnWarHero(ShipBuildType buildType, long heroUID)
    {
        // Checked before the hero is taken off the old post, so a facility that does not exist
        // costs nobody their work.
        if (!mShipBuildInfos.TryGetValue(buildType, out var facility) || facility.heroUIDs.Contains(heroUID)) return;
        // Keeps a hero in one facility at most. It also sets mDataIsChanged, which this method
        // does not do itself.
        ShipBuildOffWarHero(heroUID);
        facility.heroUIDs.Add(heroUID);
    }

    public void ShipBuildOffWarHero(long heroUID)
    {
        // Stopping at the first match is enough as long as heroes are posted through
        // ShipBuildOnWarHero. A hero without work changes nothing here, yet the record is marked.
        mShipBuildInfos.Values.FirstOrDefault(facility => facility.heroUIDs.Contains(heroUID))?.heroUIDs.Remove(heroUID);
        mDataIsChanged = true;
    }

    public void ActivateShipBuildBuf(ShipBuildType buildType)
    {
        mShipBuildBuf.TryAdd(buildType, new() { buildTypeID = buildType });
        mShipBuildBuf[buildType].bufDownTime += BufSeconds;
        mShipBuildBuf[buildType].times++;
        mDataIsChanged = true;
    }

    public bool IsShipBuildSpedUp(ShipBuildType buildType) => mShipBuildBuf.GetValueOrDefault(buildType) is { bufDownTime: > 0 };

    public void UpdateCabinBuildMultSpeedAdCount(int count)
    {
        mCabinBuildMultSpeedAdCount += count;
        AddDayData(Constant.KEY_CABINBUILD_MULT_SPEED, true);
    }

    // ---- collectibles

    public long AddCollections(string collectionID, int collectionLevel)
    {
        var uid = NewId(mCollectInfos);
        mCollectInfos.Add(uid, new() { uid = uid, collectID = collectionID, collectLv = collectionLevel });
        mDataIsChanged = true;
        return uid;
    }

    /// <summary>Lets a collectible go; where it stood comes the best one that is free.</summary>
    public void SellCollection(long collectUID)
    {
        // Removed before the slots are refilled, so the search for a replacement runs on a
        // collection without it. The slot's status and time are left alone.
        if (!mCollectInfos.Remove(collectUID)) return;
        foreach (var facility in mShipBuildInfos.Values)
            foreach (var slot in facility.collectiblesSlotInfos.Values)
                if (slot.collectUID == collectUID) slot.collectUID = GameFunction.GetFirstCollectUID(facility.buildTypeID);
        mDataIsChanged = true;
    }

    /// <summary>Puts a collectible into a place and takes it out of every idle one.</summary>
    public void ShipBuildOnWearCollection(ShipBuildType buildType, int slotIndex, long collectUID)
    {
        if (!mShipBuildInfos.TryGetValue(buildType, out var target)) return;
        // Takes it out before putting it in, so placing it again where it already stands works
        // too. Moving 7 from idle slot 0 to slot 1 leaves -1 in slot 0. A slot that is Pending or
        // Completed keeps its collectible.
        foreach (var facility in mShipBuildInfos.Values)
            foreach (var slot in facility.collectiblesSlotInfos.Values)
                if (slot.makeStatus == TaskStatus.None && slot.collectUID == collectUID) slot.collectUID = -1;
        target.collectiblesSlotInfos.TryAdd(slotIndex, new() { slotIndex = slotIndex });
        target.collectiblesSlotInfos[slotIndex].collectUID = collectUID;
        mDataIsChanged = true;
    }

    public void ShipBuildCollectiblesStartMake(ShipBuildType buildType, int slotIndex)
    {
        // Needs an existing slot that holds an owned collectible; a slot with -1 or a sold uid
        // stops here.
        if (GetSlot(buildType, slotIndex) is not { } slot || !mCollectInfos.TryGetValue(slot.collectUID, out var collectible)) return;
        if (StaticDataInterface.Collectibles.GetCollectibles(collectible.collectID) == null) return;
        slot.downTime = GameFunction.GetCabinCollectionNeedTime(buildType, collectible.collectID);
        slot.makeStatus = TaskStatus.Pending;
        mDataIsChanged = true;
    }

    public void ShipBuildCollectiblesEndMake(ShipBuildType buildType, int slotIndex)
    {
        // Nothing but a Completed slot goes back to None. It keeps its collectible, so work can
        // start again without placing it anew.
        if (GetSlot(buildType, slotIndex) is not { makeStatus: TaskStatus.Completed } slot) return;
        slot.makeStatus = TaskStatus.None;
        mDataIsChanged = true;
    }

    public void ShipBuildCollectiblesAddSpeedMake(ShipBuildType buildType, int slotIndex, long downTime)
    {
        if (GetSlot(buildType, slotIndex) is not { } slot) return;
        // The time is the new remainder, not an amount to take off: passing 30 leaves 30, passing
        // 0 completes the work at once.
        slot.downTime = downTime;
        if (downTime < 1) slot.makeStatus = TaskStatus.Completed;
        mDataIsChanged = true;
    }

    /// <summary>
    /// Gives null for an unknown facility or slot and creates neither, unlike
    /// ShipBuildOnWearCollection.
    /// </summary>
    CollectiblesSlotInfo? GetSlot(ShipBuildType buildType, int slotIndex) =>
        mShipBuildInfos.GetValueOrDefault(buildType)?.collectiblesSlotInfos.GetValueOrDefault(slotIndex);

    // ---- ship parts

    public void UpLevelShipPart(string shipPartID)
    {
        // The first piece is raised as well, right after its entry is made. FixShipPartData counts
        // on this: three old pieces of one id raise the level three times.
        mNewShipPartInfos.TryAdd(shipPartID, new() { shipParID = shipPartID });
        mNewShipPartInfos[shipPartID].qualityLevel++;
        mDataIsChanged = true;
    }

    public void WearShipPart(string shipPartID)
    {
        if (!mNewShipPartInfos.TryGetValue(shipPartID, out var part)) return;
        // The place on the ship comes from the table row for this part and quality. Without a row,
        // what is worn stays.
        if (StaticDataInterface.ShipPart.GetShipPartData(shipPartID, part.qualityLevel) is not { } row) return;
        var type = (ShipPartType)row.PartType;
        mNewWearShipPartInfos.TryAdd(type, new() { shipPartType = type });
        mNewWearShipPartInfos[type].partID = shipPartID;
        mDataIsChanged = true;
    }

    public void UnWearShipPart(ShipPartType shipPartType)
    {
        // The entry itself remains in the map, so isHide outlasts the change to another part of
        // this type.
        if (!mNewWearShipPartInfos.TryGetValue(shipPartType, out var worn)) return;
        worn.partID = "";
        mDataIsChanged = true;
    }

    public void HideShipPartEffect(ShipPartType shipPartType, bool isHide)
    {
        if (mNewWearShipPartInfos.TryGetValue(shipPartType, out var worn)) worn.isHide = isHide;
        mDataIsChanged = true;
    }
}
