using System.Numerics;

namespace Dragonship.Engine;

/// <summary>One thing that a hand did. Places are in screen units; a mouse is pointer 0, fingers count from 1.</summary>
public readonly record struct InputEvent(InputKind Kind, int Pointer = 0, Vector2 Place = default, float Amount = 0, string? Text = null);
