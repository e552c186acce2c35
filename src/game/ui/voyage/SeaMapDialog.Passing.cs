namespace Dragonship.UI.Voyage;

// A sea is cleared: it is celebrated, the ship goes to the next island, and a compass points the way.
public sealed partial class SeaMapDialog
{
    SceneObject mHaiYuSuQing;
    MapCompass mLuoPanObj;

    void PassChapter()
    {
        var (passed, island) = isLastChapter ? (mUnlockChapterID, null) : (mUnlockChapterID - 1, FindIsland(mUnlockChapterID));
        island?.SetOpening();
        mCurContentRect.LocalScale = new(PassingScale);
        mCurContentRect.Rect!.AnchoredPosition = Centre(passed);
        ShowSign(passed);
        mBackButton.SetActive(false);
        mIsCanClickLand = false;
        var passing = new Sequence().EndWith(this)
            .Call(1, () =>
            {
                mHaiYuSuQing.SetActive(true);
                var words = mHaiYuSuQing.GetComponent<Figure>()!;
                words.Play("animation", loop: false);
                words.OnceCompleted(isLastChapter ? ComeHome : () => GoToIsland(island));
            });
        if (!isLastChapter) passing.Call(4, mLuoPanObj.Appear);
    }

    /// <summary>Behind the last sea there is no way to point: the chart becomes the one of every day, whose panel says so.</summary>
    void ComeHome()
    {
        mHaiYuSuQing.SetActive(false);
        mSign.SetActive(false);
        mBackButton.SetActive(true);
        mIsCanClickLand = true;
        mCurContentRect.LocalScale = new(1);
        OpenPanel();
        Slide(AbovePanel(mUnlockChapterID));
    }

    void GoToIsland(MapItem? island)
    {
        mHaiYuSuQing.SetActive(false);
        mSign.SetActive(false);
        Outside.TriggerCommand?.Invoke(GuideCommand.ChapterFinish);
        mCurContentRect.TweenAnchored(Centre(mUnlockChapterID), 0.5f).EndWith(this).OnEnd(() =>
        {
            ShowSign(mUnlockChapterID);
            island?.Unlock();
        });
    }

    /// <summary>The compass: the ship leaves for the end of this sea, where its gifts wait.</summary>
    [ButtonCall]
    public void ButtonClick()
    {
        if (GetDestroy()) return;
        ButtonClose();
        MainDialog.PlaceChapterEnd();
    }
}
