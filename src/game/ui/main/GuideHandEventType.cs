namespace Dragonship.UI.Main;

/// <summary>What a hand on the main screen reminds of.</summary>
public enum GuideHandEventType { None, MainTask, Explore }
