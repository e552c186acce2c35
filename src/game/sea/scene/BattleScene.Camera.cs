using System.Numerics;

namespace Dragonship.Sea;

// The eye over the sea: it follows a place and a size that others choose.
public partial class BattleScene
{
    const float StartCameraSize = 12, IslandSize = 6, ZoomSpeed = 12, FollowSpeed = 200;

    static readonly Vector2 islandPlace = new(0, 3);

    Camera mBattleCameraControll;
    SceneObject mBattleShakeRootObject;

    Vector2 cameraTarget;
    float mTargetCameraOrthographicSize, mCurCameraOrthographicSize;
    bool mIsShipBuildCameraMove;
    Tween? shake;

    static Static_ShipData_t? Stage => StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage);

    static float FightCameraSize => UserModel.Instance.mShipStage switch { 1 => 8.5f, 2 => 9.5f, _ => FreeWater.WidestView };

    /// <summary>While the ship sails.</summary>
    public void SetCommonCameraMsg() => Look(Vector2.Zero, Stage?.Camera);

    public void SetFightCameraMsg() => Look(Vector2.Zero, FightCameraSize);
    public void SetIslandCameraMsg() => Look(islandPlace, IslandSize);
    public void SetShipPartCameraMsg() => Look(new(0, -2), null);

    public void SetShipBuildCameraMsg()
    {
        Look(new(0, -4), null);
        mIsShipBuildCameraMove = true;
    }

    public void ResetCameraPos() => cameraTarget = Vector2.Zero;


    /// <summary>The sides are lined up about the middle of the field.</summary>
    public void ChangeCameraToFormationPos() => ResetCameraPos();

    public float GetBattleCameraSpeed() => FollowSpeed * (mIsShipBuildCameraMove ? 2 : 1);

    public void ChangeCameraScaleSize(float targetSize) => mTargetCameraOrthographicSize = targetSize;
    public void ResumeCameraScaleSize() => ChangeCameraScaleSize(StartCameraSize);
    public bool IsDefaultCameraOrthographicSize() => mCurCameraOrthographicSize == StartCameraSize;

    public void ChangeCameraScaleSizeWithoutAnim(float targetSize)
    {
        mTargetCameraOrthographicSize = mCurCameraOrthographicSize = targetSize;
        mBattleCameraControll.Size = targetSize;
    }

    /// <summary>Shakes the picture; it comes to rest where it was.</summary>
    public void StartShake(float shakeTime, float shakeStrength)
    {
        shake?.Kill();
        mBattleShakeRootObject.LocalPosition = Vector3.Zero;
        shake = mBattleShakeRootObject.TweenShake(shakeTime, shakeStrength)
            .OnEnd(() => shake = mBattleShakeRootObject.TweenLocalMove(Vector3.Zero, 0.3f));
    }

    void Look(Vector2 place, float? size)
    {
        cameraTarget = place;
        if (size != null) mTargetCameraOrthographicSize = size.Value;
        mIsShipBuildCameraMove = false;
    }

    void CameraUpdate(float time)
    {
        var eye = mBattleCameraControll.Object;
        var place = new Vector2(eye.LocalPosition.X, eye.LocalPosition.Y);
        if (place == cameraTarget) return;
        var way = cameraTarget - place;
        var step = GetBattleCameraSpeed() * time;
        place = step >= way.Length() ? cameraTarget : place + way / way.Length() * step;
        eye.LocalPosition = new(place, eye.LocalPosition.Z);
    }

    void UpdateCameraScaleSize(float time)
    {
        var way = mTargetCameraOrthographicSize - mCurCameraOrthographicSize;
        if (way == 0) return;
        var step = ZoomSpeed * time;
        mCurCameraOrthographicSize = step >= Math.Abs(way) ? mTargetCameraOrthographicSize : mCurCameraOrthographicSize + Math.Sign(way) * step;
        mBattleCameraControll.Size = mCurCameraOrthographicSize;
    }
}
