namespace Dragonship.Battle;

/// <summary>The layers of the sea, each with its depth.</summary>
public enum BattleObjectHierarchyType { DEFAULT = 1, TOP_LAYER, BOTTOM_LAYER, COMMON_UNIT }
