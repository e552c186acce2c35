using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The botanist with her whirling blades: walks where the joystick points and cuts whatever is in reach.</summary>
public sealed class SpiritPlayer : Component
{
    const float BladeEdge = 0.5f;

    // How far the hedge reaches in over the ground.
    const float HedgeDepth = 1.4f;

    readonly List<Shape> found = [];

    SceneObject mPlayerParent, mWeaponStarPosition, mWeaponEndPosition;
    JoystickController mJoystickController;
    Figure mPlayerSk, mGecaotexiao;
    float mDistance, lastLocalPosX;
    bool mIsPlayerSkPlaying;
    float minX, minY, maxX, maxY;
    Game mGameState;

    public float mSpeed { get; set; }

    /// <summary>How fast the blades turn; nothing depends on it.</summary>
    public float mRotationSpeed { get; private set; }

    public Vector3 Place => mPlayerParent.Position;

    /// <summary>How far the mower reaches.</summary>
    public float Reach => mDistance - BladeEdge;

    /// <summary>Told the player's place after each step.</summary>
    public event Action<Vector3>? mPositionCallBack;

    public void Init(float baseSpeed, float attackSpeed)
    {
        (mSpeed, mRotationSpeed) = (baseSpeed, attackSpeed);
        MeasureReach();
    }

    /// <summary>Hears where the game stands; she only walks and cuts while it is played.</summary>
    public void GetGameState(Game game) => mGameState = game;

    /// <summary>Where the player may walk: up to the hedges round the cells that have these middles.</summary>
    public void SetMapPosition(Vector2 first, Vector2 last, float blockLength)
    {
        var room = blockLength / 2 - HedgeDepth;
        (minX, minY) = (first.X - room, first.Y - room);
        (maxX, maxY) = (last.X + room, last.Y + room);
    }

    public bool TestPosition(Vector2 point) => point.X > minX && point.X < maxX && point.Y > minY && point.Y < maxY;

    public void MoveTo(Vector2 place) => mPlayerParent.LocalPosition = new(place, mPlayerParent.LocalPosition.Z);

    public void PlayGecaoSk(bool isPlay)
    {
        mGecaotexiao.Object.SetActive(isPlay);
        if (isPlay) mGecaotexiao.Play("daohua", loop: true);
        mPlayerSk.Play(isPlay ? "idle_gecao" : "idle", loop: true);
    }

    /// <summary>A wider circle of blades.</summary>
    public void ChangeAttackRange(float value)
    {
        var scale = mGecaotexiao.Object.LocalScale + new Vector2(value * 0.25f);
        mGecaotexiao.Object.LocalScale = scale;
        MeasureReach();
        mRotationSpeed += value * 100;
    }

    void MeasureReach() => mDistance = Math.Abs(mWeaponEndPosition.Position.Y - mWeaponStarPosition.Position.Y);

    protected override void OnStart() => mJoystickController.OnValueChanged += _ => PlayerMovement();

    protected override void OnFrame(float time)
    {
        if (mGameState != Game.Playing) return;
        found.Clear();
        var blades = mWeaponStarPosition.Position;
        Overlaps.FindInCircle(new(blades.X, blades.Y), Reach, found);
        foreach (var shape in found) shape.GetComponent<SpiritPlantItem>()?.Trigger();
    }

    void PlayerMovement()
    {
        if (!mJoystickController.IsDraging || mGameState != Game.Playing)
        {
            PlayerSk(false);
            return;
        }
        var way = mJoystickController.Value;
        if (way.Length() > 1e-5f) way = Vector2.Normalize(way);
        var here = new Vector2(mPlayerParent.LocalPosition.X, mPlayerParent.LocalPosition.Y);
        var place = here + way * (mSpeed * World.FrameTime);

        // Whoever runs into a hedge slides along it.
        if (!TestPosition(place with { Y = here.Y })) place.X = here.X;
        if (!TestPosition(place with { X = here.X })) place.Y = here.Y;
        PlayerSk(place != here);
        if (place == here) return;
        MoveTo(place);
        UpdateCharacterFlip(place.X);
        mPositionCallBack?.Invoke(Place);
    }

    void PlayerSk(bool isPlay)
    {
        if (isPlay == mIsPlayerSkPlaying) return;
        mIsPlayerSkPlaying = isPlay;
        if (mGameState != Game.End) mPlayerSk.Play(isPlay ? "move_gecao" : "idle_gecao", loop: true);
    }

    void UpdateCharacterFlip(float x)
    {
        if (x != lastLocalPosX) mPlayerSk.Mirrored = x > lastLocalPosX;
        lastLocalPosX = x;
    }
}
