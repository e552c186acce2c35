namespace Dragonship.UI.Crew;

/// <summary>A place for one of the crew, on deck or in a cabin: locked, free, or with whoever works there.</summary>
public abstract class DutyPlace : Component
{
    SceneObject mLockStateObj, mNoLockStateObj, mEmetyStateObj, mHaveState;
    Image mQualityLightImg;
    HeroUISkeletonCtr mHeroSkeletonCtr;

    int mIndex;
    bool mIslock = true;
    Action? mRefreshAttrCallBack;
    Action<long>? mRefreshDownWarCallBack;

    long mHeroUid = -1;

    /// <summary>How many places are open.</summary>
    protected abstract int OpenCount { get; }

    /// <summary>Who works there, in the order in which they came.</summary>
    protected abstract IReadOnlyList<long> Crew { get; }

    /// <summary>Somebody left the place.</summary>
    protected abstract void Notify(long heroUid);

    /// <summary>Places count from 1.</summary>
    public void Init(int index, Action? refreshAttrCallBack, Action<long>? refreshDownWarCallBack)
    {
        (mIndex, mRefreshAttrCallBack, mRefreshDownWarCallBack) = (index, refreshAttrCallBack, refreshDownWarCallBack);
        mIslock = index > OpenCount;
        mLockStateObj.SetActive(mIslock);
        mNoLockStateObj.SetActive(!mIslock);
        if (mIslock) return;
        var isFree = Crew.Count < index;
        mEmetyStateObj.SetActive(isFree);
        mHaveState.SetActive(!isFree);
        if (isFree) ShowLight((int)QualityType.Q107);
        else RefreshHero();
    }

    public void RefreshHero()
    {
        if (mIslock || Crew.Count < mIndex) return;
        if (mHeroUid != Crew[mIndex - 1]) Pointers.HasCome(Object); // he is not the one whom a second tap was for
        mHeroUid = Crew[mIndex - 1];
        if (!UserModel.Instance.mMyHeroInfos.TryGetValue(mHeroUid, out var hero)) Log.Error($"不存在的英雄{mHeroUid}");
        else if (StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) Log.Error("不存在的" + hero.heroID);
        else
        {
            ShowLight(row.Quality);
            mHeroSkeletonCtr.Init(row.SpineIndex);
        }
    }

    void ShowLight(int quality) =>
        Icons.Show($"QualityImages/img_tongyong_pinzhiguang{quality}", mQualityLightImg);

    /// <summary>The place is locked.</summary>
    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.AddTipDialog("扩大船的规模可上阵更多船员");
    }

    /// <summary>The place is free.</summary>
    [ButtonCall]
    public void EmptyClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.AddTipDialog("挑一位船员，点“上阵”");
    }

    [ButtonCall]
    public void DownWarClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // The next one moves up into this place meanwhile.
        var uid = mHeroUid;
        ApiHelper.ShipBuildOffWarHero(uid, code =>
        {
            if (code != ApiHelper.Done) return;
            DialogManager.Instance.AddTipDialog("下阵成功");
            Notify(uid);
            mRefreshAttrCallBack?.Invoke();
            mRefreshDownWarCallBack?.Invoke(uid);
        });
    }
}
