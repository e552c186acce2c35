namespace Dragonship.Framework;

/// <summary>Which platform stands behind the game: none, a local stand-in server, or the publisher's hosts.</summary>
public enum PUBLISHER_MODE { Offline, Stub, Live }
