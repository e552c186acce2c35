using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What a pointer is doing. Each pointer has one, which changes with it: keep the values, not the object.</summary>
public sealed class PointerEvent
{
    /// <summary>0 for the mouse, fingers count from 1.</summary>
    public int Pointer { get; internal set; }

    /// <summary>In screen units, like everything here.</summary>
    public Vector2 Place { get; internal set; }

    /// <summary>The way since the event before.</summary>
    public Vector2 Delta { get; internal set; }
    public Vector2 PressPlace { get; internal set; }
    public bool IsDragging { get; internal set; }

    /// <summary>A listener to the potential drag sets it to hear of every small move.</summary>
    public bool DragsAtOnce { get; set; }

    /// <summary>Notches of the wheel.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The topmost object under the pointer, or null over the open world.</summary>
    public SceneObject? Hit { get; internal set; }
}
