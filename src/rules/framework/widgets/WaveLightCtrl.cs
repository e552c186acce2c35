namespace Dragonship.Framework;

/// <summary>Lets a band of light run over its image again and again.</summary>
public sealed class WaveLightCtrl : Component
{
    const float Speed = 0.8f;

    /// <summary>Seconds between two runs.</summary>
    public float mDelayTime = 1;
    float place, waited;

    protected override void OnFrame(float time)
    {
        if (GetComponent<Image>() is not { } image) return;
        if (place < 1) place += Speed * time;
        else if ((waited += time) >= mDelayTime) place = waited = 0;
        image.Effects.Sweep = place < 1 ? place : 0;
    }
}
