/*
 * Tells where lines shorter than the block's longest one stand in it.
 */
namespace Dragonship.Engine;

public enum TextAlign { Left, Center, Right }
