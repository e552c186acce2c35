/*
 * Holds what one thing on the field is worth and lets it swim to and fro until it is caught.
 * InitWidget, called once the thing stands in its place, draws range, speed and direction; OnFrame
 * then moves it, and Hited stops it for good so that the claws can carry it off.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>A thing on the sea floor, or something that swims above it.</summary>
public sealed class KuangGongWidget : Component
{
    const float RangeUnit = 50;

    /// <summary>What is turned when it swims to the other side.</summary>
    SceneObject mSundrueObj;
    Figure? mHitSkeleton;
    string mHitAnimName = "";

    float mStartPositionX, mMoveRange, mMoveSpeed = 1;
    int mDirMove = 1;

    public bool mIsHited { get; private set; }
    public SalvageSundriesInfo SundriesInfo { get; private set; }

    public void InitWidget(SalvageSundriesInfo info)
    {
        SundriesInfo = info;
        if (StaticDataInterface.HuangJinKuangGongeSundries.GetDataByID(info.ID) is not { } row) return;
        // Between half and all of the table's range, in steps of 50 units: 4 gives 100 to 200
        // units to either side. Zero means it stays put.
        mMoveRange = RandomHelper.RandomRange(row.MoveRange * 0.5f, row.MoveRange);
        mStartPositionX = Object.LocalPosition.X;
        mMoveSpeed *= RandomHelper.RandomRange(0.5f, 1f);
        // The angle in the table only says whether to turn it at random; its size is not used.
        if (row.Angle > 0) Object.LocalRotation = RandomHelper.RandomRange(0, 360);
        if (mMoveRange <= 0) return;
        if (RandomHelper.RandomRange(0f, 1f) >= 0.5f) mDirMove = -1;
        mSundrueObj.LocalScale = new(mSundrueObj.LocalScale.X * mDirMove, 1);
    }

    protected override void OnFrame(float time)
    {
        if (mIsHited || mMoveRange <= 0) return;
        var x = Object.LocalPosition.X + mMoveSpeed * mDirMove;
        Object.LocalPosition = Object.LocalPosition with { X = x };
        // Turns only if it is past the edge and still heading outwards. With range 2 and speed 0.7
        // from X 0, it swims on at 99.4 and turns at 100.1.
        if (MathF.Abs(x - mStartPositionX) < mMoveRange * RangeUnit || (x - mStartPositionX) * mDirMove < 0) return;
        mDirMove = -mDirMove;
        mSundrueObj.LocalScale = new(-mSundrueObj.LocalScale.X, 1);
    }

    public void Hited()
    {
        mIsHited = true;
        if (mHitAnimName.Length > 0) mHitSkeleton?.Play(mHitAnimName, loop: true);
    }
}
