namespace Dragonship.UI.Voyage;

/// <summary>One course of the road, with places for the fights.</summary>
public sealed class LineCtr : Component
{
    SceneObject[] mPointParents;
    SeaMsgPoint mPoint;

    /// <summary>The fights of the sea, and for each the place where it stands.</summary>
    List<int> mBattleLevelID = [], mPoints = [];

    public void Init(Static_Chapter_t chapter, Action<SceneObject> onNext)
    {
        Object.SetActive(true);
        (mBattleLevelID, mPoints) = (Utils.ParseIntStrings(chapter.BattleLevelID), Utils.ParseIntStrings(chapter.Points));
        for (var i = 0; i < Math.Min(mBattleLevelID.Count, mPoints.Count); i++)
        {
            if (mPointParents.ElementAtOrDefault(mPoints[i]) is not { } place) continue;
            var point = mPoint.Object.Instantiate(place).GetComponent<SeaMsgPoint>()!;
            point.Object.SetActive(true);
            point.Init(chapter, i, mBattleLevelID[i], isBoss: i == mPoints.Count - 1);
            if (mBattleLevelID[i] == UserModel.Instance.mUnlcokLevelID) onNext(point.mParentSke);
        }
    }
}
