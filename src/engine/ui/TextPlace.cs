/*
 * Vertical place of words in their rectangle; Middle is the default.
 */
namespace Dragonship.Engine;

public enum TextPlace { Middle, Top, Bottom }
