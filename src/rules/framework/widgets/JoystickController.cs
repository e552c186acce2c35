using System.Numerics;

namespace Dragonship.Framework;

/// <summary>
/// A joystick under the finger. Its knob follows within a radius; the value is its place as a part of that, -1 to 1 each way.
/// </summary>
public sealed class JoystickController : Component, IPointerDown, IPotentialDrag, IDrag, IPointerUp
{
    const int Nobody = int.MinValue;

    [Flags]
    public enum Direction { Horizontal = 1, Vertical = 2 }

    public delegate void JoystickEvent(Vector2 value);

    public float maxRadius = 100;
    public Direction activatedAxis = Direction.Horizontal | Direction.Vertical;

    /// <summary>The ring comes to where the finger touches down.</summary>
    public bool dynamic = true;

    public SceneObject handle, backGround;
    Vector3 backGroundOriginLocalPostion;
    Vector2 pointerDownPosition;
    int fingerId = Nobody;

    /// <summary>Raised every frame, also at rest.</summary>
    public event JoystickEvent? OnValueChanged;
    public event JoystickEvent? OnPointerDown, OnPointDrag, OnPointerUp;

    public bool IsDraging => fingerId != Nobody;
    public Vector2 Value => new(handle.LocalPosition.X / maxRadius, handle.LocalPosition.Y / maxRadius);

    public bool DynamicJoystick
    {
        get => dynamic;
        set
        {
            if (dynamic == value) return;
            dynamic = value;
            ConfigJoystick();
        }
    }

    public SceneObject GetHandle() => handle;

    /// <summary>A ring that comes to the finger is touched anywhere in its area, one that stays only at its knob.</summary>
    public void ConfigJoystick()
    {
        if (!dynamic) backGroundOriginLocalPostion = backGround.LocalPosition;
        GetComponent<Graphic>()?.RaycastTarget = dynamic;
        handle.GetComponent<Graphic>()?.RaycastTarget = !dynamic;
    }

    public void ShowTransform(bool isShow)
    {
        backGround.SetActive(isShow);
        handle.SetActive(isShow);
    }

    public void RestJoystick()
    {
        backGround.LocalPosition = backGroundOriginLocalPostion;
        handle.LocalPosition = Vector3.Zero;
        fingerId = Nobody;
    }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (IsDraging) return;
        (fingerId, pointerDownPosition) = (e.Pointer, e.Place);
        if (dynamic) backGround.Position = new(e.Place, backGround.Position.Z);
        OnPointerDown?.Invoke(Value);
    }

    void IPotentialDrag.OnPotentialDrag(PointerEvent e) => e.DragsAtOnce = true;

    void IDrag.OnDrag(PointerEvent e)
    {
        if (e.Pointer != fingerId) return;
        var way = e.Place - pointerDownPosition;
        if (way.Length() > maxRadius) way *= maxRadius / way.Length();
        handle.LocalPosition = new(activatedAxis.HasFlag(Direction.Horizontal) ? way.X : 0, activatedAxis.HasFlag(Direction.Vertical) ? way.Y : 0, 0);
        OnPointDrag?.Invoke(Value);
    }

    void IPointerUp.OnPointerUp(PointerEvent e)
    {
        if (e.Pointer != fingerId) return;
        OnPointerUp?.Invoke(Value);
        RestJoystick();
    }

    protected override void OnCreate() => backGroundOriginLocalPostion = backGround.LocalPosition;
    protected override void OnFrame(float time) => OnValueChanged?.Invoke(Value);
    protected override void OnDisable() => RestJoystick();
}
