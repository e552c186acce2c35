namespace Dragonship.UI.Guide;

/// <summary>The shape of the hole in the dark.</summary>
public enum GuideShape { Circle, Rect }
