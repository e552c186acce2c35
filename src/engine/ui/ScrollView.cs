using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A window over content larger than itself, moved by fingers and wheel; it clips and takes touches by itself.</summary>
public sealed class ScrollView : Component, IPointerDown, IPotentialDrag, IDragChoice, IBeginDrag, IDrag, IEndDrag, IWheel
{
    /// <summary>Units that one notch of the wheel moves.</summary>
    const float WheelStep = 120;
    /// <summary>The part of the speed that is left after a second of free movement.</summary>
    const float Friction = 0.1f;
    const float ReturnSeconds = 0.1f;
    const float LeastSpeed = 5;

    Vector2 speed, dragged, lastPart;
    bool isDragging;

    /// <summary>What moves; by itself the first child.</summary>
    [Content] public SceneObject? Content { get; set; }
    [Content] public bool Horizontal { get; set; }
    [Content] public bool Vertical { get; set; } = true;

    /// <summary>Whether the content can be pulled beyond its ends, from where it comes back.</summary>
    [Content] public bool IsElastic { get; set; } = true;
    [Content] public bool HasInertia { get; set; } = true;

    /// <summary>Raised with <see cref="Position"/> whenever it changed.</summary>
    public event Action<Vector2>? Changed;

    /// <summary>Which part shows: x 0 = left end to 1 = right end, y 0 = lower end to 1 = upper end.</summary>
    public Vector2 Position
    {
        get
        {
            var (offset, room) = Measure();
            return new(room.X > 0 ? offset.X / room.X : 0, room.Y > 0 ? 1 - offset.Y / room.Y : 1);
        }
        set
        {
            speed = Vector2.Zero;
            var room = Measure().Room;
            MoveTo(new(room.X * value.X, room.Y * (1 - value.Y)));
        }
    }

    /// <summary>Scrolls as little as needed to show an object of the content.</summary>
    public void Reveal(SceneObject target)
    {
        if (target.Rect is not { } rect) return;
        var (offset, room) = Measure();
        var view = Object.Rect!;
        var low = Object.ToLocal(target.ToWorld(new(rect.LocalMin, 0)));
        var high = Object.ToLocal(target.ToWorld(new(rect.LocalMax, 0)));
        if (low.X < view.LocalMin.X) offset.X -= view.LocalMin.X - low.X;
        else if (high.X > view.LocalMax.X) offset.X += high.X - view.LocalMax.X;
        if (high.Y > view.LocalMax.Y) offset.Y -= high.Y - view.LocalMax.Y;
        else if (low.Y < view.LocalMin.Y) offset.Y += view.LocalMin.Y - low.Y;
        speed = Vector2.Zero;
        MoveTo(Vector2.Clamp(offset, Vector2.Zero, room));
    }

    /// <summary>Ends all movement where it is.</summary>
    public void Stop() => speed = Vector2.Zero;

    public void OnPointerDown(PointerEvent e) => Stop();
    public void OnPotentialDrag(PointerEvent e) => Stop();

    public bool TakesDrag(Vector2 way) => Math.Abs(way.X) > Math.Abs(way.Y) ? Horizontal : Vertical;

    public void OnBeginDrag(PointerEvent e)
    {
        isDragging = true;
        dragged = Vector2.Zero;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!isDragging) return;
        dragged += e.Delta;
        var (offset, room) = Measure();
        // Content goes with the finger, harder the further it is beyond its end.
        var step = new Vector2(-e.Delta.X, e.Delta.Y);
        if (IsElastic) step *= new Vector2(Ease(offset.X, step.X, room.X, Object.Rect!.Size.X), Ease(offset.Y, step.Y, room.Y, Object.Rect.Size.Y));
        MoveTo(IsElastic ? offset + step : Vector2.Clamp(offset + step, Vector2.Zero, room));
    }

    public void OnEndDrag(PointerEvent e)
    {
        isDragging = false;
        if (!HasInertia) speed = Vector2.Zero;
    }

    public void OnWheel(PointerEvent e)
    {
        var (offset, room) = Measure();
        speed = Vector2.Zero;
        var way = -e.Wheel * WheelStep;
        MoveTo(Vector2.Clamp(offset + (Vertical ? new Vector2(0, way) : new Vector2(way, 0)), Vector2.Zero, room));
    }

    protected internal override void OnCreate()
    {
        Object.AddRect();
        Content ??= Object.Children.Count > 0 ? Object.Children[0] : null;
        if (GetComponent<ClipMask>() == null) Object.AddComponent<ClipMask>();
        if (GetComponent<Graphic>() == null) Object.AddComponent<TouchArea>();
    }

    protected internal override void OnDisable()
    {
        isDragging = false;
        speed = Vector2.Zero;
    }

    protected internal override void OnFrame(float time)
    {
        if (!Content.IsAlive()) return;
        if (isDragging)
        {
            // The speed at which a finger lets go, smoothed over some frames.
            speed = Vector2.Lerp(speed, new Vector2(-dragged.X, dragged.Y) / time, 0.3f);
            dragged = Vector2.Zero;
        }
        else
        {
            Glide(time);
        }
        var part = Position;
        if (part == lastPart) return;
        lastPart = part;
        Changed?.Invoke(part);
    }

    void Glide(float time)
    {
        var (offset, room) = Measure();
        var (x, speedX) = Glide(offset.X, speed.X, room.X, time);
        var (y, speedY) = Glide(offset.Y, speed.Y, room.Y, time);
        speed = new(speedX, speedY);
        if (x != offset.X || y != offset.Y) MoveTo(new(x, y));
    }

    (float At, float Speed) Glide(float at, float speed, float room, float time)
    {
        var end = Math.Clamp(at, 0, room);
        if (at != end)
        {
            if (!IsElastic) return (end, 0);
            at = end + (at - end) * MathF.Exp(-time / ReturnSeconds);
            return (Math.Abs(at - end) < 0.5f ? end : at, 0);
        }
        if (speed == 0) return (at, 0);
        speed *= MathF.Pow(Friction, time);
        return (at + speed * time, Math.Abs(speed) < LeastSpeed ? 0 : speed);
    }

    static float Ease(float at, float step, float room, float view)
    {
        var beyond = at < 0 && step < 0 ? -at : at > room && step > 0 ? at - room : 0;
        return beyond > 0 ? Math.Max(0, 1 - beyond * 2 / Math.Max(view, 1)) * 0.5f : 1;
    }

    /// <summary>How far the content stands beyond the view's left and upper edge, and how far it may.</summary>
    (Vector2 Offset, Vector2 Room) Measure()
    {
        if (!Content.IsAlive() || Content.Rect is not { } inner) return default;
        var view = Object.Rect!;
        var place = Content.LocalPosition;
        var left = place.X - inner.Pivot.X * inner.Size.X * Content.LocalScale.X;
        var top = place.Y + (1 - inner.Pivot.Y) * inner.Size.Y * Content.LocalScale.Y;
        var room = Vector2.Max(Vector2.Zero, inner.Size * Content.LocalScale - view.Size);
        return (new(Horizontal ? view.LocalMin.X - left : 0, Vertical ? top - view.LocalMax.Y : 0), new(Horizontal ? room.X : 0, Vertical ? room.Y : 0));
    }

    void MoveTo(Vector2 offset)
    {
        if (!Content.IsAlive()) return;
        var change = offset - Measure().Offset;
        Content.LocalPosition += new Vector3(Horizontal ? -change.X : 0, Vertical ? change.Y : 0, 0);
    }
}
