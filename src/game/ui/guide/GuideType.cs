namespace Dragonship.UI.Guide;

/// <summary>How a step of the tutorial is shown and ended. Custom ones show nothing and wait for the game to report.</summary>
public enum GuideType { Click, Draw, Dialogue, Custom }
