namespace Dragonship.UI.Ship;

/// <summary>The guns to choose from, a page for each quality. A smaller number is a better quality.</summary>
public sealed class ChangeGunDialog : Component
{
    const int CellsOfPage = 8;

    SceneObject mGunItem, mChangeGunParent;
    Image mGunQulityImg;

    /// <summary>For those who want the list to slide in and out by itself.</summary>
    SceneObject mContentBg, mStarTran, mEndTran;
    SceneObject? mBgObj;

    /// <summary>Further ones than the page needs are kept for the next page.</summary>
    readonly List<GunItem> mChangeGunItemList = [];
    Action<string>? mCallBack;
    string mSelectGunID = "";
    int mCurQuality, mMaxQuality;
    Sequence? slide;

    static int WorstQuality => StaticDataInterface.GunType.GetAllGunQualitys().DefaultIfEmpty((int)QualityType.Q107).Max();

    Slide[] Parts => [new(mContentBg, mStarTran, mEndTran)];

    /// <summary>Opens the page of this gun and marks it.</summary>
    public void Init(string gunID, Action<string> calllBack)
    {
        (mSelectGunID, mCallBack) = (gunID, calllBack);
        mMaxQuality = StaticDataInterface.GunType.GetMaxQuality();
        InitByQuality(StaticDataInterface.GunType.GetGunTypeData(gunID)?.Quality ?? WorstQuality);
    }

    void InitByQuality(int quality)
    {
        mCurQuality = quality;
        GunPictures.ShowQuality(quality, mGunQulityImg);
        foreach (var item in mChangeGunItemList) item.Object.SetActive(false);
        var guns = StaticDataInterface.GunType.GetGunDatasByQuality(quality);
        foreach (var gun in guns) GetAvailableGunItem().InitChangeGun(gun.ID, OnGunItemClick);
        for (var i = guns.Count; i < CellsOfPage; i++) GetAvailableGunItem().SetEmpty();
        ShowSelectFlag(mSelectGunID);
    }

    GunItem GetAvailableGunItem()
    {
        var item = mChangeGunItemList.Find(cell => !cell.Object.ActiveSelf);
        if (item == null) mChangeGunItemList.Add(item = mGunItem.Instantiate(mChangeGunParent).GetComponent<GunItem>()!);
        item.Object.SetActive(true);
        return item;
    }

    /// <summary>Marks a gun, which is no news from then on.</summary>
    public void ShowSelectFlag(string gunID)
    {
        mSelectGunID = gunID;
        UserModel.Instance.ClearNewGunRed(gunID);
        foreach (var item in mChangeGunItemList) item.ShowSelectFlag(gunID);
    }

    void OnGunItemClick(string gunID) => mCallBack?.Invoke(gunID);

    [ButtonCall]
    public void ButtonRight() => TurnTo(Math.Max(mCurQuality - 1, mMaxQuality));

    [ButtonCall]
    public void ButtonLeft() => TurnTo(Math.Min(mCurQuality + 1, WorstQuality));

    void TurnTo(int quality)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        InitByQuality(quality);
        if (GunDialog.GetMaxGunID(quality, isConditionTrue: false) is { } gun) mCallBack?.Invoke(gun);
    }

    public void OpenAnim()
    {
        slide?.Kill();
        slide = Slide.In(Parts);
    }

    public void CloseAnim()
    {
        mBgObj?.SetActive(false);
        slide?.Kill();
        slide = Slide.Out(Parts);
    }
}
