namespace Dragonship.Framework;

/// <summary>Shakes its object, by call or when the screen is to shake, and brings it back to its place.</summary>
public sealed class ShakeComponent : Component, IMessageHandler
{
    public float shakeTime = 0.3f;
    public float shakeAmount = 0.7f;
    Tween? running;

    public void RunShake()
    {
        running?.Complete();
        running = Object.TweenShake(shakeTime, shakeAmount);
    }

    public void MessageCallbackHandler(string route, object? msg) => RunShake();

    protected override void OnStart() => MessageManager.Instance.AddListener(Constant.MSG_SHAKE_SCREEN, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);
}
