/*
 * Gives each platform its own bit, so values combine and HasFlag can test them.
 */
namespace Dragonship.Framework;

[Flags]
public enum ENGINE_PLATFROM { None = 0, EDITOR = 2, ANDROID = 4, IOS = 8, WEBGL = 16 }
