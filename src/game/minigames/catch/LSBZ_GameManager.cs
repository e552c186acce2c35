using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The animal catch: pull back, let go, and the net flies. Ends with the time, and the result leads back to the voyage.</summary>
public sealed class LSBZ_GameManager : BaseDialog
{
    /// <summary>The row of the table that holds the rules.</summary>
    public const int GameId = 1;

    const float FieldHalfWidth = 9, MuzzleEdge = 3.5f, MostAngle = 50, AnglePerUnit = -8;

    Camera m_Cam;
    LSBZ_Trajectory m_Trajectory;
    Catch_Boss m_Boss;
    Catch_Cannon m_Cannon;
    LSBZ_SpawnPoint m_AnimalSpawnPoint;
    Slider m_BossSlider;
    Text m_GameTimeText, m_Goods;
    SceneObject m_BallPrefab, m_BommPrefab;
    SceneObject m_GameGo, m_GameStart, m_Hint, m_GlassStartPosition, m_CannonPos, m_BallPos;

    /// <summary>The bushes at both edges of the view, and the sign on the boss's bar from where on a chest is won.</summary>
    SceneObject m_Hedge, m_ChestSign;
    List<SceneObject> m_Hud = [];
    float m_MinX, m_MaxX, m_MinY, m_MaxY;

    /// <summary>The banners of the two windows, where they wait, and the two places in which they show.</summary>
    SceneObject m_CrazyUi, m_AnimalUi, m_CrazyUiStartPosition, m_AnimalUiStartPosition, m_BufStart, m_BufEnd;
    Slider m_CrazySlider, m_AnimalSlider;
    Image m_CrazyImage, m_AnimalImage;

    /// <summary>How far the aim moves for each unit that the finger pulls.</summary>
    float m_GlassSpeed = 2;

    /// <summary>Seconds between two shots, and the same from the first window on.</summary>
    float m_GunSpeed = 0.5f, m_MinAttackTime = 0.25f;

    Static_MiniGameAnimalCatch_t m_AnimalCatchData;
    Static_MiniGameAnimalCatchAnimal_t m_AnimalData;
    Catch_Window crazy, herd;
    long m_GameTime;
    float m_BommTime, m_GunTime;
    bool is_Dragging, is_Fire;
    Vector2 m_Dorce;

    static LSBZ_GameManager() => World.OnReset(static () => Instance = null);

    public static LSBZ_GameManager? Instance { get; private set; }
    public GameStates m_GameState { get; private set; }
    public long TimeLeft => m_GameTime;

    bool is_Crazy => crazy.IsOpen;
    bool is_AnimalTime => herd.IsOpen;

    /// <summary>Throws the view about.</summary>
    public static void Shake(float strength)
    {
        if (Instance is not { } game) return;
        game.m_Cam.Object.KillTweens();
        game.m_Cam.Object.LocalPosition = new(0, 0, game.m_Cam.Object.LocalPosition.Z);
        game.m_Cam.Object.TweenShake(0.25f, strength);
    }

    // ---- buttons

    [ButtonCall]
    public void StartGame()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        m_GameGo.SetActive(true);
        m_GameStart.SetActive(false);
        foreach (var panel in m_Hud) panel.SetActive(true);
        m_Hint.SetActive(true);
        m_GameState = GameStates.Start;
    }

    /// <summary>Asks whether to leave; everybody on the field waits for the answer.</summary>
    [ButtonCall]
    public void ButtonClick()
    {
        if (m_GameState == GameStates.Start)
        {
            AudioManager.Instance.PlayDefaultClickSound();
            is_Dragging = false;
            SetPause(true);
        }
        DialogManager.Instance.AddPopDialog("确定要退出游戏？", Leave, () =>
        {
            if (m_GameState == GameStates.Pause) SetPause(false);
        });
    }

    /// <summary>Begins the game anew.</summary>
    [ButtonCall]
    public void ReGame() => Scenes.LoadAsync(Constant.CatchMiniGameScene);

    void Leave()
    {
        if (!this.IsAlive()) return;
        Finish();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
    }

    void SetPause(bool isPause)
    {
        m_GameState = isPause ? GameStates.Pause : GameStates.Start;
        if (isPause) m_AnimalSpawnPoint.GamePause();
        else m_AnimalSpawnPoint.GameStart();
        if (m_Boss.IsAlive()) m_Boss.is_pause = isPause;
    }

    // ---- course of the game

    protected override void OnCreate()
    {
        if (Instance.IsAlive()) Object.Destroy();
        else Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    protected override void OnStart()
    {
        m_GameGo.SetActive(false);
        var animals = StaticDataInterface.StaticMiniGameAnimalCatchAnimalt;
        m_AnimalCatchData = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(GameId)!;
        m_AnimalData = animals.GetAnimalData(m_AnimalSpawnPoint.AnimalIds[1])!;
        m_GameTime = m_AnimalCatchData.Time;
        m_BommTime = Utils.IntParseByString(m_AnimalCatchData.Buf0);
        m_GunTime = m_GunSpeed;
        InitWindows();
        StartScheduler(Tick, 1, -1);
        m_Hedge.LocalScale *= new Vector2(m_Cam.HalfWidth / FieldHalfWidth, 1);
        m_ChestSign.Rect!.AnchorMin = m_ChestSign.Rect.AnchorMax = new(ChestShare, 0.5f);
        m_GameTimeText.Value = Utils.GetTimeMS(m_GameTime);
        Aim();
    }

    void InitWindows()
    {
        crazy = new(m_CrazyUi, m_CrazySlider, m_CrazyImage);
        herd = new(m_AnimalUi, m_AnimalSlider, m_AnimalImage);
        crazy.Init(m_AnimalCatchData.Buf1, m_AnimalCatchData.Buf1KeepTime);
        herd.Init(m_AnimalCatchData.Buf2, m_AnimalCatchData.Buf2KeepTime);
        crazy.SetPlaces(m_CrazyUiStartPosition, m_BufStart, m_BufEnd, herd);
        herd.SetPlaces(m_AnimalUiStartPosition, m_BufStart, m_BufEnd, crazy);
    }

    protected override void OnFrame(float time)
    {
        if (m_GameState != GameStates.Start) return;
        base.OnFrame(time);
        if (m_GameState != GameStates.Start) return;
        m_Cannon.Restore(time, is_Crazy);
        FollowFinger();
        Reload(time);
        if (is_Crazy && is_Dragging) OnDragEnd();
        if (is_Crazy || is_AnimalTime) m_GunSpeed = m_MinAttackTime; // for good: the crew has got its hand in
        crazy.Run(time);
        herd.Run(time);
        m_AnimalSpawnPoint.is_AnimalTime = is_AnimalTime;
        ShowGoods();
    }

    void ShowGoods() => m_Goods.Value = GameFunction.GetScienceNumberNormalFont(m_AnimalSpawnPoint.m_GoodsCount);

    void Tick()
    {
        m_GameTimeText.Value = Utils.GetTimeMS(m_GameTime);
        m_GameTime--;
        m_BommTime--;
        if (m_GameTime is < 5 and >= 0) AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        if (m_GameTime <= 0)
        {
            Finish();
            return;
        }
        crazy.Tick(m_GameTime);
        herd.Tick(m_GameTime);
        if (m_BommTime > 0) return;
        m_BommTime = Utils.IntParseByString(m_AnimalCatchData.Buf0);
        RandomBommPosition();
    }

    void RandomBommPosition()
    {
        var bomb = m_BommPrefab.Instantiate(m_GameGo);
        bomb.Position = new(RandomHelper.RandomRange(m_MinX, m_MaxX), RandomHelper.RandomRange(m_MinY, m_MaxY), 0);
    }

    void Finish()
    {
        m_GameState = GameStates.GameOver;
        crazy.Close();
        herd.Close();
        m_AnimalSpawnPoint.CollectCaught();
        ShowGoods();
        m_GameTimeText.Value = Utils.GetTimeMS(m_GameTime);
        // The table may name a good by the time that it is worth; what the player got is the good itself.
        var id = GameFunction.GetGoodsInfo(GoodsType.Props, m_AnimalData.RewardIDs, 1) is [var goods, ..] ? goods.ID : m_AnimalData.RewardIDs;
        m_GameGo.SetActive(false);
        Object.Destroy();
        SceneGame.ShowResult(id, m_AnimalSpawnPoint.m_GoodsCount, ChestLevel, CollectType.RareAnimals);
    }

    /// <summary>The chest that the giant's tiredness is worth by now.</summary>
    public int ChestLevel
    {
        get
        {
            var blood = m_Boss.IsAlive() ? m_Boss.m_Blood : 0;
            if (blood <= 0) return 2;
            return blood <= m_BossSlider.Most * ChestShare ? 1 : 0;
        }
    }

    float ChestShare => Utils.ParseFloatStrings(m_AnimalCatchData.RewardTerms)[0];

    // ---- aiming and firing

    void FollowFinger()
    {
        if (Pointers.WentDown && !Pointers.IsOverUi()) OnDragStart();
        if (is_Dragging) OnDrag();
        if (!is_Dragging || Pointers.IsHeld) return;
        is_Dragging = false;
        if (!is_Crazy && Pointers.WentUp) OnDragEnd();
    }

    void OnDragStart()
    {
        is_Dragging = true;
        m_Hint.SetActive(false);
    }

    /// <summary>As with a slingshot, the aim lies opposite to where the finger pulls.</summary>
    void OnDrag()
    {
        var finger = m_Cam.ScreenToWorld(Pointers.Place);
        var origin = m_GlassStartPosition.Position;
        m_Dorce = new Vector2(origin.X - finger.X, origin.Y - finger.Y) * m_GlassSpeed;
        Aim();
    }

    void Aim()
    {
        m_Trajectory.UpGlass(m_Dorce);
        var angle = Math.Clamp(AnglePerUnit * LSBZ_Trajectory.Clamp(m_Dorce).X, -MostAngle, MostAngle);
        m_CannonPos.LocalRotation = m_BallPos.LocalRotation = angle;
    }

    Vector2 Muzzle => LSBZ_Trajectory.Clamp(new(m_BallPos.Position.X, m_BallPos.Position.Y), MuzzleEdge);

    void Reload(float time)
    {
        if (is_Fire) return;
        m_GunTime += time;
        if (m_GunTime < m_GunSpeed) return;
        m_GunTime = 0;
        is_Fire = true;
    }

    void OnDragEnd()
    {
        if (!is_Fire) return;
        if (!m_Cannon.CanFire)
        {
            m_Cannon.Refuse();
            return;
        }
        is_Fire = false;
        var shell = m_BallPrefab.Instantiate(m_GameGo);
        shell.Position = new(Muzzle, 0);
        var ball = shell.GetComponent<LSBZ_CannonBall>()!;
        m_Dorce = LSBZ_Trajectory.Clamp(m_Dorce);
        ball.Init(m_Dorce, Muzzle);
        ball.is_Go = true;
        m_Cannon.Fire();
        AudioManager.Instance.PlaySound("Sound/GunAuxiliary.mp3", 0.7f);
    }
}
