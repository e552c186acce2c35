namespace Dragonship.UI.Voyage;

/// <summary>A fight on the road: won, the next one, ahead, or still unknown.</summary>
public sealed class SeaMsgPoint : Component
{
    const int Ahead = 0, Won = 1, Next = 2, Hidden = 3;

    /// <summary>In the order of the constants above.</summary>
    SceneObject[] mPointIcons;
    Image mBossIcon;
    Text mChapterTxt;

    /// <summary>Where the ship lies while this fight is the next one.</summary>
    public SceneObject mParentSke;

    public void Init(Static_Chapter_t chapter, int index, int levelID, bool isBoss)
    {
        mChapterTxt.Value = $"{chapter.Id}-{index + 1}";
        mBossIcon.Object.SetActive(isBoss);
        if (isBoss) EngineHelper.UpdateSprite($"Common/ImageRes/Boss/{chapter.BossAvatar}.png", mBossIcon);
        var state = isBoss ? -1 : GetState(chapter.Id, levelID);
        for (var i = 0; i < mPointIcons.Length; i++) mPointIcons[i].SetActive(i == state);
    }

    static int GetState(int chapterID, int levelID)
    {
        var player = UserModel.Instance;
        if (levelID == player.mUnlcokLevelID) return Next;
        if (levelID < player.mUnlcokLevelID) return Won;
        return chapterID == player.mUnlockChapterID && player.mSailExplore >= GameFunction.GetLevelIdRequireExplore(levelID) ? Ahead : Hidden;
    }
}
