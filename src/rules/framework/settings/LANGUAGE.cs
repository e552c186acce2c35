/*
 * Lists the language choices; Default is zero, so an unset field holds it.
 */
namespace Dragonship.Framework;

public enum LANGUAGE { Default, CN, TW, EN }
