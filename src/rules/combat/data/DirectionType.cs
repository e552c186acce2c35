/*
 * InputDirection is the default and needs no finder; choosing one of the others makes
 * DirectionFinder add those it lacks.
 */
namespace Zu.Combat;

public enum DirectionType { InputDirection, UnitDirection, TwoDotDirection }
