using System.Numerics;

namespace Dragonship.Framework;

/// <summary>
/// A joystick under the finger. Its knob follows within a radius; the value is its place as a part of that, -1 to 1 each way.
/// </summary>
public sealed class JoystickController : Component, IPointerDown, IPotentialDrag, IDrag, IPointerUp
{
    const int Nobody = int.MinValue;

    public float maxRadius = 100;
    public bool isHorizontal = true;
    public bool isVertical = true;

    /// <summary>The ring comes to where the finger touches down.</summary>
    public bool dynamic = true;

    public SceneObject handle, backGround;
    Vector3 backGroundOrigin;
    int fingerId = Nobody;

    /// <summary>Raised every frame, also at rest.</summary>
    public event Action<Vector2>? ValueChanged;
    public event Action? Released;

    public bool IsDraging => fingerId != Nobody;
    public Vector2 Value => new(handle.LocalPosition.X / maxRadius, handle.LocalPosition.Y / maxRadius);

    public void ShowTransform(bool isShow) => backGround.SetActive(isShow);

    public void RestJoystick()
    {
        backGround.LocalPosition = backGroundOrigin;
        handle.LocalPosition = Vector3.Zero;
        fingerId = Nobody;
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (IsDraging) return;
        fingerId = e.Pointer;
        if (dynamic) backGround.Position = new(e.Place, backGround.Position.Z);
    }

    public void OnPotentialDrag(PointerEvent e) => e.DragsAtOnce = true;

    public void OnDrag(PointerEvent e)
    {
        if (e.Pointer != fingerId) return;
        var way = e.Place - e.PressPlace;
        if (way.Length() > maxRadius) way *= maxRadius / way.Length();
        handle.LocalPosition = new(isHorizontal ? way.X : 0, isVertical ? way.Y : 0, 0);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (e.Pointer != fingerId) return;
        Released?.Invoke();
        RestJoystick();
    }

    protected override void OnCreate() => backGroundOrigin = backGround.LocalPosition;
    protected override void OnFrame(float time) => ValueChanged?.Invoke(Value);
    protected override void OnDisable() => RestJoystick();
}
