namespace Dragonship.Platform;

/// <summary>
/// A little advertisement from the harbours, where a phone would play a video. The game stands still behind it; who leaves early gets
/// nothing.
/// </summary>
public sealed class AdvertCard : Component
{
    const string Template = "Common/Frame/Advert.prefab";
    const float Length = 5;

    // Time to be pleased before the card goes by itself.
    const float Farewell = 0.9f;

    static readonly string[] countdown = [.. Enumerable.Range(0, (int)Length + 1).Select(left => left == 0 ? "看完啦，奖励归您！" : $"再看{left}秒，奖励就归您")];

    // Set by the template.
    List<SceneObject> mSpots = [];
    Image mBar;
    Text mCountdown;
    SceneObject mCheer;

    Action<AdCloseType, double>? callback;
    float time;

    /// <summary>Shows the next advertisement; false when there is none.</summary>
    public static bool Show(Action<AdCloseType, double>? callback)
    {
        if (Templates.Create(Template)?.GetComponent<AdvertCard>() is not { } card) return false;
        card.callback = callback;
        Scenes.Keep(card.Object);
        World.Alone = card.Object;
        Pointers.HasCome(card.Object);
        return true;
    }

    protected override void OnCreate()
    {
        var next = AdManager.Instance.GetTotalShowAdsNum() % mSpots.Count;
        for (var i = 0; i < mSpots.Count; i++) mSpots[i].SetActive(i == next);
        OnFrame(0);
        AudioManager.Instance.PlaySound("Sound/Page.mp3");
    }

    protected override void OnFrame(float frame)
    {
        var wasOver = time >= Length;
        time += frame;
        mBar.FillAmount = Math.Min(time / Length, 1);
        mCountdown.Value = countdown[(int)Math.Ceiling(Math.Max(0, Length - time))];
        if (time >= Length && !wasOver)
        {
            mCheer.SetActive(true);
            AppEvents.Settling += Leave;
            AudioManager.Instance.PlaySound("Sound/Coin.mp3");
        }
        if (time >= Length + Farewell) Leave();
    }

    [ButtonCall]
    void Leave()
    {
        if (Object.IsDestroyed) return;
        Object.Destroy();
        AppEvents.Settling -= Leave;
        if (time >= Length) callback?.Invoke(AdCloseType.FINISHED, 0);
        callback?.Invoke(AdCloseType.CLOSE, 0);
    }
}
