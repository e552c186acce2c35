namespace Dragonship.Sea;

/// <summary>One fight on the route bar: ahead, within reach, or won.</summary>
public sealed class SailPointIconWidget : Component
{
    const float Faded = 0.4f;

    /// <summary>Reached, boss, not reached yet.</summary>
    SceneObject[] mPointIcons;
    /// <summary>The first one fades when the fight is won.</summary>
    CanvasGroup[] mPointCanvas;

    int mChapterLevelId;
    float mNeedProgress;
    bool mIsBoss, mIsBattleOver;

    /// <summary>Stands for a level.</summary>
    public void InitPointIcon(int chapterLevelID, bool isLast)
    {
        (mChapterLevelId, mIsBoss, mIsBattleOver) = (chapterLevelID, isLast, false);
        mNeedProgress = StaticDataInterface.Level.GetChapter(chapterLevelID)?.LevelProgress ?? 0;
        foreach (var fade in mPointCanvas) fade.Alpha = 1;
    }

    /// <summary>Goes to its level's place on a bar of this width.</summary>
    public void SetPos(float startX, float width) => Object.Position = Object.Position with { X = startX + width * mNeedProgress / 100 };

    protected override void OnFrame(float time)
    {
        if (mIsBattleOver) return;
        var player = UserModel.Instance;
        var isReached = player.mSailExplore >= mNeedProgress;
        mIsBattleOver = isReached && (mChapterLevelId < player.mUnlcokLevelID || player.HasPassedAllChapters());
        mPointIcons[0].SetActive(isReached && !mIsBoss);
        mPointIcons[1].SetActive(isReached && mIsBoss);
        mPointIcons[2].SetActive(!isReached);
        mPointCanvas[0].Alpha = mIsBattleOver ? Faded : 1;
    }
}
