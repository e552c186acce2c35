namespace Dragonship.Framework;

/// <summary>Fades an image in and out without an end.</summary>
public sealed class Blink : Component
{
    public float BlinkTime = 0.5f;
    Image? mLight;

    protected override void OnStart()
    {
        if (mLight == null) return;
        mLight.Color = Color.Clear;
        mLight.TweenAlpha(1, BlinkTime).Loops(-1, LoopKind.Yoyo);
    }
}
