namespace Dragonship.UI.Ship;

/// <summary>The guns to choose from, a page for each quality. A smaller number is a better quality.</summary>
public sealed class ChangeGunDialog : Component
{
    const int CellsOfPage = 8;

    SceneObject mGunItem, mChangeGunParent;
    Image mGunQulityImg;

    /// <summary>Further ones than the page needs are kept for the next page.</summary>
    readonly List<GunItem> mChangeGunItemList = [];
    Action<string>? mCallBack;
    string mSelectGunID = "";
    int mCurQuality, mMaxQuality;

    static int WorstQuality => StaticDataInterface.GunType.GetAllGunQualitys().DefaultIfEmpty((int)QualityType.Q107).Max();

    /// <summary>Opens the page of this gun and marks it.</summary>
    public void Init(string gunID, Action<string> callBack)
    {
        (mSelectGunID, mCallBack) = (gunID, callBack);
        mMaxQuality = StaticDataInterface.GunType.GetMaxQuality();
        InitByQuality(StaticDataInterface.GunType.GetGunTypeData(gunID)?.Quality ?? WorstQuality);
    }

    void InitByQuality(int quality)
    {
        mCurQuality = quality;
        GunPictures.Show($"QualityImages/txt_pin_{quality}", mGunQulityImg);
        var guns = StaticDataInterface.GunType.GetGunDatasByQuality(quality);
        var count = Math.Max(guns.Count, CellsOfPage);
        while (mChangeGunItemList.Count < count) mChangeGunItemList.Add(mGunItem.Instantiate(mChangeGunParent).GetComponent<GunItem>()!);
        for (var i = 0; i < mChangeGunItemList.Count; i++)
        {
            mChangeGunItemList[i].Object.SetActive(i < count);
            if (i < guns.Count) mChangeGunItemList[i].InitChangeGun(guns[i].ID, OnGunItemClick);
            else mChangeGunItemList[i].SetEmpty();
        }
        ShowSelectFlag(mSelectGunID);
    }

    /// <summary>Marks a gun, which is no news from then on.</summary>
    public void ShowSelectFlag(string gunID)
    {
        mSelectGunID = gunID;
        UserModel.Instance.ClearNewGunRed(gunID);
        foreach (var item in mChangeGunItemList)
        {
            item.ShowSelectFlag(item.GunID == gunID);
            item.SetGunRed();
        }
    }

    void OnGunItemClick(GunItem item) => mCallBack?.Invoke(item.GunID);

    [ButtonCall]
    public void ButtonRight() => TurnTo(Math.Max(mCurQuality - 1, mMaxQuality));

    [ButtonCall]
    public void ButtonLeft() => TurnTo(Math.Min(mCurQuality + 1, WorstQuality));

    void TurnTo(int quality)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        InitByQuality(quality);
        if (GetMaxGunID(quality) is { } gun) mCallBack?.Invoke(gun);
    }

    /// <summary>The best gun that can be mounted now; with a quality, the best that is not better than that.</summary>
    public static string? GetMaxGunID(int quality = 0) =>
        StaticDataInterface.GunType.Rows.Where(gun => gun.Quality >= quality && IsGunCanOnWar(gun.ID)).MinBy(gun => gun.Quality)?.ID;

    static bool IsGunCanOnWar(string gunID) => UserModel.Instance.mMyGunInfos.ContainsKey(gunID) && GunItem.GetFreeMounts(gunID).Free > 0;
}
