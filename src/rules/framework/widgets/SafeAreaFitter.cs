using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Keeps a panel clear of the notch, on screens that have one.</summary>
public sealed class SafeAreaFitter : CustomBehaviour
{
    const float Below = 20, Above = 100;

    /// <summary>Looks again a second later: some devices tell of their notch late.</summary>
    public bool mDelayCheck;

    protected override void OnStart()
    {
        if (mDelayCheck && Outside.UnsafeHeight <= 0) StartSchedulerOnce(Fit, 1);
        else Fit();
    }

    void Fit()
    {
        if (Outside.UnsafeHeight <= 0 || Object.Rect is not { } rect) return;
        rect.OffsetMin += new Vector2(0, Below);
        rect.OffsetMax -= new Vector2(0, Above);
    }
}
