namespace Dragonship.UI.Activities;

/// <summary>A bar of points with presents along it, each where the bar reaches it.</summary>
public sealed class PointTrack : Component
{
    const float FillTime = 0.3f;

    Image mFillImg;
    PointRewardItem[] mItems;

    public void Show(long points, int most, IReadOnlyList<string> ids)
    {
        mFillImg.TweenFill(Math.Min(1, points / (float)most), FillTime);
        for (var i = 0; i < mItems.Length; i++)
        {
            var item = mItems[i];
            item.Object.SetActive(i < ids.Count);
            if (i >= ids.Count) continue;
            item.Init(ids[i]);
            item.Object.Rect!.AnchoredPosition = new(mFillImg.Rect.Size.X * item.RequirePoint / most, item.Object.Rect.AnchoredPosition.Y);
        }
    }
}
