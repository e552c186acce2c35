namespace Dragonship.UI.Voyage;

/// <summary>One course of the road, with places for the fights.</summary>
public sealed class LineCtr : Component
{
    SceneObject[] mPointParents;
    SeaMsgPoint mPoint;

    public void Init(Static_Chapter_t chapter, Action<SceneObject> onNext)
    {
        Object.SetActive(true);
        var (levels, places) = (Utils.ParseIntStrings(chapter.BattleLevelID), Utils.ParseIntStrings(chapter.Points));
        for (var i = 0; i < Math.Min(levels.Count, places.Count); i++)
        {
            if (mPointParents.ElementAtOrDefault(places[i]) is not { } place) continue;
            var point = mPoint.Object.Instantiate(place).GetComponent<SeaMsgPoint>()!;
            point.Object.SetActive(true);
            point.Init(chapter, i, levels[i], isBoss: i == places.Count - 1);
            if (levels[i] == UserModel.Instance.mUnlcokLevelID) onNext(point.mParentSke);
        }
    }
}
