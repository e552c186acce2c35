namespace Dragonship.Sea;

/// <summary>How a crew member moves. On deck it walks along a line or stands.</summary>
public enum CrewUnitState { IDLE = 1, RUN, WALK, LINE_MOVE, IN_BUILDING, CONTROLLED, HUNGRY }
