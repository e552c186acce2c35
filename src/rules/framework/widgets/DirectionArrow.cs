/*
 * Turns the joystick's value into a rotation by listening to its events from OnStart until
 * OnDestroy. The subscription outlasts hiding, so Point can switch the inactive object on again.
 */
using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Points where the joystick above it is pushed.</summary>
public sealed class DirectionArrow : Component
{
    JoystickController? joystick;

    protected override void OnStart()
    {
        joystick = Object.GetComponentInParent<JoystickController>()
            ?? throw new InvalidOperationException("The directional arrow is an optional part of the joystick and it relies on the instance of the joystick!");
        joystick.OnValueChanged += Point;
        joystick.OnPointerUp += Hide;
        Hide(Vector2.Zero);
    }

    protected override void OnDestroy()
    {
        if (joystick == null) return;
        joystick.OnValueChanged -= Point;
        joystick.OnPointerUp -= Hide;
    }

    void Hide(Vector2 value) => Object.SetActive(false);

    void Point(Vector2 value)
    {
        // The joystick reports every frame; at rest this keeps the arrow hidden after Hide.
        if (value == Vector2.Zero) return;
        Object.SetActive(true);
        // Degrees from the positive X axis: (0, 1) gives 90.
        Object.LocalRotation = MathF.Atan2(value.Y, value.X) * (180 / MathF.PI);
    }
}
