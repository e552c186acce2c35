/*
 * Shows passing texts in two ways: AddTip and AddPrivateTip stack tips that OnFrame lifts and
 * fades, while ShowTip plays one in the middle through a tween sequence. Both copy a template
 * through Make and raise Told before they look for that template, so listeners also hear texts
 * that are not drawn. The list of rising tips is shared by the adding and the frame step and must
 * stay oldest first.
 */
using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Short texts that pass: rising ones, several at a time, and one in the middle of the screen.</summary>
public sealed class TipComponent : Component
{
    const float StartHeight = 200;
    const float Way = 500;
    const float Speed = 350;

    /// <summary>The last part of the way, over which a rising tip fades.</summary>
    const float FadingWay = 120;

    static TipComponent? gManager;

    /// <summary>The rising tips, oldest first.</summary>
    readonly List<SceneObject> mTipTemplateObjects = [];
    SceneObject? mTipTemplate, mTip, centre;

    static TipComponent() => World.OnReset(() => Told = null);

    /// <summary>Hears every tip, shown or not.</summary>
    public static event Action<string>? Told;

    public static TipComponent GetInstance() => Managers.Get(ref gManager);

    protected override void OnCreate() => Managers.Register(ref gManager, this);

    public void AddTip(string content)
    {
        Log.Info(content);
        AddPrivateTip(content);
    }

    /// <summary>A rising tip that stays out of the log.</summary>
    public void AddPrivateTip(string content)
    {
        Told?.Invoke(content);
        if (mTipTemplate == null) return;
        var tip = Make(mTipTemplate, content);
        tip.LocalPosition = new(0, StartHeight, 0);
        mTipTemplateObjects.Add(tip);
        if (mTipTemplateObjects.Count < 2) return;

        // Only the newest of the older tips is measured, since all rise at one speed and keep
        // their gaps. With a template 60 high and that tip risen by 35, 25 are missing, and the
        // older tips all move up by 25.
        var missing = mTipTemplate.Rect!.Height - (mTipTemplateObjects[^2].LocalPosition.Y - StartHeight);
        if (missing <= 0) return;
        for (var i = 0; i < mTipTemplateObjects.Count - 1; i++) mTipTemplateObjects[i].LocalPosition += new Vector3(0, missing, 0);
    }

    public void ShowTip(string content)
    {
        Log.Info(content);
        Told?.Invoke(content);
        if (mTip == null) return;
        centre?.Destroy();
        // The sequence holds its own tip, so a later call that replaces centre does not redirect
        // it.
        var tip = centre = Make(mTip, content);
        tip.LocalScale = new(1.2f);
        new Sequence()
            .Append(tip.TweenScale(1, 0.2f))
            .Interval(1)
            .Append(tip.GetComponent<CanvasGroup>()!.TweenAlpha(0, 0.2f))
            .Call(tip.Destroy);
    }

    protected override void OnFrame(float time)
    {
        // Backwards, so that RemoveAt does not shift tips still to be visited.
        for (var i = mTipTemplateObjects.Count - 1; i >= 0; i--)
        {
            var tip = mTipTemplateObjects[i];
            tip.LocalPosition += new Vector3(0, Speed * time, 0);
            var left = mTipTemplate!.LocalPosition.Y + Way - tip.LocalPosition.Y;
            // Full until 120 are left, then in proportion: 60 left gives 0.5.
            if (tip.GetComponent<CanvasGroup>() is { } group) group.Alpha = Math.Clamp(left / FadingWay, 0, 1);
            if (left > 0) continue;
            tip.Destroy();
            mTipTemplateObjects.RemoveAt(i);
        }
    }

    SceneObject Make(SceneObject template, string content)
    {
        var tip = template.Instantiate(Object);
        tip.GetComponentInChildren<Text>()!.Value = content;
        tip.SetActive(true);
        return tip;
    }
}
