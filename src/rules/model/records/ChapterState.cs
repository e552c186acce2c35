namespace Dragonship.Model;

/// <summary>WaitEnd: a chapter was cleared and its end is still to be closed.</summary>
public enum ChapterState { None, WaitEnd }
