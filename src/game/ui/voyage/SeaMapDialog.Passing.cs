using System.Numerics;

namespace Dragonship.UI.Voyage;

// A sea is cleared: it is celebrated, the ship goes to the next island, and a compass points the way.
public sealed partial class SeaMapDialog
{
    SceneObject mHaiYuSuQing;

    /// <summary>The island of the new sea, if there is one.</summary>
    MapItem? oldTran;

    public override bool IsCelebration => GetParameter<bool>("isPassChapter");

    void PassChapter()
    {
        var passed = isLastChapter ? mUnlockChapterID : mUnlockChapterID - 1;
        oldTran = isLastChapter ? null : FindIsland(mUnlockChapterID);
        oldTran?.SetOpening();
        mCurContentRect.LocalScale = new(PassingScale);
        LieAt(() => Centre(passed));
        ShowSign(passed);
        mBackButton.SetActive(false);
        mIsCanClickLand = false;
        var passing = new Sequence().EndWith(this)
            .Call(1, () =>
            {
                mHaiYuSuQing.SetActive(true);
                var words = mHaiYuSuQing.GetComponent<Figure>()!;
                words.Play("animation", loop: false);
                words.OnceCompleted(isLastChapter ? ComeHome : GoToIsland);
            });
        if (!isLastChapter) passing.Call(4, ShowCompass);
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
        Slide(() => AbovePanel(mUnlockChapterID));
    }

    void GoToIsland()
    {
        mHaiYuSuQing.SetActive(false);
        mSign.SetActive(false);
        Outside.TriggerCommand?.Invoke(GuideCommand.ChapterFinish);
        Slide(() => Centre(mUnlockChapterID), 0.5f).OnEnd(() =>
        {
            ShowSign(mUnlockChapterID);
            oldTran?.Unlock();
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
