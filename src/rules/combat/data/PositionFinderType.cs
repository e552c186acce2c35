/*
 * Custom is the default; only UnitPosition makes PositionFinder add a UnitFinder.
 */
namespace Zu.Combat;

public enum PositionFinderType { Custom, Input, UnitPosition }
