namespace Dragonship.UI.Guide;

/// <summary>Where on the screen the words of a step stand.</summary>
public enum GuidePosition { Top, Center, Bottom }
