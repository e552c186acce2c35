using System.Numerics;

namespace Dragonship.Sea;

/// <summary>The little marker above work on deck: the time that is left, how much is done, and a tap.</summary>
public sealed class ShipEventComponent : Component, IWorldTap
{
    // The rim of the picture covers the ends of the fill.
    const float Least = 0.045f, Reach = 0.91f;

    public SceneObject? mEventTimeObject, mEventValueObject, mFinishEffectObject;
    public Image? mImageEventTimeNum, mImageEventValueNum;
    public Text? mTextEventTIme;

    /// <summary>What the listener of taps is told.</summary>
    public int mKey = 1;

    Action<int>? mClickCallBack;
    int shownSeconds = -1;

    public void SetClickCallBack(Action<int>? callback) => mClickCallBack = callback;
    public void SetEventTimeObjectActive(bool key) => mEventTimeObject?.SetActive(key);
    public void SetEventValueObjectActive(bool key) => mEventValueObject?.SetActive(key);

    /// <summary>The part of the time that is over, 0 to 1.</summary>
    public void SetEventTimeNum(float num)
    {
        if (mImageEventTimeNum != null) mImageEventTimeNum.FillAmount = num;
    }

    public void SetEventTimeText(float time)
    {
        if (mTextEventTIme == null || shownSeconds == (int)time) return;
        shownSeconds = (int)time;
        mTextEventTIme.Value = Utils.GetTimeMS(shownSeconds);
    }

    /// <summary>The part of the work that is done, 0 to 1.</summary>
    public void SetEventValueNum(float num)
    {
        if (mImageEventValueNum != null) mImageEventValueNum.FillAmount = Reach * num + Least;
    }

    public Vector3 GetWorldPos() => Object.Position with { Z = 0 };

    [ButtonCall]
    public void OnClick()
    {
        Log.Info("ShipEventComponent OnClick");
        mClickCallBack?.Invoke(mKey);
    }

    public void OnWorldTap(PointerEvent e) => OnClick();
}
