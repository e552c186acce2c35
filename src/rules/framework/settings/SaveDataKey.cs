namespace Dragonship.Framework;

/// <summary>The testers' save slots; the names are part of the keys under which they are stored.</summary>
public enum SaveDataKey { Default, Key_1, Key_2, Key_3, Key_4, Key_5, Key_6, Key_7, Key_8, Key_9 }
