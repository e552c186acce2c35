namespace Dragonship.Engine;

/// <summary>Shows what lies below its object only inside its own rectangle, and lets touches reach it only there.</summary>
public sealed class ClipMask : Component;
