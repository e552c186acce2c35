namespace Dragonship.Engine;

/// <summary>What a driver wanted did not come true; the message says what was on the screen instead.</summary>
public sealed class DriverException(string message) : Exception(message);
