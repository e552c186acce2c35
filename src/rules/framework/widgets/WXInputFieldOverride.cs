namespace Dragonship.Framework;

/// <summary>Marks an input field for a host of small games that brings its own keyboard; a window needs nothing for it.</summary>
public sealed class WXInputFieldOverride : Component;
