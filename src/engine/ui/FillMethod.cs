/*
 * Tells whether a fill runs along an axis or around; FillOrigin.Usual depends on it.
 */
namespace Dragonship.Engine;

public enum FillMethod { Horizontal, Vertical, Radial }
