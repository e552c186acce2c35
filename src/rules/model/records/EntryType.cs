namespace Dragonship.Model;

/// <summary>The way the crew roster was opened.</summary>
public enum EntryType { None, Normal, Cabin, Task }
