namespace Dragonship.UI.Voyage;

/// <summary>A fight on the road: won, the next one, ahead, or still unknown.</summary>
public sealed class SeaMsgPoint : Component
{
    const int Ahead = 0, Won = 1, Next = 2, Hidden = 3;

    /// <summary>The disc, and its looks in the order of the constants above.</summary>
    Image mPointIcon;
    Sprite[] mPointIcons;

    /// <summary>What stands on it: the marks of the first three, and the question mark.</summary>
    SceneObject[] mMarks;
    SceneObject mWenHaoImg, mBossObj;
    Image mBossIcon;
    Text mChapterTxt;

    /// <summary>Where the ship lies while this fight is the next one.</summary>
    public SceneObject mParentSke;

    public void Init(Static_Chapter_t chapter, int index, int levelID, bool isBoss)
    {
        mChapterTxt.Value = $"{chapter.Id}-{index + 1}";
        mBossObj.SetActive(isBoss);
        mPointIcon.Object.SetActive(!isBoss);
        if (isBoss) EngineHelper.UpdateSprite($"Common/ImageRes/Boss/{chapter.BossAvatar}.png", mBossIcon);
        var state = GetState(chapter.Id, levelID);
        mPointIcon.Sprite = mPointIcons[state];
        for (var i = 0; i < mMarks.Length; i++) mMarks[i].SetActive(i == state);
        mWenHaoImg.SetActive(state == Hidden);
    }

    static int GetState(int chapterID, int levelID)
    {
        var player = UserModel.Instance;
        if (levelID == player.mUnlcokLevelID) return Next;
        if (levelID < player.mUnlcokLevelID) return Won;
        return chapterID == player.mUnlockChapterID && player.mSailExplore >= GameFunction.GetLevelIdRequireExplore(levelID) ? Ahead : Hidden;
    }
}
