namespace Dragonship.UI.Voyage;

/// <summary>A sea on the chart: passed, the player's own, or still to come.</summary>
public sealed class MapItem : Component
{
    const float mAlpha = 0.6f;

    /// <summary>The badge with the number, and its looks: locked, passed, the player's own.</summary>
    Image mMapIcon;
    Sprite[] mMapIcons;

    /// <summary>What lies over the island in these three cases: fog, a check mark, a ring.</summary>
    Image[] mCovers;

    /// <summary>The plates with the name: of a known sea, and of one that is still closed.</summary>
    SceneObject mLockImg, mUnlockImg;
    Text mLockTxt, mUnLockTxt, mIndex, mUnlockContentTxt;
    Figure mUnlockSk;

    /// <summary>The sea that the player has reached, not the one that this island stands for: that is <see cref="mChapterIndex"/>.</summary>
    int mChapterID;
    bool mIslock;

    /// <summary>The fog has just lifted: a tap sends the player on his way.</summary>
    bool mIsCanClickLand;
    Action<int, bool> mCallBack;

    /// <summary>The sea that this island stands for.</summary>
    public int mChapterIndex { get; private set; }

    public void Init(int unlockChapterID, int chapterID, Action<int, bool> callBack)
    {
        (mChapterID, mChapterIndex, mCallBack) = (unlockChapterID, chapterID, callBack);
        if (!StaticDataInterface.Chapter.GetAllDatas().TryGetValue(chapterID, out var row)) return;
        mLockTxt.Value = mUnLockTxt.Value = row.Name;
        mIndex.Value = $"{chapterID}";
        mUnlockContentTxt.Value = row.UnlockContent;
        mUnlockContentTxt.Object.Parent!.SetActive(!string.IsNullOrEmpty(row.UnlockContent));
        if (chapterID < unlockChapterID) SetPassed();
        else if (chapterID == unlockChapterID) Show(2, isKnown: true, isHinted: false);
        else
        {
            mIslock = true;
            Show(0, isKnown: false, isHinted: chapterID == unlockChapterID + 1);
        }
    }

    public void SetPassed()
    {
        Show(1, isKnown: true, isHinted: false);
        mLockImg.GetComponent<Image>()!.Color = Color.White.WithAlpha(mAlpha);
    }

    /// <summary>The player's new sea, a moment before it opens.</summary>
    public void SetOpening() => Show(0, isKnown: false, isHinted: true);

    /// <summary>The fog lifts, and a moment later the sea has its name.</summary>
    public void Unlock()
    {
        mCovers[0].TweenAlpha(0, 0.5f).EndWith(this);
        mUnlockSk.Object.SetActive(true);
        mUnlockSk.Play("animation", loop: false);
        mUnlockSk.Speed = 1.25f;
        mIsCanClickLand = true;
        AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
        new Sequence().EndWith(this).Call(0.5f, () => Show(2, isKnown: true, isHinted: false));
    }

    void Show(int icon, bool isKnown, bool isHinted)
    {
        mMapIcon.Sprite = mMapIcons[icon];
        for (var i = 0; i < mCovers.Length; i++) mCovers[i].Object.SetActive(i == icon);
        mLockImg.SetActive(isKnown);
        mUnlockImg.SetActive(isHinted);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        if (mChapterIndex < mChapterID)
        {
            Tip("关卡已完成");
            return;
        }
        if (mIslock) mUnlockImg.SetActive(!mUnlockImg.ActiveSelf);
        if (mChapterIndex > mChapterID) Tip("请完成前置关卡");
        else if (mIsCanClickLand) Tip("请前往新海域");
        else mCallBack(mChapterIndex, true);
    }

    static void Tip(string text) => DialogManager.Instance.AddTipDialog(text);
}
