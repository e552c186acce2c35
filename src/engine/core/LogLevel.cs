/*
 * Ranks messages by rising severity; Log compares the levels by order.
 */
namespace Dragonship.Engine;

public enum LogLevel { Info, Warning, Error }
