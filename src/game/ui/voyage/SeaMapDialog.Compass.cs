/*
 * Brings in the compass after a cleared sea and swings its needle. PassChapter schedules
 * ShowCompass unless the last sea is done; from then on OnFrame moves the needle, besides keeping
 * the chart in place for the window.
 */
namespace Dragonship.UI.Voyage;

// The compass that calls the player on to the next sea; its needle swings until it is tapped.
public sealed partial class SeaMapDialog
{
    /// <summary>Degrees from one end of the swing to the other.</summary>
    const float mPinchAngle = 60;

    SceneObject mLuoPanObj, mLuoPanBg, mLuoPanImg, mLuoPanTxt, mLuoPanTran;
    Image mLuoPanHighLight;
    /// <summary>
    /// Speed in degrees, whose sign is the direction, and the needle's present angle around 0.
    /// </summary>
    float mCompassRotateSpeed = 10, mShipCompassAngle;
    bool mIsRotating;

    void ShowCompass()
    {
        mLuoPanObj.SetActive(true);
        mIsRotating = true;
        var light = mLuoPanHighLight.Object;
        // The starting looks must be set before the tweens: the background has no height, the rest
        // no size.
        mLuoPanBg.LocalScale = new(1, 0);
        mLuoPanImg.LocalScale = mLuoPanTxt.LocalScale = light.LocalScale = default;
        mLuoPanHighLight.Color = mLuoPanHighLight.Color.WithAlpha(0);
        mLuoPanBg.TweenScale(1, 0.3f);
        mLuoPanImg.TweenScale(1, 0.4f).With(Ease.OutBack);
        mLuoPanTxt.TweenScale(1, 0.4f).With(Ease.OutBack);
        // A single flash: the light grows and brightens together, then fades and is switched off.
        new Sequence().EndWith(this)
            .Append(light.TweenScale(1.2f, 0.25f))
            .Join(mLuoPanHighLight.TweenAlpha(0.9f, 0.2f))
            .Append(mLuoPanHighLight.TweenAlpha(0.1f, 0.2f))
            .Call(() => light.SetActive(false));
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        // Stands before the return, because the chart must follow the window without a compass
        // too.
        FollowWindow();
        if (!mIsRotating) return;
        // Held within half the swing either way, -30 to 30, however long a frame lasts.
        mShipCompassAngle = Math.Clamp(mShipCompassAngle + mCompassRotateSpeed * time, -mPinchAngle / 2, mPinchAngle / 2);
        // At an end the speed takes the sign opposite to the angle: at 30 it becomes -10. Setting
        // the sign, not flipping it, keeps the needle from sticking there.
        if (Math.Abs(mShipCompassAngle) >= mPinchAngle / 2) mCompassRotateSpeed = Math.Abs(mCompassRotateSpeed) * -Math.Sign(mShipCompassAngle);
        mLuoPanTran.LocalRotation = mShipCompassAngle;
    }
}
