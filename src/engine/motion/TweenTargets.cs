using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What can be tweened. Every call starts at once, unless the tween is given to a <see cref="Sequence"/>.</summary>
public static class TweenTargets
{
    static readonly TweenProperty position = new(o => new(((SceneObject)o).Position, 0), (o, v) => ((SceneObject)o).Position = new(v.X, v.Y, v.Z));
    static readonly TweenProperty positionY = new(o => new(((SceneObject)o).Position.Y), (o, v) => ((SceneObject)o).Position = ((SceneObject)o).Position with { Y = v.X });
    static readonly TweenProperty localPosition = new(o => new(((SceneObject)o).LocalPosition, 0), (o, v) => ((SceneObject)o).LocalPosition = new(v.X, v.Y, v.Z));
    static readonly TweenProperty scale = new(o => new(((SceneObject)o).LocalScale, 0, 0), (o, v) => ((SceneObject)o).LocalScale = new(v.X, v.Y));
    static readonly TweenProperty rotation = new(o => new(((SceneObject)o).LocalRotation), (o, v) => ((SceneObject)o).LocalRotation = v.X);
    static readonly TweenProperty anchored = new(o => new(RectOf(o).AnchoredPosition, 0, 0), (o, v) => RectOf(o).AnchoredPosition = new(v.X, v.Y));
    static readonly TweenProperty anchoredX = new(o => new(RectOf(o).AnchoredPosition.X), (o, v) => RectOf(o).AnchoredPosition = RectOf(o).AnchoredPosition with { X = v.X });
    static readonly TweenProperty anchoredY = new(o => new(RectOf(o).AnchoredPosition.Y), (o, v) => RectOf(o).AnchoredPosition = RectOf(o).AnchoredPosition with { Y = v.X });
    static readonly TweenProperty colorAlpha = new(o => new(((ITinted)o).Color.A), (o, v) => ((ITinted)o).Color = ((ITinted)o).Color.WithAlpha(v.X));
    static readonly TweenProperty groupAlpha = new(o => new(((IFaded)o).Alpha), (o, v) => ((IFaded)o).Alpha = v.X);
    static readonly TweenProperty fill = new(o => new(((IFilled)o).FillAmount), (o, v) => ((IFilled)o).FillAmount = v.X);

    /// <summary>Moves to a place of the world (of the screen, for the user interface).</summary>
    public static Tween TweenMove(this SceneObject target, Vector3 to, float seconds) => new PropertyTween(target, position, new(to, 0), seconds);
    public static Tween TweenMoveY(this SceneObject target, float to, float seconds) => new PropertyTween(target, positionY, new(to), seconds);

    public static Tween TweenLocalMove(this SceneObject target, Vector3 to, float seconds) => new PropertyTween(target, localPosition, new(to, 0), seconds);

    /// <summary>Moves by a distance in the space of the parent.</summary>
    public static Tween TweenMoveBy(this SceneObject target, Vector3 by, float seconds) => new PropertyTween(target, localPosition, new(by, 0), seconds, isRelative: true);

    /// <summary>Moves along straight lines through the places of the world, at an even speed.</summary>
    public static Tween TweenPath(this SceneObject target, IReadOnlyList<Vector3> places, float seconds) => new PathTween(target, places, seconds);

    public static Tween TweenScale(this SceneObject target, float to, float seconds) => target.TweenScale(new Vector2(to), seconds);
    public static Tween TweenScale(this SceneObject target, Vector2 to, float seconds) => new PropertyTween(target, scale, new(to, 0, 0), seconds);

    /// <summary>Turns to a local rotation in degrees; from 0 to 720 are two full turns.</summary>
    public static Tween TweenRotate(this SceneObject target, float to, float seconds) => new PropertyTween(target, rotation, new(to), seconds);

    /// <summary>Turns by so many degrees from where the object is when the tween begins.</summary>
    public static Tween TweenRotateBy(this SceneObject target, float by, float seconds) => new PropertyTween(target, rotation, new(by), seconds, isRelative: true);

    /// <summary>Shakes the object about its place, weaker and weaker.</summary>
    public static Tween TweenShake(this SceneObject target, float seconds, float strength, int vibrations = 10) => new ShakeTween(target, seconds, strength, vibrations);

    public static Tween TweenAnchored(this SceneObject target, Vector2 to, float seconds) => new PropertyTween(target, anchored, new(to, 0, 0), seconds);
    public static Tween TweenAnchoredX(this SceneObject target, float to, float seconds) => new PropertyTween(target, anchoredX, new(to), seconds);
    public static Tween TweenAnchoredY(this SceneObject target, float to, float seconds) => new PropertyTween(target, anchoredY, new(to), seconds);
    public static Tween TweenAnchored(this UiRect target, Vector2 to, float seconds) => target.Object.TweenAnchored(to, seconds);
    public static Tween TweenAnchoredX(this UiRect target, float to, float seconds) => target.Object.TweenAnchoredX(to, seconds);
    public static Tween TweenAnchoredY(this UiRect target, float to, float seconds) => target.Object.TweenAnchoredY(to, seconds);

    public static Tween TweenAlpha(this ITinted target, float to, float seconds) => new PropertyTween(target, colorAlpha, new(to), seconds);
    public static Tween TweenAlpha(this IFaded target, float to, float seconds) => new PropertyTween(target, groupAlpha, new(to), seconds);
    public static Tween TweenFill(this IFilled target, float to, float seconds) => new PropertyTween(target, fill, new(to), seconds);

    /// <summary>Kills all tweens of the object and its components; those of its children go on.</summary>
    public static void KillTweens(this SceneObject target) => Tweens.KillFor(target);

    /// <summary>Kills the tweens of this component's own values.</summary>
    public static void KillTweens(this Component target) => Tweens.KillFor(target);

    static UiRect RectOf(object target) => ((SceneObject)target).Rect ?? throw new InvalidOperationException($"{target} has no rectangle.");
}
