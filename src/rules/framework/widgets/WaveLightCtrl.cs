namespace Dragonship.Framework;

/// <summary>Lets a band of light run over its image again and again.</summary>
public sealed class WaveLightCtrl : Component
{
    const float Speed = 0.8f;

    /// <summary>Seconds between two runs.</summary>
    public float mDelayTime = 1;

    /// <summary>Where the band stands, from 0 to 1.</summary>
    float mValue;
    float mCurDelayTime;
    Image? mImage;

    protected override void OnStart() => mImage = GetComponent<Image>();

    protected override void OnFrame(float time)
    {
        if (mImage == null) return;
        if (mValue < 1) mValue += Speed * time;
        else if ((mCurDelayTime += time) >= mDelayTime) mValue = mCurDelayTime = 0;
        mImage.Effects.Sweep = mValue < 1 ? mValue : 0;
    }
}
