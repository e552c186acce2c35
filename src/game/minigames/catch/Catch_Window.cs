using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>A stretch of the catch with rules of its own, opened at marks of the remaining time, and the banner that counts it down.</summary>
public sealed class Catch_Window : Component
{
    const float ComeTime = 0.3f, MakeRoomTime = 0.1f;

    SceneObject m_BufStart, m_BufEnd;
    Slider m_Slider;
    Image m_Flash;

    /// <summary>The other banner, which may stand in the first place already.</summary>
    Catch_Window m_Other;

    List<int> marks = [];
    Vector3 rest;
    float fullTime, keepTime;
    int subscript;
    bool isShown;

    /// <summary>Stands in the first place and has not made room yet.</summary>
    bool isMoved;

    public bool IsOpen { get; private set; }

    public void Init(string marksCell, string keepCell)
    {
        marks = Utils.ParseIntStrings(marksCell);
        m_Slider.Most = m_Slider.Value = fullTime = keepTime = Utils.IntParseByString(keepCell);
        rest = Object.Position;
    }

    /// <summary>Once a second: opens the window when its time has come.</summary>
    public void Tick(long timeLeft)
    {
        if (marks.Count > 0 && marks[subscript] >= timeLeft && keepTime >= 0)
        {
            IsOpen = true;
            m_Flash.Object.SetActive(true);
        }
        if (!IsOpen || isShown) return;
        isMoved = isShown = true;
        Object.SetActive(true);
        AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
        MoveObject(m_BufStart, ComeTime).OnEnd(OnArrived);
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
        m_Slider.Value = keepTime;
        IsOpen = keepTime > 0;
    }

    /// <summary>Takes the banner away; the next window has its full time again.</summary>
    public void Close()
    {
        if (isShown)
        {
            Object.KillTweens();
            Object.SetActive(false);
            Object.Position = rest;
        }
        IsOpen = isShown = isMoved = false;
        keepTime = fullTime;
    }

    void OnArrived()
    {
        if (subscript + 1 < marks.Count) subscript++;
        StartOpacityTransition(m_Flash);
        if (m_Other.isMoved) MakeRoom();
    }

    void MakeRoom()
    {
        isMoved = false;
        MoveObject(m_BufEnd, MakeRoomTime);
    }

    Tween MoveObject(SceneObject place, float seconds) => Object.TweenMove(place.Position, seconds).With(Ease.Linear);

    static void StartOpacityTransition(Image image)
    {
        image.Color = image.Color.WithAlpha(0);
        new Sequence().Append(image.TweenAlpha(1, 0.3f)).Interval(0.4f).Append(image.TweenAlpha(0, 0.3f)).Call(() => image.Object.SetActive(false)).EndWith(image);
    }
}
