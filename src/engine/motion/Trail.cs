using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Particles that an object leaves on its way.</summary>
public sealed class Trail : Particles
{
    public Trail()
    {
        PerDistance = 20;
        Speed = Vector2.Zero;
    }
}
