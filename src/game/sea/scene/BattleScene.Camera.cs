/*
 * Keeps a current and a target value for both the eye's place and its size. Callers set the
 * targets, mostly through Look, and CameraUpdate and UpdateCameraScaleSize carry the current
 * values there at a fixed speed and write them to the scene. Place and size move independently, so
 * one may arrive before the other. A shake moves an object of its own and leaves these values
 * alone.
 */
using System.Numerics;

namespace Dragonship.Sea;

// The eye over the sea: it follows a place and a size that others choose.
public partial class BattleScene
{
    const float IslandSize = 6, ZoomSpeed = 12, EyeDepth = -135;

    static readonly Vector2 islandPlace = new(0, 3);

    Camera mBattleCameraControll;
    SceneObject mBattleCamera, mBattleShakeRootObject;

    /// <summary>Units a second.</summary>
    public float mBattleCameraSpeed = 200;

    public float mDefaultCameraOrthographicSize = 12;

    Vector2 mBattleCameraPos, mBattleTargetCameraPos;
    float mTargetCameraOrthographicSize, mCurCameraOrthographicSize;
    bool mIsShipBuildCameraMove;
    Tween? mShakeSequence;

    static Static_ShipData_t? Stage => StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage);

    /// <summary>
    /// FitBattleField places the bounds of the fight from this same size, so a change here moves
    /// them too.
    /// </summary>
    static float FightCameraSize => UserModel.Instance.mShipStage switch { 1 => 8.5f, 2 => 9.5f, _ => FreeWater.WidestView };

    /// <summary>While the ship sails.</summary>
    public void SetCommonCameraMsg() => Look(Vector2.Zero, Stage?.Camera);

    public void SetFightCameraMsg() => Look(Vector2.Zero, FightCameraSize);
    public void SetIslandCameraMsg() => Look(islandPlace, IslandSize);

    /// <summary>Back to the ship after something else was looked at: on its way, or at its island.</summary>
    public void LookAtVoyage()
    {
        var route = RunningManager.Instance.mSailRouteInfo;
        if (route.isArrived && BattleManager.IsIslandAhead(route)) SetIslandCameraMsg();
        else SetCommonCameraMsg();
    }

    /// <summary>
    /// The null size keeps the present target size, so a zoom under way still runs to its end.
    /// </summary>
    public void SetShipPartCameraMsg() => Look(new(0, -2), null);

    public void SetShipBuildCameraMsg()
    {
        // Look clears the build flag, so the flag has to be set after it, or the doubled speed
        // would be lost.
        Look(new(0, -4), null);
        mIsShipBuildCameraMove = true;
    }

    /// <summary>
    /// Unlike Look, this leaves the target size and the build flag as they are.
    /// </summary>
    public void ResetCameraPos() => mBattleTargetCameraPos = Vector2.Zero;
    public void ChangeCameraToFormationPos() => mBattleTargetCameraPos = new(0, mBattleManager.GetCurMovePos());

    public float GetBattleCameraSpeed() => mBattleCameraSpeed * (mIsShipBuildCameraMove ? 2 : 1);

    public void ChangeCameraScaleSize(float targetSize)
    {
        Log.Info("ChangeCameraScaleSize ChangeCameraScaleSize");
        mTargetCameraOrthographicSize = targetSize;
    }

    public void ResumeCameraScaleSize() => ChangeCameraScaleSize(mDefaultCameraOrthographicSize);
    public bool IsDefaultCameraOrthographicSize() => mCurCameraOrthographicSize == mDefaultCameraOrthographicSize;

    /// <summary>
    /// Sets target and current together; with only the current one set, the next update would zoom
    /// back to the old target.
    /// </summary>
    public void ChangeCameraScaleSizeWithoutAnim(float targetSize)
    {
        mTargetCameraOrthographicSize = mCurCameraOrthographicSize = targetSize;
        mBattleCameraControll.Size = targetSize;
    }

    /// <summary>Shakes the picture; it comes to rest where it was.</summary>
    public void StartShake(float shakeTime, float shakeStrength)
    {
        Log.Info("StartShake StartShake");
        // The settling move at the end is kept in the same field, so a new shake can stop either
        // phase. The object is then zeroed, because a stopped tween may leave it off its place.
        mShakeSequence?.Kill();
        mBattleShakeRootObject.LocalPosition = Vector3.Zero;
        mShakeSequence = mBattleShakeRootObject.TweenShake(shakeTime, shakeStrength)
            .OnEnd(() => mShakeSequence = mBattleShakeRootObject.TweenLocalMove(Vector3.Zero, 0.3f));
    }

    void InitCamera()
    {
        ChangeCameraScaleSizeWithoutAnim(mDefaultCameraOrthographicSize);
        mBattleCamera.LocalPosition = new(mBattleCameraPos, EyeDepth);
    }

    void Look(Vector2 place, float? size)
    {
        mBattleTargetCameraPos = place;
        if (size != null) mTargetCameraOrthographicSize = size.Value;
        mIsShipBuildCameraMove = false;
    }

    void CameraUpdate(float time)
    {
        if (mBattleCameraPos == mBattleTargetCameraPos) return;
        var way = mBattleTargetCameraPos - mBattleCameraPos;
        var step = GetBattleCameraSpeed() * time;
        // The last step lands exactly on the target, which lets the equality test above end the
        // movement. At speed 200 and 0.02 seconds the step is 4: a target 10 away is approached by
        // 4, one 2 away is reached at once.
        mBattleCameraPos = step >= way.Length() ? mBattleTargetCameraPos : mBattleCameraPos + way / way.Length() * step;
        mBattleCamera.LocalPosition = new(mBattleCameraPos, EyeDepth);
    }

    void UpdateCameraScaleSize(float time)
    {
        var way = mTargetCameraOrthographicSize - mCurCameraOrthographicSize;
        if (way == 0) return;
        var step = ZoomSpeed * time;
        // From 12 to 8.5 with 0.1 seconds a call, the step is 1.2: 10.8, 9.6, then 8.5 exactly, as
        // only 1.1 is left. IsDefaultCameraOrthographicSize relies on this exact end.
        mCurCameraOrthographicSize = step >= Math.Abs(way) ? mTargetCameraOrthographicSize : mCurCameraOrthographicSize + Math.Sign(way) * step;
        mBattleCameraControll.Size = mCurCameraOrthographicSize;
    }
}
