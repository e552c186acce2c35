namespace Dragonship.UI.Guide;

/// <summary>What ends a step that asks for a tap: one on the target itself, or one anywhere.</summary>
public enum GuideContinueType { ClickMask, ClickAll }
