using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>A stretch of the catch with rules of its own, opened at marks of the remaining time, and the banner that counts it down.</summary>
public sealed class Catch_Window(SceneObject banner, Slider slider, Image flash)
{
    const float ComeTime = 0.3f, MakeRoomTime = 0.1f;

    SceneObject restPlace, firstPlace, secondPlace;

    /// <summary>The other window, whose banner may stand in the first place already.</summary>
    Catch_Window other;

    List<int> marks = [];
    float fullTime, keepTime;
    int subscript;
    bool isShown;

    /// <summary>Stands in the first place and has not made room yet.</summary>
    bool isMoved;

    public bool IsOpen { get; private set; }

    public void Init(string marksCell, string keepCell)
    {
        marks = Utils.ParseIntStrings(marksCell);
        slider.Most = slider.Value = fullTime = keepTime = Utils.IntParseByString(keepCell);
    }

    /// <summary>Where the banner waits, where it goes, and where it gives way to that of the other window.</summary>
    public void SetPlaces(SceneObject rest, SceneObject first, SceneObject second, Catch_Window other) =>
        (restPlace, firstPlace, secondPlace, this.other) = (rest, first, second, other);

    /// <summary>Once a second: opens the window when its time has come.</summary>
    public void Tick(long timeLeft)
    {
        if (marks.Count > 0 && marks[subscript] >= timeLeft && keepTime >= 0)
        {
            IsOpen = true;
            flash.Object.SetActive(true);
        }
        if (!IsOpen || isShown) return;
        isMoved = isShown = true;
        banner.SetActive(true);
        AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
        MoveObject(firstPlace, ComeTime).OnEnd(OnArrived);
    }

    /// <summary>Once a frame of play.</summary>
    public void Run(float time)
    {
        if (!IsOpen)
        {
            Close();
            return;
        }
        keepTime -= time;
        slider.Value = keepTime;
        IsOpen = keepTime > 0;
    }

    /// <summary>Takes the banner away; the next window has its full time again.</summary>
    public void Close()
    {
        if (isShown)
        {
            banner.KillTweens();
            banner.SetActive(false);
            banner.Position = restPlace.Position;
        }
        IsOpen = isShown = isMoved = false;
        keepTime = fullTime;
    }

    void OnArrived()
    {
        if (subscript + 1 < marks.Count) subscript++;
        StartOpacityTransition(flash);
        if (other.isMoved) MakeRoom();
    }

    void MakeRoom()
    {
        isMoved = false;
        MoveObject(secondPlace, MakeRoomTime);
    }

    Tween MoveObject(SceneObject place, float seconds) => banner.TweenMove(place.Position, seconds).With(Ease.Linear);

    static void StartOpacityTransition(Image image)
    {
        image.Color = image.Color.WithAlpha(0);
        new Sequence().Append(image.TweenAlpha(1, 0.3f)).Interval(0.4f).Append(image.TweenAlpha(0, 0.3f)).Call(() => image.Object.SetActive(false)).EndWith(image);
    }
}
