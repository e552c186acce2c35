namespace Dragonship.Model;

// Gun slots, gun types and the rooms where they are drawn.
public sealed partial class UserModel
{
    /// <summary>Adds the slots that the stage of the ship has, each with the first gun.</summary>
    public void InitGunInfo()
    {
        if (StaticDataInterface.ShipData.GetShipData(mShipStage) is not { } ship || StaticDataInterface.GunType.GetStartGunTypeData() is not { } gun) return;
        for (var slot = 1; slot <= ship.GunCount; slot++)
            mGunSlotInfos.TryAdd(slot, new() { gunSlot = slot, gunID = gun.ID, gunRedDic = { [gun.ID] = false } });
        mNewGunRedIds[gun.ID] = false; // there from the first day, though older saves call it new
        mDataIsChanged = true;
    }

    /// <summary>Adds a gun type, or raises its aptitude.</summary>
    public void AddMyGunInfo(string gunID, int aptitude)
    {
        if (mMyGunInfos.TryGetValue(gunID, out var gun))
        {
            if (aptitude <= gun.gunAptitude) return;
            gun.gunAptitude = aptitude;
        }
        else
        {
            mMyGunInfos.Add(gunID, new() { gunId = gunID, gunAptitude = aptitude });
            mNewGunRedIds.TryAdd(gunID, true);
        }
        mDataIsChanged = true;
    }

    public void UpLevelGunSlot(int gunSlot) => ChangeSlot(gunSlot, slot => slot.gunLevel++);
    public void ChangeGun(int gunSlot, string gunID) => ChangeSlot(gunSlot, slot => slot.gunID = gunID);
    public void SetGunRedDic(int gunSlot, string gunID, bool isRed) => ChangeSlot(gunSlot, slot => slot.gunRedDic[gunID] = isRed);

    void ChangeSlot(int gunSlot, Action<GunInfo> change)
    {
        if (!mGunSlotInfos.TryGetValue(gunSlot, out var slot)) return;
        change(slot);
        mDataIsChanged = true;
    }

    /// <summary>Swaps the guns of slots 1 and 2, 3 and 4 and so on where both are built; answers the slots that changed.</summary>
    public List<int> ExchangeGunRack()
    {
        var changed = new List<int>();
        for (var odd = 1; odd <= mGunSlotInfos.Count; odd += 2)
        {
            if (!mGunSlotInfos.TryGetValue(odd, out var one) || !mGunSlotInfos.TryGetValue(odd + 1, out var other)) continue;
            if (one.gunLevel <= 0 || other.gunLevel <= 0) continue;
            (one.gunID, other.gunID) = (other.gunID, one.gunID);
            changed.AddRange([odd, odd + 1]);
        }
        mDataIsChanged = true;
        return changed;
    }

    public void ClearNewGunRed(string gunID)
    {
        if (!mNewGunRedIds.ContainsKey(gunID)) return;
        mNewGunRedIds[gunID] = false;
        mDataIsChanged = true;
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CLICK_NEW_GUN);
    }

    public void AddPlayUnlockGunAnim(int cardPoolID) => AddOnce(mGunTechnologyUnlockQualitys, cardPoolID);

    public void AddGunRoomFloorTimes(int roomID)
    {
        mGunRoomInfos.TryAdd(roomID, new() { roomID = roomID });
        mGunRoomInfos[roomID].refreshTimes++;
        mDataIsChanged = true;
    }

    public void ClearGunRoomFloorTimes(int roomID)
    {
        if (!mGunRoomInfos.TryGetValue(roomID, out var room)) return;
        room.refreshTimes = 0;
        mDataIsChanged = true;
    }
}
