/*
 * Gives each size its own number as value: _512 casts to 512.
 */
namespace Dragonship.Framework;

public enum TextureSize { _256 = 256, _512 = 512, _1024 = 1024, _2048 = 2048 }
