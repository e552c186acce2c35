using System.Diagnostics.CodeAnalysis;

namespace Dragonship.Engine;

/// <summary>The one test for references that may outlive what they point to.</summary>
public static class Alive
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? target) => target is { IsDestroyed: false };
    public static bool IsAlive([NotNullWhen(true)] this Component? target) => target is { IsDestroyed: false };
}
