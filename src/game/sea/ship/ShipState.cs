/*
 * Tells whether the ship lies still or sails its route.
 */
namespace Dragonship.Sea;

public enum ShipState { IDLE = 1, MOVE }
