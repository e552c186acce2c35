namespace Dragonship.UI.Activities;

/// <summary>A bar of points with presents along it, each where the bar reaches it.</summary>
static class PointTrack
{
    const float FillTime = 0.3f;

    public static void Show(Image fill, IReadOnlyList<PointRewardItem> items, long points, int most, List<string> ids)
    {
        fill.TweenFill(Math.Min(1, points / (float)most), FillTime);
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            item.Object.SetActive(i < ids.Count);
            if (i >= ids.Count) continue;
            item.Init(ids[i]);
            item.Object.Rect!.AnchoredPosition = new(fill.Rect.Size.X * item.RequirePoint / most, item.Object.Rect.AnchoredPosition.Y);
        }
    }
}
