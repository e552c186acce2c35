/*
 * Tells AssetPathAttribute which lookup a path has to pass.
 */
namespace Dragonship.Engine;

public enum AssetKind { Picture, Figure, Sound, Template, Text }
