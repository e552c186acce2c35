using System.Numerics;

namespace Dragonship.UI.Main;

/// <summary>Little helms fly from the ship's helm to the compass whenever a good stroke brings its next use nearer.</summary>
public sealed class MainEffectCtrl : Component, IMessageHandler
{
    const int IconCount = 4;

    SceneObject mShipRudderIcon, mCompassEndPoint;
    Image mShipRudderIconLight;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_SHOW_COMPASS_ANIM, this);
        mShipRudderIconLight.Color = Color.White.WithAlpha(0);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (msg is Vector3 helm) ShowShipRudderEffect(helm);
    }

    public void ShowShipRudderEffect(Vector3 helm)
    {
        // While a fight or the dial hides the compass there is nothing to fly to.
        if (Camera.Main is not { } camera || !mCompassEndPoint.ActiveInHierarchy) return;
        var start = new Vector3(camera.WorldToScreen(helm), 0);
        for (var i = 0; i < IconCount; i++) IconFlight.Burst(CreateOne(mShipRudderIcon), start, mCompassEndPoint.Position, i);
        mShipRudderIconLight.KillTweens();
        new Sequence().Interval(1.4f).Append(mShipRudderIconLight.TweenAlpha(1, 0.5f)).Append(mShipRudderIconLight.TweenAlpha(0, 0.5f));
    }

    SceneObject CreateOne(SceneObject template)
    {
        var icon = template.Instantiate(Object);
        icon.SetActive(true);
        return icon;
    }
}
