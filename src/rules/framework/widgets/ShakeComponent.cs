/*
 * Adds a random step to the object's position in each frame of a shake. RunShake, called directly
 * or through the screen-shake message, only sets the state; OnFrame does the moving. The steps are
 * summed in offset, so the end can undo them without a stored starting place.
 */
using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Shakes its object, by call or when the screen is to shake, and brings it back to its place.</summary>
public sealed class ShakeComponent : Component, IMessageHandler
{
    public float shakeTime = 0.3f;

    /// <summary>The longest step of a frame.</summary>
    public float shakeAmount = 0.7f;
    public bool isHorizontal = true, isVertical = true;

    /// <summary>The steps get shorter towards the end.</summary>
    public bool isAmountLess;

    bool mIsRun;
    float mRunTime, mShakeAmount;
    Vector3 offset;

    /// <summary>
    /// Taken off per frame, not per second: with 0.3 and 0.7 it is about 0.047, which uses up the
    /// amount in 15 frames.
    /// </summary>
    float mOffsetAmountLess => 0.02f / shakeTime * shakeAmount;

    public void RunShake()
    {
        // A call during a running shake changes nothing, neither its time nor its strength.
        if (!mIsRun) (mIsRun, mRunTime, mShakeAmount) = (true, 0, shakeAmount);
    }

    public void MessageCallbackHandler(string route, object? msg) => RunShake();

    protected override void OnStart() => MessageManager.Instance.AddListener(Constant.MSG_SHAKE_SCREEN, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    protected override void OnFrame(float time)
    {
        if (!mIsRun) return;
        mRunTime += time;
        mIsRun = mRunTime < shakeTime;
        // The last frame steps back by the whole sum, which also leaves offset at zero for the
        // next shake.
        var step = mIsRun ? InsideSphere() * new Vector3(isHorizontal ? 1 : 0, isVertical ? 1 : 0, 0) * mShakeAmount : -offset;
        offset += step;
        Object.LocalPosition += step;
        if (isAmountLess) mShakeAmount = Math.Max(0, mShakeAmount - mOffsetAmountLess);
    }

    static Vector3 InsideSphere()
    {
        // Points of the cube outside the unit sphere are drawn again, so no step gets longer than
        // mShakeAmount.
        while (true)
        {
            var point = new Vector3(RandomHelper.RandomRange(-1f, 1f), RandomHelper.RandomRange(-1f, 1f), RandomHelper.RandomRange(-1f, 1f));
            if (point.LengthSquared() <= 1) return point;
        }
    }
}
