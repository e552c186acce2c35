namespace Dragonship.Sea;

/// <summary>One fight on the route bar: ahead, within reach, or won.</summary>
public sealed class SailPointIconWidget : Component
{
    const float Faded = 0.4f;

    /// <summary>Reached, boss, not reached yet.</summary>
    SceneObject[] mPointIcons;
    [SetByCode] CanvasGroup mPointCanvas;

    int level;
    float needProgress;
    bool isBoss, isOver;

    protected override void OnCreate() => mPointCanvas = GetComponent<CanvasGroup>()!;

    /// <summary>Stands for a level.</summary>
    public void InitPointIcon(int chapterLevelID, bool isLast)
    {
        (level, isBoss, isOver) = (chapterLevelID, isLast, false);
        needProgress = StaticDataInterface.Level.GetChapter(chapterLevelID)?.LevelProgress ?? 0;
        mPointCanvas.Alpha = 1;
    }

    /// <summary>Goes to its level's place on a bar of this width.</summary>
    public void SetPos(float startX, float width) => Object.Position = Object.Position with { X = startX + width * needProgress / 100 };

    protected override void OnFrame(float time)
    {
        if (isOver) return;
        var player = UserModel.Instance;
        var isReached = player.mSailExplore >= needProgress;
        isOver = isReached && (level < player.mUnlcokLevelID || player.HasPassedAllChapters());
        mPointIcons[0].SetActive(isReached && !isBoss);
        mPointIcons[1].SetActive(isReached && isBoss);
        mPointIcons[2].SetActive(!isReached);
        mPointCanvas.Alpha = isOver ? Faded : 1;
    }
}
