/*
 * Marks grid cells as free or banned, and FindRoad's own nodes as open or closed.
 */
namespace Dragonship.Sea;

public enum MapSign { FREE, OPEN, CLOSE, BAN }
