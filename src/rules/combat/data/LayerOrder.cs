namespace Zu.Combat;

/// <summary>Over which part of a unit an effect is drawn.</summary>
public enum LayerOrder { Terrain = 0, Foot = 0, UnitBody = 1, Head = 2, Top = 100 }
